/*
 * Tests the future debits of a card, from the request to the list on the screen. The tests of
 * `OperationsCardStore` send requests to a sandbox bank, which must be connected and signed in
 * first. The tests of `SuccessOperationList` need no bank: they render the list with debits
 * written by hand, which leave out or vary the fields that the bank may omit.
 */
import { render, screen } from '@testing-library/react-native';
import { RemoteData, TechnicalError } from '@zq/core';
import { AccountsStore } from '@/accounts/AccountsStore';
import { connectToBank } from '../../../../sandbox/testing';
import { OperationsCardStore } from './OperationsCardStore';
import { readMontant } from './records';
import { SuccessOperationList } from './SuccessOperationList';

test('returns the same debits as the list of accounts, and only to the owner of the card', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  const accounts = new AccountsStore();
  await accounts.fetchAccounts(true);
  // Takes the first card with deferred debit. If the sandbox had none, `card!.idTechnique` below
  // would throw, so the test can't pass without a card.
  const card = accounts
    .accounts('COMPTE_A_VUE')
    ?.flatMap(({ cartes }) => cartes ?? [])
    .find(({ carteDebitDiffere }) => carteDebitDiffere);
  const store = new OperationsCardStore();

  await store.fetchOperationsDeferredDebitCard(card!.idTechnique);
  const { operations } = RemoteData.isSuccess(store.operationsDeferredDebitCard)
    ? store.operationsDeferredDebitCard.value.donnees
    : {};
  // Comparing whole arrays also checks the number of debits and their order: the next one, then
  // that of the following month.
  expect(operations?.map(({ montant }) => readMontant(montant))).toEqual([
    card?.montantProchaineEcheance,
    card?.montantProchaineEcheanceMoisSuivant,
  ]);

  // Keeps the same store and card but changes the customer. The debits loaded before must give way
  // to a failure, or the second customer would see those of the first.
  bank.signIn('10000002');
  await store.fetchOperationsDeferredDebitCard(card!.idTechnique);
  expect(store.operationsDeferredDebitCard).toEqual(RemoteData.failure(new TechnicalError()));
});

// Each row holds the test's name, the `donnees` of the answer and the expected debits. The first
// and third rows differ only in `modeDegrade`: a missing list means no debits in normal mode, but
// a failure in degraded mode.
test.each<[string, object | null, unknown]>([
  ['returns no debits if the list is missing', { modeDegrade: false }, []],
  ['returns no debits if the list is empty in degraded mode', { operations: [], modeDegrade: true }, []],
  ['fails if the list is missing in degraded mode', { modeDegrade: true }, 'failed'],
  ['fails without data', null, 'failed'],
])('%s', async (_, donnees, expected) => {
  const bank = connectToBank();
  bank.signIn('10000001');
  // The status stays "ok" in every row, so that the outcome depends on `donnees` alone.
  bank.fail('get-encours-carte-authsec.json', {
    body: JSON.stringify({ commun: { statut: 'ok' }, donnees }),
  });
  const store = new OperationsCardStore();
  await store.fetchOperationsDeferredDebitCard('carte');
  const { operationsDeferredDebitCard: outstanding } = store;
  expect(RemoteData.isSuccess(outstanding) ? outstanding.value.donnees.operations : 'failed').toEqual(
    expected,
  );
});

test('shows a purchase even if the bank leaves out its day and its amount', () => {
  // The debit has no amount either, so the check below covers its total as well as its purchase.
  const debit = { dateEcheance: '2026-03-31', operationsFilles: [{ libelle: 'LIBRAIRIE' }] };
  render(<SuccessOperationList operations={[debit]} closeModal={() => {}} />);
  expect(screen.getByText('LIBRAIRIE')).toBeOnTheScreen();
  expect(screen.queryByText(/undefined|NaN|0,00/)).toBeNull();
});

test('shows euros and offers no search if the summary of the card is missing', () => {
  const purchase = { dateEcheance: '2026-03-12', montant: { value: '-45.20' }, libelle: 'LIBRAIRIE' };
  const debit = { dateEcheance: '2026-03-31', montant: purchase.montant, operationsFilles: [purchase] };
  render(<SuccessOperationList operations={[debit]} modeDegrade={false} closeModal={() => {}} />);
  expect(screen.getByText('Débité le 31/03/2026')).toBeOnTheScreen();
  // The amount appears twice, because the debit's total equals its only purchase.
  expect(screen.getAllByText('- 45,20 €')).toHaveLength(2);
  // `modeDegrade` is false here, which isn't enough for the search: it also needs the summary,
  // which holds the account to search in.
  expect(screen.queryByText('Rechercher sur mon compte')).toBeNull();
});

test('shows one heading for the purchases of a day, even if the bank adds their time', () => {
  // Same day at two different times. Grouping by the raw text would give two headings.
  const purchases = ['2027-01-02T20:15:00', '2027-01-02T08:00:00'].map((dateEcheance) => ({
    dateEcheance,
    libelle: 'LIBRAIRIE',
  }));
  const debit = { dateEcheance: '2027-01-31', operationsFilles: purchases };
  render(<SuccessOperationList operations={[debit]} closeModal={() => {}} />);
  expect(screen.getAllByText('LIBRAIRIE')).toHaveLength(2);
  // `getByRole` throws if several elements match, so this line also proves that the heading isn't
  // repeated.
  expect(screen.getByRole('header', { name: '02/01/2027' })).toBeOnTheScreen();
});
