import { toSections } from './toSections';

const entry = (dateJournal: string, libelle: string) => ({
  dateJournal,
  libelle,
  montant: { valeur: 100, posDecimale: 2 },
});
const first = entry('2025-12-31', 'first');
const second = entry('2026-01-02', 'second');
const third = entry('2026-01-02', 'third');
const fourth = entry('2026-02-01', 'fourth');

test.each([
  ['from its beginning', [first, second, third, fourth], ['fourth', 'second third', 'first']],
  ['from its end', [fourth, third, second, first], ['fourth', 'third second', 'first']],
  ['page by page, each in its order', [second, fourth, first, third], ['fourth', 'second third', 'first']],
])('a journal that comes %s is read from its newest day', (_order, elements, days) => {
  const sections = toSections({ blocOperations: { elements, nbTotalOcc: 4, numBloc: 1 } });
  expect(sections.map(({ data }) => data.map(({ libelle }) => libelle).join(' '))).toEqual(days);
});

test('a product without operations has no days', () => {
  expect(toSections({})).toEqual([]);
});
