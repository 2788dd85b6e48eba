import { render, screen } from '@testing-library/react-native';
import { RemoteData, TechnicalError } from '@zq/core';
import { AccountsStore } from '@/accounts/AccountsStore';
import { connectToBank } from '../../../../sandbox/testing';
import { OperationsCardStore } from './OperationsCardStore';
import { readMontant } from './records';
import { SuccessOperationList } from './SuccessOperationList';

test('a card’s debits come to what the account list says, and only its owner sees them', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  const accounts = new AccountsStore();
  await accounts.fetchAccounts(true);
  const card = accounts
    .accounts('COMPTE_A_VUE')
    ?.flatMap(({ cartes }) => cartes ?? [])
    .find(({ carteDebitDiffere }) => carteDebitDiffere);
  const store = new OperationsCardStore();

  await store.fetchOperationsDeferredDebitCard(card!.idTechnique);
  const { operations } = RemoteData.isSuccess(store.operationsDeferredDebitCard)
    ? store.operationsDeferredDebitCard.value.donnees
    : {};
  expect(operations?.map(({ montant }) => readMontant(montant))).toEqual([
    card?.montantProchaineEcheance,
    card?.montantProchaineEcheanceMoisSuivant,
  ]);

  bank.signIn('10000002');
  await store.fetchOperationsDeferredDebitCard(card!.idTechnique);
  expect(store.operationsDeferredDebitCard).toEqual(RemoteData.failure(new TechnicalError()));
});

test.each<[string, object | null, unknown]>([
  ['no list: nothing to debit', { modeDegrade: false }, []],
  ['an empty one', { operations: [], modeDegrade: true }, []],
  ['none that the bank could read', { modeDegrade: true }, 'failed'],
  ['no data', null, 'failed'],
])('what a card has to debit: %s', async (_, donnees, expected) => {
  const bank = connectToBank();
  bank.signIn('10000001');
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

test('a purchase shows without the day and the amount that the bank leaves out', () => {
  const debit = { dateEcheance: '2026-03-31', operationsFilles: [{ libelle: 'LIBRAIRIE' }] };
  render(<SuccessOperationList operations={[debit]} closeModal={() => {}} />);
  expect(screen.getByText('LIBRAIRIE')).toBeOnTheScreen();
  expect(screen.queryByText(/undefined|NaN|0,00/)).toBeNull();
});

test('an answer without a summary of the card shows euros, and offers no search', () => {
  const purchase = { dateEcheance: '2026-03-12', montant: { value: '-45.20' }, libelle: 'LIBRAIRIE' };
  const debit = { dateEcheance: '2026-03-31', montant: purchase.montant, operationsFilles: [purchase] };
  render(<SuccessOperationList operations={[debit]} modeDegrade={false} closeModal={() => {}} />);
  expect(screen.getByText('Débité le 31/03/2026')).toBeOnTheScreen();
  expect(screen.getAllByText('- 45,20 €')).toHaveLength(2);
  expect(screen.queryByText('Rechercher sur mon compte')).toBeNull();
});
