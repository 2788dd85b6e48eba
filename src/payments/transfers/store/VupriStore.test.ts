/*
 * Runs the transfer store inside a whole root store against a simulated bank, and follows a
 * transfer from the choice of accounts to the saved order. `start` sets up the bank, the signed-in
 * customer, the store and the spies; `fill` then loads the accounts and makes the choices up to
 * the recap. From there a test calls `fetchCheckVuPri` and `startSignTransfer`, and `signWithCode`
 * types the code that the running order waits for. Helpers such as `fail`, `hold` and
 * `changeAnswer` disturb the bank's answer for one path, and `log` gives back the requests sent to
 * it. Messages end up in the `modals` array and page changes in the `navigate` spy, which the
 * tests read at the end.
 */
import { waitFor } from '@testing-library/react-native';
import { Modal, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper, RequestServiceBase, formatDateFr, parseDateFrToUtc } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { ActionLevel } from '@/security/signature/signing';
import * as presence from '@/shared/presence/useIsAtStep';
import { remoteConfig } from '@/shared/remote-config';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { nextWorkingDay } from '../../../../sandbox/transfers/workingDays';
import { addDays, toFrenchDay, type Day } from '../../../../sandbox/world/days';
import { today } from '../rules/schedule';
import { TransferTypeChoice } from '../rules/types';
import type { VupriAccount } from '../services/records';
import type { VupriStore } from './VupriStore';

const { CLASSIC, INSTANT, PERMANENT } = TransferTypeChoice;

/**
 * Waits 15 ms per turn, so `turn(3)` waits 45 ms. Tests use it to let a request that nobody awaits
 * get under way before the next step.
 */
const turn = (times = 1) => new Promise((resolve) => setTimeout(resolve, times * 15));

/**
 * Builds a new bank connection and a new root store per call, so no choice or balance passes from
 * one test to the next. The result also spreads the connection, which is where tests get `log`,
 * `fail` or `hold`.
 */
const start = (customerNumber = '10000001') => {
  const bank = connectToBank();
  const customer = bank.signIn(customerNumber);
  const root = makeRootStore();
  provideRootStore(root);
  const store = root.vupriStore;
  const modals: ModalSettings[] = [];
  // Nothing is displayed: the settings are kept as they were passed, so a test can press a button
  // by calling its `onPress`. This is a plain assignment, which `restoreAllMocks` doesn't undo;
  // the next `start` replaces it with its own array.
  Modal.modalActionsRef = { show: (settings) => modals.push(settings) };
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockReset();
  /** True, as if the customer were at the recap. */
  const isAtStep = jest.spyOn(presence, 'isAtStep').mockReturnValue(true);
  return { ...bank, customer, root, store, modals, navigate, isAtStep };
};

/** Fills the wizard up to the recap: 12,50 € from the current account to the joint one. */
const fill = async (store: VupriStore) => {
  // The accounts must be there before the next line, which takes the first two payers from the
  // list and would fail on null.
  await store.fetchAccountsVuPri();
  const [from, to] = store.listeDetailEmetteurs!;
  store.editCompteTransmitter(from);
  store.editCompteBeneficiaire(to);
  // The typed text goes through several forms in these tests: the store keeps '12.50', the bank
  // shows '12,50 EUR', and the balances change by 1250, in cents.
  store.editAmount('12,50');
  store.setTransferTypeChoice(CLASSIC);
  store.editDebitDate(today());
  // The curly apostrophe and the accents are there on purpose: the test that moves the money
  // expects them in the bank's label as "L'ÉTÉ".
  store.editReason('L’été');
};

/**
 * The keypad opens some time after an order or another signature has started, so this polls the
 * store and fails if the keypad is still closed when `waitFor` gives up.
 */
const untilKeypadOpens = ({ signatureStore }: ReturnType<typeof makeRootStore>) =>
  waitFor(() => expect(signatureStore.vkSignatureStore.isVKVisible).toBe(true));

/** Types the secret code as soon as the keypad is open. */
const signWithCode = async ({ root, bank }: ReturnType<typeof start>) => {
  const { vkSignatureStore } = root.signatureStore;
  await untilKeypadOpens(root);
  const { cryptogram, grid, digits } = bank.world.keypads.draw();
  // The grid has ten entries for each place of the code, and `digits` tells where a digit lies
  // within them. For the 3 at place 2, if `digits` has it at index 7, the entry is 2 * 10 + 7 =
  // 27. `Number` is needed because `indexOf` compares strictly and would answer -1 for the text
  // '3'.
  const codes = Array.from('123456', (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]);
  // Closed by hand, as no screen does it. A later signature in the same test can then wait for its
  // own keypad instead of finding this one still open.
  vkSignatureStore.hideModal();
  vkSignatureStore.handleVkSignUserInputs(cryptogram, codes);
};

// Many tests move `Date.now` by a day. Without this, the moved clock would leak into the tests
// that follow.
afterEach(() => jest.restoreAllMocks());

