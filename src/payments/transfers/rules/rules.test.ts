/*
 * Checks the rules for transfers with worked examples, from account numbers and schedules to the
 * wording of orders. The tables and lists pair inputs with expected results, many of them at a
 * limit where the result changes. `day` turns French dates into the UTC midnights in which the
 * schedule counts. Tests that need a certain current day set a fake clock and give the real one
 * back at the end, so that later tests aren't affected.
 */
import { formatDateFr, parseDateFrToUtc } from '@zq/core';
import { getCategoryAmountTracking } from '@/payments/common/amounts';
import { isAmountValid } from '@/payments/common/validators';
import { getPermanentTransferItems } from '../follow-up/orderRows';
import type { OrderDetail } from '../services/records';
import { formatIBAN, isValidIBANNumber } from './iban';
import { getLedKindStatus, movedDayOf, shouldShowEditMessage, statusToDisplay } from './orders';
import { getStatusVop } from './payee';
import { getIntitulePeridicityForDetail, getPeriodicityDescription } from './periodicity';
import { benefIsActifForIP, isBeneficiaireEligibleForVPR, isPrestationSpecifique } from './products';
import {
  computeEvents,
  computeNextDate,
  computeNextMinEndDate,
  displayTransferDate,
  isEndDateAcceptable,
  today,
} from './schedule';
import { changeToTypingApostrophe, filterAccountByTerm, isSpecialAlphanumeric } from './textFields';

const day = (text: string) => parseDateFrToUtc(text);

// The first two rows are the same number, once the spaces, hyphens and lower case are gone. The
// third has a wrong last digit, so only the remainder fails. The fourth has 26 characters, but
// 'FR' needs 27.
test.each([
  ['fr76 3000 6000 0112 3456 7890 189', true],
  ['FR76-3000-6000-0112-3456-7890-189', true],
  ['FR7630006000011234567890188', false],
  ['FR763000600001123456789018', false],
  ['BE68 5390 0754 7034', true],
  // The check digits are right, but the table of lengths lacks this country.
  ['UA213223130000026007233566001', false],
  ['', false],
])('"%s" is a valid account number: %s', (iban, isValid) => {
  expect(isValidIBANNumber(iban)).toBe(isValid);
});

test('writes account numbers in groups of four characters', () => {
  // 21 characters make five full groups and a rest of one, and 16 make four groups without a space
  // at the end.
  expect(formatIBAN('CH9300762011623852957')).toBe('CH93 0076 2011 6238 5295 7');
  expect(formatIBAN('BE68539007547034')).toBe('BE68 5390 0754 7034');
});

// In the first row, January to March is two steps, so the last payment is on 15 March, after the
// end but in its month. In the second, 13 days hold one full week, which makes two payments. In
// the third, 31 January plus a month stops at 28 February. In the fourth, 12 months hold two steps
// of six. In the last, the end is before the start, so there is no payment.
test.each([
  ['15/01/2026', '10/03/2026', 'mensuelle', '15/03/2026', 3],
  ['01/07/2026', '14/07/2026', 'hebdomadaire', '08/07/2026', 2],
  ['31/01/2026', '28/02/2026', 'mensuelle', '28/02/2026', 2],
  ['31/08/2026', '30/08/2027', 'semestrielle', '31/08/2027', 3],
  ['05/05/2026', '04/05/2026', 'mensuelle', undefined, 0],
] as const)(
  'a transfer from %s to %s, %s: the last payment is on %s, and there are %i',
  (start, end, periodicity, last, count) => {
    // The end comes before the start in the arguments, unlike in the table. A missing last day
    // stands for null.
    expect(computeNextDate(day(end), day(start), periodicity)).toEqual(last ? day(last) : null);
    expect(computeEvents(day(end), day(start), periodicity)).toBe(count);
  },
);

