/*
 * Checks that the store changes its own lists at once, and that the bank is told about a read
 * alert a single time. `open` signs a customer with two alerts in and starts with an empty store.
 */
import { RemoteData } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { AlerteStore } from './AlerteStore';

const READ = 'modifieralertealue-authsec.json';

const open = () => {
  const bank = connectToBank();
  const [first, second] = bank.signIn('10000001').alerts.map(({ id }) => id);
  const store = new AlerteStore();
  // Gives the ids of the unread alerts, or the name of the state while there is no list.
  const unread = () =>
    RemoteData.isSuccess(store.remoteAlertesNonLues)
      ? store.remoteAlertesNonLues.value.donnees.listeAlertes.map(({ idAlerte }) => idAlerte)
      : store.remoteAlertesNonLues.tag;
  return { bank, store, unread, first, second };
};

test('removes a read alert at once, and reports it to the bank only once', async () => {
  const { bank, store, unread, first, second } = open();
  // No list has been loaded yet, so the alert isn't found and no request goes out.
  await store.updateAlerteALue(first);
  expect([unread(), bank.log(READ)]).toEqual(['RemoteInitial', []]);

  await store.fetchAlertesNonLues();
  const answer = bank.hold(READ);
  // The first call removes the alert before its request is answered, so the second no longer finds
  // it. No alert has the id 0.
  const reading = [store.updateAlerteALue(first), store.updateAlerteALue(first), store.updateAlerteALue(0)];
  expect(unread()).toEqual([second]);
  answer();
  await Promise.all(reading);
  expect(bank.log(READ).map(({ parameters }) => parameters)).toEqual([{ n15_id_alerte: String(first) }]);

  await store.fetchAlertesNonLues();
  expect(unread()).toEqual([second]);
});

test('counts no new alerts after the customer has looked, until the next answer', async () => {
  const { store } = open();
  const count = () =>
    RemoteData.isSuccess(store.nouvellesAlertes) && store.nouvellesAlertes.value.donnees.compteur;
  store.resetCompteurNouvellesAlertes();
  // False rather than 0, because a reset before the first answer has nothing to change.
  expect(count()).toBe(false);
  await store.fetchNouvellesAlertes();
  expect(count()).toBe(2);
  store.resetCompteurNouvellesAlertes();
  expect(count()).toBe(0);
  await store.fetchNouvellesAlertes();
  expect(count()).toBe(2);
});