test('each step leads to the next one without an answer', async () => {
  const { store } = start();
  const opened: string[] = [];
  const navigate = (route: string) => opened.push(route);
  await store.fetchAccountsVuPri();
  const [from, to] = store.listeDetailEmetteurs!;
  store.editCompteTransmitter(from, navigate);
  store.editCompteBeneficiaire(to, navigate);
  store.editAmount('1,5', navigate);
  store.clearVirememtPermanentStepTypeOfTransfer();
  store.setTransferTypeChoice(PERMANENT);
  store.editDebitDate(new Date(), navigate);
  store.setPermanentTransferPeriodicity('mensuelle', navigate);
  store.setPermanentTransferStartDate(parseDateFrToUtc('15/01/2027'), navigate);
  store.setPermanentTransferEndDate(parseDateFrToUtc('15/03/2027'), navigate);
  // Both the reason and the reference are left out, and the wizard still goes on to the
  // confirmation.
  store.editReason(undefined, undefined, navigate);
  // The end no longer fits the start.
  store.setPermanentTransferStartDate(parseDateFrToUtc('01/03/2027'), navigate);
  // The account that pays is now the beneficiary, too.
  store.editCompteTransmitter(to, navigate);
  expect(store.amount).toBe('1.5');
  // The ten calls that were given `navigate` add one entry each, in their order. The ninth asks
  // for the end again, since 15/03/2027 is only 14 days after the new start and the rhythm is
  // monthly. The tenth asks for the destination again.
  expect(opened).toEqual([
    'SelectTransferDestination',
    'CreateTransferAmount',
    'SelectTransferType',
    'CreatePermanentTransferPeriodicity',
    'CreatePermanentTransferStartDate',
    'CreatePermanentTransferEndDateOptions',
    'CreateTransferReason',
    'TransferConfirmation',
    'CreatePermanentTransferEndDate',
    'SelectTransferDestination',
  ]);
});

// The columns are the choice, the product codes of the payer and the beneficiary, the expected
// type, and whether the transfer is specific. Both the products and the choice count: from 090 to
// 010 the type is PEA for a classic transfer, but INS for an instant one.
test.each([
  [CLASSIC, '047', '046', 'PVS', true],
  [CLASSIC, '010', '047', 'PEP', true],
  [CLASSIC, '064', '010', 'SCT', false],
  [CLASSIC, '090', '010', 'PEA', false],
  [INSTANT, '090', '010', 'INS', false],
  [PERMANENT, '047', '010', 'VPR', false],
])(
  'a transfer with the choice %s from product %s to %s has the type %s',
  async (choice, from, to, type, isSpecific) => {
    const { store } = start();
    await fill(store);
    // Copies of the loaded accounts get the product codes of the row, so the bank needs no
    // customer with such accounts. The sub-product is fixed, so it can't make a difference between
    // the rows.
    store.editCompteTransmitter({ ...store.compteEmetteur!, codeProduit: from, codeSousProduit: '000' });
    store.editCompteBeneficiaire({ ...store.beneficiaire!, codeProduit: to });
    store.setTransferTypeChoice(choice);
    expect([store.typeTransfer, store.isSpecific]).toEqual([type, isSpecific]);
    store.editDebitDate(new Date());
    store.clearVirememtPermanentStepTypeOfTransfer();
    store.editReason('Loyer', 'REF1');
    // Gathers three answers: the next screen as the store gives it now, then the screens that two
    // calls of `openNextStep` open.
    const next: string[] = [store.nextTransferScreen];
    const navigate = (screen: string) => next.push(screen);
    store.openNextStep(navigate);
    // The second time, the step for the reason is done.
    store.openNextStep(navigate);
    // A specific transfer shows the step for the reason once, although a reason was already set
    // above. For the other transfers that step is done, so the screen comes up in none of the
    // three answers.
    expect(next.map((screen) => screen === 'CreateTransferReason')).toEqual([isSpecific, isSpecific, false]);
    // A specific transfer drops the reference even though 'REF1' was entered.
    expect(store.paymentReference).toBe(isSpecific ? null : 'REF1');
  },
);

test('drops an account chosen by IBAN if the transfer is reset before the accounts are loaded', async () => {
  const { store, bank, customer, hold } = start();
  const { iban } = bank.world.beneficiaries.of(customer)[0];
  const missing = jest.fn();
  // The answer is held back, so both IBANs are chosen while there is no list to look them up in.
  // The store has to remember them, and the reset has to forget them before the list arrives.
  const release = hold('vupri-liste-comptes.json');
  const load = store.fetchAccountsVuPri();
  store.editSelectedBeneficiaireByIban(iban, missing);
  store.editSelectedTransmitterByIban('FR00', missing);
  store.resetTransferWizard();
  release();
  await load;
  expect(store.beneficiaire).toBeNull();
  // 'FR00' belongs to no account, so a remembered choice would have opened a screen after the
  // load.
  expect(missing).not.toHaveBeenCalled();

  // With the list loaded, the same two calls take effect at once: the known IBAN is chosen, and
  // the unknown one opens the choice of the payer.
  store.editSelectedBeneficiaireByIban(iban, missing);
  store.editSelectedTransmitterByIban('FR00', missing);
  expect(store.beneficiaire?.iban).toBe(iban);
  expect(missing.mock.calls).toEqual([['SelectTransferSource']]);
});

test('loads the accounts again on the next day, because their first possible day is over', async () => {
  const { store, log } = start();
  // This call gives nothing to await, hence the turns. The second call on the same day must not
  // send a second request.
  store.askForAccounts();
  await turn(3);
  store.askForAccounts();
  await turn(3);
  expect(log('vupri-liste-comptes.json')).toHaveLength(1);
  const tomorrow = Date.now() + 86_400_000;
  // Only code that reads `Date.now` sees the next day; `new Date()` without an argument still
  // gives the real time.
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  store.askForAccounts();
  await turn(3);
  expect(log('vupri-liste-comptes.json')).toHaveLength(2);
});

