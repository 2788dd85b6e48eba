/*
 * Checks the pure functions behind the transfer screens: form rules, formats, plans with their
 * payers, the order of the history and the place of an account list. The functions get literal
 * data, without a store, a server or a rendered screen. The form is tested through its schema, so
 * the messages that the customer reads are compared as well.
 */
import { toPlans } from './accountChoices';
import { formatHour, formatISODate } from './formats';
import { toHistoryRows } from './history';
import { formatFrenchAmount, validationSchema } from './paymentForm';
import { placeList } from './placeList';

/**
 * Returns the first message for a text, or undefined if the form accepts it. The amount "5" is
 * valid, so a test of the reason can't fail because of the amount. An empty text is passed as
 * undefined, like a field left blank.
 */
const refusalOf = (field: 'amount' | 'reason', text: string): string | undefined => {
  try {
    validationSchema.validateSync({ amount: '5', [field]: text || undefined });
    return undefined;
  } catch (error) {
    // Takes the first collected error, so the order of the rules in the schema is tested too.
    return (error as { inner: { message: string }[] }).inner[0].message;
  }
};

/**
 * `paymentForm` doesn't export its copy of this text. Both must change together.
 */
const TWO_DECIMALS = 'Le montant est limité à 2 chiffres après la virgule.';

// Both limits belong to the accepted range: "1" and "99999" pass, "0,99" and "99999,01" don't.
test.each([
  ['', 'Montant obligatoire.'],
  ['1', undefined],
  ['12,50', undefined],
  // Copied from a page
  ['1\u202f234,56\u00a0', undefined],
  ['12.500', undefined],
  ['0,99', 'Montant supérieur à 1€.'],
  ['-5', 'Montant supérieur à 1€.'],
  ['99999', undefined],
  ['99999,01', 'Montant inférieur à 99999€.'],
  ['12,345', TWO_DECIMALS],
  ['1,2,3', TWO_DECIMALS],
  ['1e3', TWO_DECIMALS],
  ['0x10', TWO_DECIMALS],
])('checks the amount "%s": %s', (text, message) => expect(refusalOf('amount', text)).toBe(message));

test('accepts a missing reason, but no accents', () => {
  expect(refusalOf('reason', '')).toBeUndefined();
  expect(refusalOf('reason', "L’an 1, c'est (bien) / 2 + 3 ?")).toBeUndefined();
  expect(refusalOf('reason', 'Été')).toMatch(/sans accent/);
});

test('formats amounts, days and hours for the bank and the customer', () => {
  expect(['12,5', '7', '1\u202f000'].map(formatFrenchAmount)).toEqual(['12,50', '7,00', '1000,00']);
  expect(['2026-12-31', '', null].map(formatISODate)).toEqual(['31/12/2026', '', '']);
  // Only six digits are read as a time. The number 180000 becomes text first, while "18000" has
  // five digits and stays as it is.
  expect(['180000', 180_000, '18000', '18:00', null].map(formatHour)).toEqual([
    '18:00',
    '18:00',
    '18000',
    '18:00',
    '',
  ]);
});

/**
 * The value 150 with two decimal places stands for 1.5, the amount expected below.
 */
const account = (idPrestaTech: string) => ({
  idPrestaTech,
  libelle: idPrestaTech,
  numero: '1',
  solde: { valeur: 150, posDecimale: 2, devise: 'EUR' },
});

test('collects the accounts that can pay into a plan from all roles', () => {
  const couple = (plan: string, payer: string) => ({ beneficiaire: account(plan), emetteur: account(payer) });
  const { sections, payers } = toPlans({
    groupeCoupleComptes: [
      { groupeRole: 'CLUB', coupleComptes: [] },
      { groupeRole: 'TITU', coupleComptes: [couple('A', '1'), couple('B', '2')] },
      // A pair needs a plan and a payer.
      {
        groupeRole: '?',
        coupleComptes: [
          couple('A', '3'),
          null,
          { beneficiaire: account('C'), emetteur: null },
          couple('', '4'),
        ],
      },
      { groupeRole: 'MAND', coupleComptes: null },
    ],
  });
  // Plan A appears under both roles. The sections for "CLUB" and "MAND" are left out because they
  // have no pairs, and the unknown role "?" gets the general title.
  expect(sections.map(({ title, data }) => [title, ...data.map(({ label }) => label)])).toEqual([
    ['Mes comptes', 'A', 'B'],
    ['Autres comptes', 'A'],
  ]);
  // The payers are collected by plan and not by role, so A has account 1 from the first group and
  // account 3 from the second.
  expect(payers.get('A')).toMatchObject([{ label: '1', amount: 1.5, currency: 'EUR' }, { label: '3' }]);
});

test('returns no amount if the bank leaves the balance out', () => {
  const untold = { ...account('A'), solde: { valeur: null, posDecimale: 2, devise: 'EUR' } };
  const { sections } = toPlans({
    groupeCoupleComptes: [{ coupleComptes: [{ beneficiaire: untold, emetteur: account('1') }] }],
  });
  // The key itself must be absent. This check would fail on `amount: undefined`.
  expect(sections[0].data[0]).not.toHaveProperty('amount');
});

// Payments "a" and "c" share a day, so "a" stays first because its list comes first. "e" has a
// time stamp for 1 February, as months count from 0 in `Date.UTC`. "autres" is an unknown list,
// and `nombre` is skipped because it isn't an array.
test('lists the latest payments first, and those of one day in the order of the lists', () => {
  const rows = toHistoryRows({
    virementsEnAttente: [{ idVirement: 'a', date: '2026-03-01' }],
    virementsRejetes: [{ idVirement: 'b', date: '2026-03-02' }],
    virementsAnnules: [{ idVirement: 'c', date: '2026-03-01' }],
    virementsRealises: [{ idVirement: 'e', date: Date.UTC(2026, 1, 1) }],
    autres: [{ idVirement: 'd', date: '2026-01-01' }],
    nombre: 4,
  });
  expect(rows.map((row) => [row.idVirement, row.status, row.statusLedKind])).toEqual([
    ['b', 'Refusé', 'blocked'],
    ['a', 'En cours', 'inProgress'],
    ['c', 'Annulé', 'inactive'],
    ['e', 'Traité', 'active'],
    ['d', '', 'inactive'],
  ]);
});

// With a height of 70 in a window of 800, a list opens above its tile once top + 210 exceeds 800.
// At 550 the sum is 760, so the list starts at 620 and has 784 - 620 = 164 left. At 600 the sum is
// 810: two accounts need 140 and start at 460, while nine are limited to 300 and start at 300.
test.each([
  ['below its tile', { top: 100, count: 2 }, { top: 170, maxHeight: 300 }],
  ['below its tile, as far as the screen reaches', { top: 550, count: 2 }, { top: 620, maxHeight: 164 }],
  ['above a tile near the lower edge', { top: 600, count: 2 }, { top: 460, maxHeight: 140 }],
  ['above such a tile, with many accounts', { top: 600, count: 9 }, { top: 300, maxHeight: 300 }],
])('opens the list %s', (_, tile, place) => {
  expect(placeList({ height: 70, windowHeight: 800, ...tile })).toEqual(place);
});