test('accepts an end that is at least one step after the start', () => {
  expect(computeNextMinEndDate(day('31/01/2026'), 'mensuelle')).toEqual(day('28/02/2026'));
  // A fortnight after 1 March is 15 March. That day itself is accepted, and the 14th is one day
  // short.
  expect(isEndDateAcceptable(day('01/03/2026'), 'bimensuel', day('15/03/2026'))).toBe(true);
  expect(isEndDateAcceptable(day('01/03/2026'), 'bimensuel', day('14/03/2026'))).toBe(false);
  // Without a rhythm no end is acceptable, although `computeNextMinEndDate` returns the start in
  // this case.
  expect(isEndDateAcceptable(day('01/03/2026'), null, day('14/03/2026'))).toBe(false);
  expect(displayTransferDate(day('01/03/2026'), 'mensuelle')).toBe('mars 2026');
  expect(displayTransferDate(day('01/03/2026'), 'bimensuel')).toBe('01/03/2026');
});

test('checks texts, amounts and search terms', () => {
  // The curly apostrophe is allowed, so it is the "é" that makes the first text fail. An empty
  // text passes.
  expect(['Loyer 3/2026 (l’été)', "L'an 1", ''].map(isSpecialAlphanumeric)).toEqual([false, true, true]);
  // Only the apostrophes change; the accents stay.
  expect(changeToTypingApostrophe('Côte d´or, l’île')).toBe("Côte d'or, l'île");
  // A comma may end an amount but not begin it. Spaces, exponents and signs are refused, although
  // Number() would accept some of them.
  expect(['12', '12,', '12.50', ',5', '', '1 000', '1e3', '-1'].map(isAmountValid)).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
  // The match is in the last field, so the search has to get past null and undefined.
  expect(filterAccountByTerm('zqfr', null, 'Livret', undefined, 'FR76', 'ZQFRPP')).toBe(true);
  // Accents count in a search, unlike case and the kind of apostrophe.
  expect(filterAccountByTerm('é', 'Elise')).toBe(false);
  expect(filterAccountByTerm('d’alm', "INÈS D'ALMEIDA")).toBe(true);
  // 50 already belongs to the second category. NaN ends up in the last one, like 10,000.
  expect([49.99, 50, 9999, 10_000, Number.NaN].map(getCategoryAmountTracking)).toEqual([
    '1',
    '2',
    '6',
    '7',
    '7',
  ]);
});

test('decides by the accounts which types of transfer are possible', () => {
  expect(isPrestationSpecifique('064', '272')).toBe(true);
  expect(isPrestationSpecifique('064', '000')).toBe(false);
  // With the flag, the country 'MC' is enough, even if the format isn't 'S'. In the next case the
  // format is right, but the flag is missing.
  expect(isBeneficiaireEligibleForVPR('MC58', true, 'H', '')).toBe(true);
  expect(isBeneficiaireEligibleForVPR('PL61', false, 'S', '')).toBe(false);
  expect(isBeneficiaireEligibleForVPR(undefined, false, 'H', '053')).toBe(true);
  // Both date formats have to be understood. A day in the future and an unreadable one give false.
  expect(
    [
      undefined,
      {},
      { dateActivationIP: '2020-01-01T00:00:00Z' },
      // The bank writes its other days in this format.
      { dateActivationIP: '31/12/2020' },
      { dateActivationIP: '2999-01-01' },
      { dateActivationIP: '?' },
    ].map(benefIsActifForIP),
  ).toEqual([false, true, true, true, false, false]);
});

test('names the status, the rhythm and the result of the VOP', () => {
  expect(statusToDisplay('EN_COURS', true)).toBe('En cours de traitement');
  // The two spaces belong to the label, and the comparison is exact.
  expect(statusToDisplay('EN_CREATION', false)).toBe('En cours  de création');
  // An unknown status is shown as it came, with the light for orders in progress.
  expect([statusToDisplay('NOUVEAU', false), getLedKindStatus('NOUVEAU')]).toEqual(['NOUVEAU', 'inProgress']);
  expect([getPeriodicityDescription({ periodicite: 'Q' }), getIntitulePeridicityForDetail('Q')]).toEqual([
    'Toutes les',
    '2 semaines',
  ]);
  // Without the customer's responsibility, the same status would give 'erreur-technique'.
  expect(getStatusVop({ status: 'UNAVAILABLE', clientResponsibilityEngaged: true })).toBe(
    'controle-impossible',
  );
  expect(getStatusVop({ status: 'AUTRE' })).toBeNull();
});