test('a customer reads one message if the accounts fail to load twice at the same time', async () => {
  const { store, modals, fail, delay, release } = start();
  await store.fetchAccountsVuPri();
  fail('vupri-liste-comptes.json', { raison: 'err_tech' });
  delay('vupri-liste-comptes.json', 100);
  // Not awaited, so the second load starts while this one is still waiting for its delayed answer.
  const first = store.fetchAccountsVuPri();
  await turn();
  release('vupri-liste-comptes.json');
  await store.fetchAccountsVuPri();
  // Counted before and after `first` has ended, so the message may come from either load, but not
  // from both.
  expect(modals).toHaveLength(1);
  await first;
  expect(modals).toHaveLength(1);
});

test('a checked transfer can be signed even if the accounts then fail to load', async () => {
  const { store, modals, fail } = start();
  await fill(store);
  await store.fetchCheckVuPri();
  // Status 0 means that no answer comes at all. With `times: 1` only the next request is hit.
  fail('vupri-liste-comptes.json', { status: 0, times: 1 });
  await store.fetchAccountsVuPri();
  // In the test before, a failed reload does bring a message. With a checked transfer at hand it
  // must stay silent, because nothing in the list is needed any more to sign.
  expect([modals, store.error]).toEqual([[], null]);
  expect(store.dataFetchCheckVuPri).not.toBeNull();
});

const missing = () => 'FR76';
// The columns are the end of the title, a function that makes the new beneficiary's number from
// the first listed account, whether that beneficiary is deleted again, and whether a new transfer
// drops the loaded list. The lower-case IBAN shows that the comparison ignores case.
test.each<[string, (listed: VupriAccount) => string, boolean, boolean]>([
  ['reads the accounts again as long as a new beneficiary is missing', missing, false, true],
  ['keeps the accounts once the missing beneficiary is deleted', missing, true, false],
  ['keeps the accounts that have the IBAN of the new one', ({ iban }) => iban!.toLowerCase(), false, false],
  ['keeps the accounts that have the number of the new one', ({ codeCompte }) => codeCompte!, false, false],
])('a new transfer %s', async (_, toNumber, isDeleted, isReset) => {
  const { store } = start();
  await store.fetchAccountsVuPri();
  const number = toNumber(store.listeBeneficiairesEtEmetteurs![0]);
  store.noteNewPayee(number);
  if (isDeleted) {
    store.forgetNewPayee(number);
  }
  // Two rounds, because the reload doesn't bring the noted beneficiary either: the note must
  // outlive the first transfer, so that the second one drops the list again.
  for (const _transfer of ['first', 'second']) {
    store.beginTransfer();
    expect(store.listAccountsVuPri === null).toBe(isReset);
    await store.fetchAccountsVuPri();
  }
});

test('chooses the account that another screen has named once the accounts are loaded', async () => {
  const { store, customer } = start();
  // No list is loaded yet, so the store can only note the identifier and choose the account when
  // the list arrives.
  store.editSelectedTransmitterIdPrestation(customer.accounts[0].id);
  await store.fetchAccountsVuPri();
  expect(store.compteEmetteur?.identifiantPrestation).toBe(customer.accounts[0].id);
  // The account that pays must not be offered as a beneficiary as well.
  expect(store.listeBeneficiairesEtEmetteurs).not.toContain(store.compteEmetteur);
});

test('keeps the customer’s choice at the next load, even if another screen had named an account before', async () => {
  const { store, customer } = start();
  // This noted identifier is settled by the first load inside `fill`, which then chooses another
  // account. If the note were still alive at the next load, it would overwrite that choice.
  store.editSelectedBeneficiaireIdPrestation(customer.accounts[0].id);
  await fill(store);
  const { beneficiaire, debitDate } = store;
  // Makes sure that the named account and the chosen one differ; otherwise the last comparison
  // would prove nothing.
  expect(beneficiaire?.identifiantPrestation).not.toBe(customer.accounts[0].id);
  await store.fetchAccountsVuPri();
  expect([store.beneficiaire, store.debitDate]).toEqual([beneficiaire, debitDate]);
});

test('keeps the customer’s choice if an account that another screen had named is only listed later', async () => {
  const { store, customer } = start();
  // Takes the fourth account out of the bank's own array, so the first load doesn't list it and
  // the two notes below find no match.
  const [late] = customer.accounts.splice(3, 1);
  store.editSelectedBeneficiaireIdPrestation(late.id);
  store.editSelectedTransmitterIdPrestation(late.id);
  await fill(store);
  const { compteEmetteur, beneficiaire } = store;
  customer.accounts.push(late);
  await store.fetchAccountsVuPri();
  // Proves that the reload did list the account, as the last one. Only then does it mean something
  // that both choices stayed.
  expect(store.listeDetailEmetteurs?.at(-1)?.identifiantPrestation).toBe(late.id);
  expect([store.compteEmetteur, store.beneficiaire]).toEqual([compteEmetteur, beneficiaire]);
});

