/*
 * Checks the French texts that the customer reads before and after a transfer: recap rows, the
 * result of the name check, the confirmation and the message to share. Most cases start from a
 * complete fixture and change just the fields that matter to them. Whole rows and shared messages
 * are compared exactly, longer sentences by pattern.
 */
import { render, screen } from '@testing-library/react-native';
import { formatDateFr, parseDateFrToUtc } from '@zq/core';
import { getInformationVop } from '../components/payeeInformation';
import { TransferTypeChoice } from '../rules/types';
import type { CheckedTransfer, VerificationOfPayee } from '../services/records';
import { bankDateRows, chosenRows } from './recapRows';
import { SuccessMessage } from './successMessages';
import { formatCheckData, writeShareText, type SuccessSummary } from './successSummary';

const { CLASSIC, INSTANT, PERMANENT } = TransferTypeChoice;

/**
 * Dates are written day first, so `05/03/2027` is 5 March, which the instant case also expects as
 * "5 mars 2027". The schedule fields are filled in for the single transfers too, which proves that
 * their rows stay out unless the type is permanent.
 */
const transfer = {
  transferTypeChoice: CLASSIC as TransferTypeChoice,
  isSpecific: false,
  reason: 'Loyer',
  paymentReference: 'REF 1',
  bookingDay: parseDateFrToUtc('05/03/2027'),
  permanentTransferPeriodicity: 'bimensuel',
  permanentTransferStartDate: parseDateFrToUtc('08/03/2027'),
  permanentTransferEndDate: null as Date | null,
} as const;

/**
 * The case without a reference takes `common[0]` alone.
 */
const common = ['Motif du virement : Loyer', 'Référence du virement : REF 1'];

// The two permanent cases also cover the French agreement of the title: "Toutes les" goes with
// "Deux semaines", "Tous les" with "Mois". Neither expects a debit date, although `bookingDay` is
// set.
test.each([
  ['that is made once', transfer, ['Type de virement : Unique', ...common, 'Date de débit : 05/03/2027']],
  [
    'that can have no reference',
    { ...transfer, isSpecific: true },
    ['Type de virement : Unique', common[0], 'Date de débit : 05/03/2027'],
  ],
  [
    'that is instant',
    { ...transfer, transferTypeChoice: INSTANT },
    [
      'Type de virement : Instantané',
      ...common,
      'Date de débit : 05/03/2027',
      "Date d'exécution : 5 mars 2027",
    ],
  ],
  [
    'that is permanent',
    { ...transfer, transferTypeChoice: PERMANENT },
    [
      'Type de virement : Permanent',
      ...common,
      'Toutes les : Deux semaines',
      'Du : 08/03/2027',
      "A : Jusqu'à nouvel ordre",
    ],
  ],
  [
    'that is permanent and has an end',
    {
      ...transfer,
      transferTypeChoice: PERMANENT,
      permanentTransferPeriodicity: 'mensuelle' as const,
      permanentTransferEndDate: parseDateFrToUtc('08/05/2027'),
    },
    ['Type de virement : Permanent', ...common, 'Tous les : Mois', 'Du : 08/03/2027', 'Au : 08/05/2027'],
  ],
])('shows the recap of a transfer %s', (_, chosen, rows) => {
  // Joins the two groups of rows in one list, so the comparison also catches a wrong order or a
  // surplus row.
  const shown = [...chosenRows(chosen), ...bankDateRows(chosen)];
  expect(shown.map(({ label, text }) => `${label} : ${text}`)).toEqual(rows);
});