describe('a permanent transfer', () => {
  const edit = {
    handleEditStartDate: jest.fn(),
    handleEditEndDate: jest.fn(),
    handleEditPeriodicity: jest.fn(),
    handleEditReason: jest.fn(),
    handleEditReference: jest.fn(),
  };
  // A running monthly order, in which each test replaces only what matters to it. The cast allows
  // the other fields to be absent.
  const order = (detail: Partial<OrderDetail>) =>
    ({ statut: 'EN_COURS', periodicite: 'M', dateToDisplay: '05/04/2026', ...detail }) as OrderDetail;
  // Turns each displayed row into one line of text. The star marks a row with a handler, which is
  // one that the customer can edit.
  const shown = (detail: Partial<OrderDetail>) =>
    getPermanentTransferItems(order(detail), edit)
      .filter(({ display }) => display)
      .map(({ title, result, onPress }) => `${title}: ${result}${onPress ? ' *' : ''}`);

  test('shows the rows for its status, and makes them editable if the bank allows changes', () => {
    expect(shown({ indicateurAnnulable: true })).toEqual([
      'Prochain virement: 05/04/2026 *',
      "Finira le: Jusqu'à nouvel ordre *",
      'Tous les: Mois *',
      'Motif du virement:  *',
      'Référence du virement:  *',
    ]);
    expect(
      shown({ firstExecutionDateToDisplay: '05/01/2026', lastExecutionDateToDisplay: '05/09/2026' }),
    ).toContain('Finira le: 05/09/2026');
    expect(
      shown({ statut: 'TERMINATED', indicateurAnnulable: false, lastExecutionDateToDisplay: '05/03/2026' }),
    ).toEqual(['Fini le: 05/03/2026', 'Tous les: Mois']);
    // An empty day of deletion still gives a row, while the missing reference gives none.
    expect(
      shown({
        statut: 'ARRETE',
        indicateurAnnulable: false,
        deletionDateToDisplay: '',
        motifVirement: 'Loyer',
      }),
    ).toEqual(['Arrêté le: ', 'Tous les: Mois', 'Motif du virement: Loyer']);
  });

  test('says on the day of a payment that a change counts from the next one on', () => {
    // The afternoon hour shows that only the day counts: `today` cuts the time off before the
    // comparison.
    jest.useFakeTimers({ now: new Date('2026-03-12T14:00:00Z') });
    expect(shouldShowEditMessage('EN_COURS', '12/03/2026', '12/09/2026', true)).toBe(true);
    expect(shouldShowEditMessage('EN_COURS', '12/03/2026', '', true)).toBe(true);
    // The end is today and not later, so this payment is the last one and no next one can take up
    // a change.
    expect(shouldShowEditMessage('EN_COURS', '12/03/2026', '12/03/2026', true)).toBe(false);
    expect(shouldShowEditMessage('EN_COURS', '13/03/2026', '12/09/2026', true)).toBe(false);
    jest.useRealTimers();
  });

  test('names the day of a payment that the bank has moved, even if some days have a time', () => {
    const move = (nextDueDateRequested: string, dateToDisplay?: string | null) =>
      movedDayOf({ nextDueDateRequested, dateToDisplay });
    // Compared as texts, '06/04/2026 00:00' and '06/04/2026' would differ and look like a move, so
    // the time has to go first.
    expect(move('04/04/2026 00:00', '06/04/2026')).toBe('06/04/2026');
    expect(move('04/04/2026', '06/04/2026 00:00')).toBe('06/04/2026');
    expect(move('06/04/2026 00:00', '06/04/2026')).toBeUndefined();
    expect(move('06/04/2026', null)).toBeUndefined();
    // A payment that is due today isn't announced as moved, even if another day was requested.
    expect(move('04/04/2026', formatDateFr(today()))).toBeUndefined();
  });
});

test('dates an order by the day at the bank, even if it is still the day before for the customer', () => {
  // At 23:30 UTC it is already 00:30 on the 31st in French winter time, so a day taken from UTC
  // would be one too early.
  jest.useFakeTimers({ now: new Date('2026-12-30T23:30:00Z') });
  expect(formatDateFr(today())).toBe('31/12/2026');
  jest.useRealTimers();
});