test('keeps a transfer under way when another payment ends, and clears one that is over', async () => {
  const context = start();
  const { root, store } = context;
  await fill(store);
  await store.fetchCheckVuPri();
  // Kept as a promise: the order goes on only once the code is typed, so awaiting it at this point
  // would block the test.
  const order = store.startSignTransfer();
  await untilKeypadOpens(root);
  root.resetAfterTransfer();
  // While the signature is open, the reset drops only the list of accounts, whose balances the
  // other payment may have changed, and leaves the choices alone.
  expect([store.amount, store.listAccountsVuPri]).toEqual(['12.50', null]);
  await signWithCode(context);
  await order;
  root.resetAfterTransfer();
  expect([store.amount, store.compteEmetteur]).toEqual([null, null]);
});

test('still knows that names aren’t verified while the accounts are loaded again', async () => {
  const { root, store, fail } = start();
  const listeEmetteursBeneficiaires = { listeDetailEmetteurs: [], listeDetailBeneficiaires: [] };
  const donnees = { vopDisabled: true, listeEmetteursBeneficiaires };
  // A complete body replaces the bank's answer once, with two empty lists and the flag that names
  // aren't verified.
  const body = JSON.stringify({ commun: { statut: 'OK' }, donnees });
  fail('vupri-liste-comptes.json', { body, times: 1 });
  await store.fetchAccountsVuPri();
  root.resetAfterTransfer();
  // The flag came with the list but must survive it; only the full `reset` below takes it back.
  expect([store.listAccountsVuPri, store.vopDisabled]).toEqual([null, true]);
  store.reset();
  expect(store.vopDisabled).toBe(false);
});

test('keeps the signature of another operation when the wizard is reset', async () => {
  const { root } = start();
  const { signatureStore } = root;
  // Signs for something outside the wizard through the same signature store. No code is ever
  // typed, so the promise is left pending on purpose.
  void signatureStore.startSign({ action_level: '50' });
  await untilKeypadOpens(root);
  root.resetAfterTransfer();
  expect(signatureStore.vkSignatureStore.isVKVisible).toBe(true);
});

test('takes the newest of two checks, and none for a transfer that was given up', async () => {
  const { store, bank, hold } = start();
  await fill(store);
  const release = hold('vupri-check.json');
  const first = store.fetchCheckVuPri();
  // Lets the first check leave with 12,50 before the amount changes to 20. Both answers are then
  // held and come in together, and the one for 20 has to win.
  await turn();
  store.editAmount('20');
  const second = store.fetchCheckVuPri();
  release();
  await Promise.all([first, second]);
  expect(store.dataFetchCheckVuPri?.montantToDisplay).toBe('20,00 EUR');

  const again = bank.faults.hold('vupri-check.json');
  const late = store.fetchCheckVuPri();
  await turn();
  store.resetTransferWizard();
  again();
  await late;
  // The late answer must not fill in a day for the transfer that was given up, and the loading
  // state must not stay on.
  expect([store.debitDate, store.isLoadingCheckVuPri]).toEqual([null, false]);
});

test('checks a permanent transfer only once the customer has chosen its rhythm and its start', async () => {
  const { store, log } = start();
  await fill(store);
  store.setTransferTypeChoice(PERMANENT);
  // Periodicity and start are still open, so the call ends without sending a request.
  await store.fetchCheckVuPri();
  expect(log('vupri-check.json')).toEqual([]);
  store.setPermanentTransferPeriodicity('mensuelle');
  store.setPermanentTransferStartDate(parseDateFrToUtc('15/01/2030'));
  await store.fetchCheckVuPri();
  expect(store.dataFetchCheckVuPri?.dateDebutViper).toBe('15/01/2030');
});

test('a check sends its fields in the order in which the bank describes them', async () => {
  const { store, log } = start();
  await fill(store);
  await store.fetchCheckVuPri();
  // `Object.keys` gives the fields in the order in which they were added, and the array comparison
  // is strict about order. Moving a field in the request therefore breaks this test, even if its
  // value is right.
  expect(Object.keys(log('vupri-check.json')[0].parameters)).toEqual([
    'b64e200_idCompteEmetteur',
    'b64e200_idCompteBeneficiaire',
    'cl200_nomBeneficiaire',
    'an200_montant',
    'cl200_devise',
    'dt10_dateExecution',
    'cl500_motif',
    'cl500_reference',
    'an200_typeVirement',
    'an200_vespa',
    'cl200_periodicite_viper',
    'cl200_date_debut_viper',
    'cl200_date_fin_viper',
    'an200_deviceID',
    'an200_verificationOfPayeeID',
    'an200_deviceModel',
  ]);
});

test('each check asks for the day that the customer chose, even if the bank books later', async () => {
  const { bank, store, delayBooking, log } = start();
  const day = toFrenchDay(bank.world.today);
  await fill(store);
  store.setTransferTypeChoice(INSTANT);
  // The bank books three days after the requested day. If the store took that booking day over as
  // the debit date, the second check would ask for today plus 3 instead of today.
  delayBooking(3);
  await store.fetchCheckVuPri();
  expect(formatDateFr(store.bookingDay!)).toBe(toFrenchDay(addDays(bank.world.today, 3)));
  store.editReason('Loyer');
  await store.fetchCheckVuPri();
  expect(log('vupri-check.json').map(({ parameters }) => parameters.dt10_dateExecution)).toEqual([day, day]);
});

