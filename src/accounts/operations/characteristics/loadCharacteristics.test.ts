/*
 * Runs the store against the sandbox bank, to show that loading recovers from a failure and copes
 * with overlapping requests. The steps share one store, so their order matters.
 */
import { RemoteData } from '@zq/core';
import { connectToBank } from '../../../../sandbox/testing';
import { OperationsStore } from '../OperationsStore';

it('requests a new transaction id for each account, even after a failure', async () => {
  const bank = connectToBank();
  const { accounts } = bank.signIn('10000001');
  const [livret, pel] = ['LIVRETA', 'PEL'].map(
    (product) => accounts.find(({ terms }) => terms.product === product)!.technicalId,
  );
  const store = new OperationsStore();

  // With `times: 1`, the failure is used up by the next load, and later ones succeed.
  bank.fail('get-idtransaction-authsec.json', { raison: 'err_tech', times: 1 });
  await store.fetchCharacteristicAccount(livret);
  expect(RemoteData.isFailure(store.remoteAccountCharacteristic)).toBe(true);

  // Both loads overlap, and the store must end up with the account requested last.
  await Promise.all([store.fetchCharacteristicAccount(livret), store.fetchCharacteristicAccount(pel)]);
  expect(store.getEnrichDataRecap('PEL', 'EPARGNE_A_TERME')).toMatchObject({ tauxAnnuelBrut: '2 %' });

  await store.fetchCharacteristicAccount(livret);
  expect(store.getEnrichDataRecap('LIVRETA', 'COMPTE_EPARGNE')).toMatchObject({ taux: '2,4 %' });
  store.resetAccountCharacteristic();
  expect(store.getEnrichDataRecap('LIVRETA', 'COMPTE_EPARGNE')).toBeNull();
});
