/*
 * Checks that days come out newest first, whatever order the operations arrive in, and that
 * operations of one day keep their order of arrival.
 */
import { toSections } from './toSections';

const entry = (dateJournal: string, libelle: string) => ({
  dateJournal,
  libelle,
  montant: { valeur: 100, posDecimale: 2 },
});
/**
 * `second` and `third` share a day, so four operations make three sections.
 */
const first = entry('2025-12-31', 'first');
const second = entry('2026-01-02', 'second');
const third = entry('2026-01-02', 'third');
const fourth = entry('2026-02-01', 'fourth');

// Each expected string is one day, with its labels joined by a space. In the last case `second`
// and `third` aren't neighbours but still end up together.
test.each([
  [
    'puts the newest day of a journal first if it comes last',
    [first, second, third, fourth],
    ['fourth', 'second third', 'first'],
  ],
  [
    'keeps the days of a journal that begins with the newest',
    [fourth, third, second, first],
    ['fourth', 'third second', 'first'],
  ],
  [
    'sorts the days of a journal that comes in several pages',
    [second, fourth, first, third],
    ['fourth', 'second third', 'first'],
  ],
])('%s', (_order, elements, days) => {
  const sections = toSections({ blocOperations: { elements, nbTotalOcc: 4, numBloc: 1 } });
  expect(sections.map(({ data }) => data.map(({ libelle }) => libelle).join(' '))).toEqual(days);
});

test('returns no days for a product without operations', () => {
  expect(toSections({})).toEqual([]);
});