test('takes over the start of a permanent transfer from the bank, and keeps an end that the bank leaves out', async () => {
  const { store, changeAnswer } = start();
  await fill(store);
  store.setTransferTypeChoice(PERMANENT);
  store.setPermanentTransferPeriodicity('mensuelle');
  store.setPermanentTransferStartDate(parseDateFrToUtc('15/01/2030'));
  store.setPermanentTransferEndDate(parseDateFrToUtc('15/06/2030'));
  // The keys are paths into the answer. The bank moves the start by one day and gives null for the
  // end, which must not erase the end that the customer chose.
  changeAnswer('vupri-check.json', { 'donnees.dateDebutViper': '16/01/2030', 'donnees.dateFinViper': null });
  await store.fetchCheckVuPri();
  const days = [store.permanentTransferStartDate, store.permanentTransferEndDate];
  expect(days.map((day) => day && formatDateFr(day))).toEqual(['16/01/2030', '15/06/2030']);
  // The changed start doesn't send the customer back to an earlier step.
  expect(store.nextTransferScreen).toBe('TransferConfirmation');
});

// `isNextDay` moves the bank's day, `clockShift` moves the phone's clock by that many days, and
// the last column lists the day that each check asks for, counted from the bank's first day. In
// the third row, [0, 1] means that the first check still asks for the old day and the second for
// the new one.
test.each([
  ['a check asks for the new day after midnight in Paris', { isNextDay: true, clockShift: 1 }, [1]],
  ['a check keeps the day if the phone’s clock is a day ahead', { isNextDay: false, clockShift: 1 }, [0]],
  [
    'a second check finds the new day if the phone’s clock is slow',
    { isNextDay: true, clockShift: 0 },
    [0, 1],
  ],
])('%s', async (_, { isNextDay, clockShift }, asked) => {
  const { bank, store, startNextDay, log } = start();
  const { today: day } = bank.world;
  await fill(store);
  if (isNextDay) {
    startNextDay();
  }
  const now = Date.now() + clockShift * 86_400_000;
  // Moved only after `fill`, so the accounts were loaded under the old day and the store can
  // notice the change.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  for (const _try of asked) {
    // Checked before every try. In the third row this also proves that the first check, with the
    // day that is over, brought no result.
    expect(store.dataFetchCheckVuPri).toBeNull();
    await store.fetchCheckVuPri();
  }
  expect(store.dataFetchCheckVuPri).not.toBeNull();
  const days = log('vupri-check.json').map(({ parameters }) => parameters.dt10_dateExecution);
  expect(days).toEqual(asked.map((count) => toFrenchDay(addDays(day, count))));
  expect(formatDateFr(store.debitDate!)).toBe(days.at(-1));
});

test('a customer reads one message if the bank’s new day can’t be read before the check', async () => {
  const { store, modals, fail, log } = start();
  await fill(store);
  const now = Date.now() + 86_400_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  fail('vupri-liste-comptes.json', { raison: 'err_tech', times: 1 });
  // The clock says that the day has changed, so the accounts are read again first. As that fails,
  // no check may go out, and the failure is told once.
  await store.fetchCheckVuPri();
  expect([modals.length, log('vupri-check.json')]).toEqual([1, []]);
  // The fault was for one request only, so the same call now gets through both steps.
  await store.fetchCheckVuPri();
  expect(store.dataFetchCheckVuPri).not.toBeNull();
});

// Each function gives the start from the bank's day, 2 March 2027, a Tuesday: the first row starts
// on that day, the second on the next working day after it. One day later both are too early, as
// the first possible start is then 4 March.
test.each([
  ['whose first day is over', (day: Day) => day],
  ['that was to begin on the first possible day', (day: Day) => nextWorkingDay(addDays(day, 1))],
])('a permanent transfer %s moves to the new first day, and its end with it', async (_, toStart) => {
  const { bank, store, startNextDay, log } = start();
  await fill(store);
  store.setTransferTypeChoice(PERMANENT);
  store.setPermanentTransferPeriodicity('mensuelle');
  // A fixed day keeps weekends and the end of a month out of the expected dates. The phone's clock
  // stays on the real date and only tells the store that a day has passed.
  bank.world.today = '2027-03-02';
  store.setPermanentTransferStartDate(parseDateFrToUtc(toFrenchDay(toStart(bank.world.today))));
  store.setPermanentTransferEndDate(parseDateFrToUtc('03/04/2027'));
  startNextDay();
  const now = Date.now() + 86_400_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await store.fetchCheckVuPri();
  const { cl200_date_debut_viper, cl200_date_fin_viper } = log('vupri-check.json')[0].parameters;
  // The end isn't shifted by the same number of days: in the first row the start moves by two
  // days, but the end only from 03/04 to 04/04, which is one month after the new start.
  expect([cl200_date_debut_viper, cl200_date_fin_viper]).toEqual(['04/03/2027', '04/04/2027']);
  expect(formatDateFr(store.permanentTransferStartDate!)).toBe('04/03/2027');
});

test('a transfer that was checked the day before is checked again before it is signed', async () => {
  const { bank, store, startNextDay, log } = start();
  await fill(store);
  await store.fetchCheckVuPri();
  startNextDay();
  const now = Date.now() + 86_400_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  // Needs no code, because the order stops before the signature: no token is asked for, and the
  // new check brings the new day for the booking.
  await store.startSignTransfer();
  expect(log('vupri-generate-token.json')).toEqual([]);
  expect(formatDateFr(store.bookingDay!)).toBe(toFrenchDay(bank.world.today));
});