// `UNAVAILABLE` appears twice because `clientResponsibilityEngaged` selects a different sentence.
// The anchors make sure that nothing follows or precedes the expected words.
test.each<[string, VerificationOfPayee, RegExp]>([
  ['is right', { status: 'MATCH' }, /correspond totalement au nom/],
  [
    'is almost right',
    { status: 'ALMOST_MATCH', nameOfPayee: 'SARL TOURNEBRIDE' },
    /correspond partiellement .* au nom de : SARL TOURNEBRIDE$/,
  ],
  ['is another one', { status: 'NO_MATCH' }, /est différent du nom/],
  [
    'could not be compared',
    { status: 'UNAVAILABLE', clientResponsibilityEngaged: true },
    /n’a pas pu être vérifié$/,
  ],
  ['is not compared now', { status: 'UNAVAILABLE' }, /^Le contrôle .* est indisponible$/],
])('says so if the name of the payee %s', (_, result, sentence) => {
  const information = getInformationVop(result);
  // `toMatch` needs a string, so this also fails if there is no information at all.
  expect(information?.title).toMatch(sentence);
  // Compares two booleans, so the check mark has to appear for `MATCH` and must not appear for
  // another status.
  expect(information?.icon === 'picto_check').toBe(result.status === 'MATCH');
});

const summary: SuccessSummary = {
  motif: '',
  amount: '12,50 EUR',
  beneficiaire: 'Julien',
  dateExecution: '05/03/2027',
  typeVirement: 'SCT',
};

// `TODAY` stands for the current day, filled in when the case runs. A closing `$` proves that the
// text ends there: the instant transfer has a `dateExecution` from the summary, yet no execution
// line may follow.
test.each<[string, Partial<SuccessSummary>, string]>([
  ['a classic transfer', {}, 'a bien été pris en compte le TODAY Il sera effectué le 05/03/2027'],
  [
    'a transfer without an execution date',
    { dateExecution: null },
    'à Julien a bien été pris en compte le TODAY$',
  ],
  ['an instant transfer', { typeVirement: 'INS' }, 'à Julien a bien été pris en compte le TODAY$'],
  [
    'a permanent transfer',
    { typeVirement: 'VPR' },
    'TODAY Il débutera le 05/03/2027 sous réserve de provision.$',
  ],
  ['a transfer with a special product', { typeVirement: 'PVS' }, '^Votre virement a été pris en compte'],
  ['a cancelled transfer', { isCancel: true }, 'virement de 12,50 EUR a bien été annulé !$'],
  [
    'a stopped permanent transfer',
    { isCancel: true, typeVirement: 'VPR' },
    'a bien été arrêté ! Les échéances',
  ],
])('confirms %s', (_, changes, pattern) => {
  render(<SuccessMessage transferSuccessConfig={{ ...summary, ...changes }} />);
  // The message consists of several text elements. Joining them and collapsing white space lets
  // one pattern span the line breaks.
  const text = screen
    .getAllByText(/./)
    .map(({ props }) => String(props.children))
    .join(' ')
    .replaceAll(/\s+/g, ' ');
  expect(text).toMatch(new RegExp(pattern.replace('TODAY', formatDateFr(Date.now()))));
});

test('dates an order by the day at the bank, even if the phone has another one', () => {
  // Half an hour after midnight in Paris. A phone in London is still in the old year.
  jest.useFakeTimers({ now: new Date('2026-12-31T23:30:00Z') });
  render(<SuccessMessage transferSuccessConfig={{ ...summary, dateExecution: '01/01/2027' }} />);
  // One match is the execution date and the other the day of the order. An order dated by London
  // time would read 31/12/2026 and leave a single match.
  expect(screen.getAllByText('01/01/2027')).toHaveLength(2);
  jest.useRealTimers();
});

test('a shared transfer names its reason if it has one', () => {
  expect(writeShareText(summary)).toBe(
    "Bonjour,\nJe viens d’effectuer le virement de 12,50 EUR depuis l'application ZQ.\nBelle journée.",
  );
  // Has just the fields that these assertions need, hence the cast.
  const checked = {
    motif: 'LOYER',
    montantToDisplay: '12,50 EUR',
    compteBeneficiaire: {},
  } as CheckedTransfer;
  expect(writeShareText(formatCheckData(checked)!)).toBe(
    "Bonjour,\nJe viens d’effectuer le virement de 12,50 EUR pour LOYER depuis l'application ZQ.\nA bientôt !",
  );
});