test('moves the money once, and opens the page that confirms the transfer', async () => {
  const context = start();
  const { store, customer, navigate, log } = context;
  const [from, to] = customer.accounts;
  // The balances are noted as numbers now, because the bank changes the account objects in place.
  const [before, beforeThere] = [from.balance, to.balance];
  await fill(store);
  await store.fetchCheckVuPri();
  const order = store.startSignTransfer();
  // A second tap while the first order is running. It must not lead to a second request to save,
  // which is counted below.
  void store.startSignTransfer();
  await signWithCode(context);
  await order;
  expect([from.balance, to.balance]).toEqual([before - 1250, beforeThere + 1250]);
  expect(from.operations[0].fullLabel).toContain("L'ÉTÉ");
  expect(log('vupri-save.json')).toHaveLength(1);
  expect(JSON.stringify(navigate.mock.calls)).toMatch(/TransferSuccess.*"montantToDisplay":"12,50 EUR"/);
  expect([store.isSubmitting, store.amount, store.dataFetchCheckVuPri]).toEqual([false, null, null]);

  // The transfer can't be ordered again, neither with the used number nor with a new one.
  navigate.mockClear();
  // The choices were cleared with the order, so there is nothing to check and the count stays at
  // one.
  await store.fetchCheckVuPri();
  await store.startSignTransfer();
  expect(navigate).not.toHaveBeenCalled();
  expect(log('vupri-check.json')).toHaveLength(1);

  // Only a wizard that is filled in again leads to a second check.
  await fill(store);
  await store.fetchCheckVuPri();
  expect(log('vupri-check.json')).toHaveLength(2);
});

test.each([
  ['signs a transfer at the level that the bank asks for', true, CLASSIC, ActionLevel.SENSIBLE],
  ['signs a transfer at the normal level by default', false, CLASSIC, ActionLevel.NORMAL],
  ['signs an instant transfer at the highest level by default', false, INSTANT, ActionLevel.TRES_SENSIBLE],
])('%s', async (_, isLevelOfBank, choice, level) => {
  // Set anew by each row, since `restoreAllMocks` only puts back mocks and not this setting.
  await remoteConfig.setDefaults({ osmp4_sensibilite_signature_enabled: isLevelOfBank });
  const context = start();
  const { store, log, changeAnswer, signBy } = context;
  signBy('VK');
  // The bank asks for SENSIBLE in all three rows. Only the first row follows it; the others show
  // the level that the store picks from the kind of transfer.
  changeAnswer('vupri-generate-token.json', { 'donnees.niveauSensibiliteSignature': 'SENSIBLE' });
  await fill(store);
  store.setTransferTypeChoice(choice);
  await store.fetchCheckVuPri();
  // Both run side by side, as the order ends only after the code and the code can be typed only
  // once the order has opened the keypad.
  await Promise.all([store.startSignTransfer(), signWithCode(context)]);
  const levels = log('sign_info.json').map(({ parameters }) => parameters.action_level);
  // A set, because the number of requests doesn't matter, only that all of them name the same
  // level.
  expect(new Set(levels)).toEqual(new Set([level]));
  const saved = log('vupri-save.json').map(({ parameters }) => parameters.an200_useAuthenticationFromService);
  expect(saved).toEqual([String(isLevelOfBank)]);
});

test('shows the bank’s reason for a refused order, which can then be tried again', async () => {
  const context = start();
  const { store, modals, fail, customer } = context;
  await fill(store);
  await store.fetchCheckVuPri();
  fail('vupri-save.json', { raison: 'err_funct_1', action: 'Solde <b>insuffisant</b>', times: 1 });
  const refused = store.startSignTransfer();
  await signWithCode(context);
  await refused;
  expect(modals.at(-1)?.uniqueID).toBe('GenericErrorModal');
  expect(store.error).not.toBeNull();
  // Closing the message is what clears the error and makes the next try possible.
  modals.at(-1)?.contentProps?.primaryButton?.onPress?.();
  expect(store.error).toBeNull();

  const before = customer.accounts[0].balance;
  // The check is still valid after the refusal, so the order is signed again without a new one.
  const accepted = store.startSignTransfer();
  await signWithCode(context);
  await accepted;
  expect(customer.accounts[0].balance).toBe(before - 1250);
});

// An empty fault lets the order succeed. Status 0 leaves the outcome open, so the message may only
// say that the transfer has perhaps been sent.
test.each([
  ['succeeds', {}, / à Compte joint a été envoyé/],
  ['is refused', { action: 'Solde insuffisant' }, / à Compte joint n'a pas été envoyé/],
  ['gets no answer', { status: 0 }, / à Compte joint a peut-être été envoyé/],
])(
  'a message names a transfer that %s while the customer prepares the next one, which stays as it is',
  async (_, fault, words) => {
    const context = start();
    const { store, modals, fail, hold, log, navigate } = context;
    await fill(store);
    await store.fetchCheckVuPri();
    if (Object.keys(fault).length > 0) {
      fail('vupri-save.json', { ...fault, times: 1 });
    }
    const release = hold('vupri-save.json');
    const order = store.startSignTransfer();
    await signWithCode(context);
    // The order must have reached the bank before the wizard is reset; a reset before that would
    // give the transfer up instead of leaving it to end in the background.
    await waitFor(() => expect(log('vupri-save.json')).toHaveLength(1));
    store.resetTransferWizard();
    await fill(store);
    // Another amount than the 12,50 of the running order, so a mix-up of the two transfers would
    // show.
    store.editAmount('99');
    release();
    await order;
    expect(navigate).not.toHaveBeenCalled();
    expect(JSON.stringify(modals.at(-1)?.modalChildren)).toMatch(words);
    // The end of the first order must neither clear the next transfer nor put its error there.
    expect([store.amount, store.error]).toEqual(['99', null]);
    await store.fetchCheckVuPri();
    expect(log('vupri-check.json').at(-1)?.parameters.an200_montant).toBe('99');
  },
);

test('confirms a transfer in a message if the customer has left the recap, and clears its choices', async () => {
  const context = start();
  const { root, store, modals, navigate, isAtStep, hold, log } = context;
  await fill(store);
  await store.fetchCheckVuPri();
  const release = hold('vupri-save.json');
  const order = store.startSignTransfer();
  await signWithCode(context);
  await waitFor(() => expect(log('vupri-save.json')).toHaveLength(1));
  isAtStep.mockReturnValue(false);
  const { vkSignatureStore } = root.signatureStore;
  // Opens the keypad for another operation while the order is still waiting for its answer. The
  // end of the order must leave this keypad open.
  void root.signatureStore.startSign({ action_level: '50' });
  await untilKeypadOpens(root);
  release();
  await order;
  expect(navigate).not.toHaveBeenCalled();
  expect(JSON.stringify(modals.at(-1)?.modalChildren)).toMatch(/ à Compte joint a été envoyé/);
  expect([store.amount, vkSignatureStore.isVKVisible]).toEqual([null, true]);
});

test('names a refused transfer in a message if the customer has left the recap, and keeps its choices', async () => {
  const context = start();
  const { store, modals, fail, isAtStep } = context;
  await fill(store);
  await store.fetchCheckVuPri();
  fail('vupri-save.json', { raison: 'err_funct_1', action: 'Solde insuffisant', times: 1 });
  const order = store.startSignTransfer();
  await signWithCode(context);
  isAtStep.mockReturnValue(false);
  await order;
  expect(JSON.stringify(modals.at(-1)?.modalChildren)).toMatch(/ à Compte joint n'a pas été envoyé/);
  // The choices stay for another try, but no error is kept: the message has already told it, and
  // the customer is no longer at the recap.
  expect([store.amount, store.error]).toEqual(['12.50', null]);
});

test('the check waits for the reference of the VOP', async () => {
  const { store, hold, log } = start();
  const release = hold('get-reference-vop-authsec.json');
  await fill(store);
  // Loading the accounts is not enough for the check to leave; it also needs the reference, whose
  // answer is held until `release`.
  const check = store.fetchCheckVuPri();
  await turn();
  expect(log('vupri-check.json')).toEqual([]);
  release();
  await check;
  expect(log('vupri-check.json')[0].parameters.an200_verificationOfPayeeID).not.toBe('');
});

test('orders a transfer even if the check lacks its payee and its day, and clears the check at a sign-out', async () => {
  const connection = start();
  const { store, root, bank, customer, leaveOut, navigate } = connection;
  ['compteBeneficiaire', 'dateComptabilisationPrevisible', 'montantToDisplay'].forEach((field) =>
    leaveOut('vupri-check.json', `donnees.${field}`),
  );
  // The second round shows that an order with these gaps leaves nothing behind that hinders the
  // next one.
  for (const order of [1, 2]) {
    const before = bank.world.transfers.of(customer).length;
    await fill(store);
    await store.fetchCheckVuPri();
    expect(store.debitDate).toEqual(today());
    await Promise.all([store.startSignTransfer(), signWithCode(connection)]);
    // The first number is the difference within the round, so it is 1 both times. The calls of
    // `navigate` add up, so they equal the number of the round.
    expect([bank.world.transfers.of(customer).length - before, navigate.mock.calls.length]).toEqual([
      1,
      order,
    ]);
  }
  // Leaves a check that isn't signed, so the sign-out has something to clear.
  await fill(store);
  await store.fetchCheckVuPri();
  expect(store.dataFetchCheckVuPri).not.toBeNull();
  root.resetAfterSignOut();
  expect(store.dataFetchCheckVuPri).toBeNull();
});

test('chooses no account if neither the order nor the account has an IBAN', async () => {
  const { store, leaveOut } = start();
  leaveOut('vupri-liste-comptes.json', 'donnees.listeEmetteursBeneficiaires.listeDetailEmetteurs.iban');
  await store.fetchAccountsVuPri();
  const opened: string[] = [];
  // Null is asked for and the accounts have no IBAN at all. Two absent values must not count as a
  // match, or the first account would be chosen unasked.
  store.editSelectedTransmitterByIban(null, (route) => opened.push(route));
  expect([store.compteEmetteur, opened]).toEqual([null, ['SelectTransferSource']]);
});

test('shows a failure if the answer to the check is empty', async () => {
  const { store, modals, fail } = start();
  await fill(store);
  // The status says OK, but there is no data. The store has to treat this like a failure and not
  // like a finished check.
  fail('vupri-check.json', { body: '{"commun":{"statut":"OK"},"donnees":null}', times: 1 });
  await store.fetchCheckVuPri();
  expect([modals.length, store.dataFetchCheckVuPri]).toEqual([1, null]);
});

test.each([
  ['is lost', { status: 0 }],
  ['is empty', { body: '{"commun":{"statut":"OK"},"donnees":null}' }],
])('a transfer can be tried again if its token %s', async (_, fault) => {
  const { store, modals, fail } = start();
  await fill(store);
  await store.fetchCheckVuPri();
  fail('vupri-generate-token.json', { ...fault, times: 1 });
  // No code is typed, because the token comes before the keypad and its failure already ends the
  // order.
  await store.startSignTransfer();
  modals.at(-1)?.contentProps?.primaryButton?.onPress?.();
  expect(store.error).toBeNull();
});

// Each row lets another request fail on the way from the check to the signature. The first one
// needs the next day, as only then are the accounts read again before the check.
test.each([
  ['of the accounts before the check', 'vupri-liste-comptes.json', { isNextDay: true }],
  ['of the check', 'vupri-check.json', { isNextDay: false }],
  ['of the token', 'vupri-generate-token.json', { isNextDay: false }],
])(
  'the recap shows a failure %s, even if another order has ended meanwhile',
  async (_, path, { isNextDay }) => {
    const { store, modals, fail, hold, log } = start();
    const showOwnMessage = jest.fn();
    RequestServiceBase.setErrorHandler(showOwnMessage);
    await fill(store);
    const now = Date.now() + (isNextDay ? 86_400_000 : 0);
    jest.spyOn(Date, 'now').mockReturnValue(now);
    // `fill` has already loaded the accounts once, so in the first row the test waits for a second
    // request, not for the first.
    const before = log(path).length;
    fail(path, { status: 503, times: 1 });
    const release = hold(path);
    const work = store.fetchCheckVuPri().then(store.startSignTransfer);
    await waitFor(() => expect(log(path)).toHaveLength(before + 1));
    // Silences the reads that are under way, as the end of another order would. The recap must
    // still show its own message, and the general handler must stay unused.
    RequestServiceBase.silenceEarlierReads();
    release();
    await work;
    expect([modals.length, showOwnMessage.mock.calls]).toEqual([1, []]);
  },
);

test('shows no failure of the token if the customer has given the transfer up', async () => {
  const { store, modals, fail, hold } = start();
  await fill(store);
  await store.fetchCheckVuPri();
  fail('vupri-generate-token.json', { raison: 'err_funct_23506', action: 'Expiré', times: 1 });
  const release = hold('vupri-generate-token.json');
  const order = store.startSignTransfer();
  await turn();
  store.resetTransferWizard();
  // The order ends although the token's answer is still held: the reset alone must be enough to
  // finish it.
  await order;
  release();
  // Gives the late failure 45 ms to come in, so a message that is wrongly shown would be counted.
  await turn(3);
  expect(modals).toEqual([]);
});

// Each row has a function that disturbs the answer to the order but not the order itself: the bank
// carries it out, and the app can't tell.
test.each<[string, (bank: ReturnType<typeof start>) => void]>([
  ['is lost', ({ loseAnswer }) => loseAnswer('vupri-save.json', { times: 1 })],
  [
    'is lost, and whose second copy the bank refuses',
    ({ loseAnswer }) => loseAnswer('vupri-save.json', { isLineBroken: true }),
  ],
  [
    'has a status that this version doesn’t know',
    ({ changeAnswer }) => changeAnswer('vupri-save.json', { 'commun.statut': 'EN_ATTENTE' }),
  ],
])(
  'opens the list of orders after an order whose answer %s, and offers no second try',
  async (_, disturb) => {
    const context = start();
    const { store, modals, navigate, customer, log } = context;
    await fill(store);
    await store.fetchCheckVuPri();
    const before = customer.accounts[0].balance;
    disturb(context);
    const order = store.startSignTransfer();
    await signWithCode(context);
    await order;
    // The money has moved. That is why a second try must not be offered: it would pay another
    // 12,50.
    expect(customer.accounts[0].balance).toBe(before - 1250);
    expect(JSON.stringify(navigate.mock.calls)).toContain('UnifiedTransfersFollow');
    expect(modals).toHaveLength(1);
    await store.fetchCheckVuPri();
    expect(log('vupri-check.json')).toHaveLength(1);
    // The list of accounts is dropped as well, since its balances are out of date after an order
    // that may have gone through.
    expect([store.amount, store.error, store.listAccountsVuPri]).toEqual([null, null, null]);
  },
);

test('shows no failure of a check after the customer has left the recap', async () => {
  const { store, modals, hold } = start();
  await fill(store);
  // Just above the customer's ceiling, so the check is refused and there is a failure that could
  // be shown.
  store.editAmount('5000.01');
  const release = hold('vupri-check.json');
  const check = store.fetchCheckVuPri();
  await turn();
  store.dropLateCheck();
  release();
  await check;
  expect([modals, store.errorCheckVuPri]).toEqual([[], null]);
});

test('offers a higher ceiling if the amount is above it', async () => {
  const { store, modals, navigate } = start();
  await fill(store);
  store.editAmount('5000.01');
  await store.fetchCheckVuPri();
  const { contentProps, uniqueID } = modals.at(-1)!;
  expect([uniqueID, contentProps?.primaryButton?.text]).toEqual([
    'GenericDialogModal',
    'Augmenter mon plafond',
  ]);
  contentProps?.primaryButton?.onPress?.();
  expect(JSON.stringify(navigate.mock.calls)).toContain('VupriLimitIncrease');
  // The error stays after this button, unlike with the general message: going to the ceiling
  // doesn't make the refused amount valid.
  expect(store.errorCheckVuPri).not.toBeNull();
});
