/*
 * Checks how the store looks up an operation in the list and how its result follows that list. A
 * small observable object stands in for the operations store, so a test can replace the list
 * without any request. One test covers the order of the search through nested operations, the
 * other the states that a reader sees from loading to success.
 */
import { RemoteData } from '@zq/core';
import { autorun, observable, runInAction } from 'mobx';
import type { OperationCouranteDTO } from '../records';
import { OperationDetailsStore } from './OperationDetailsStore';

/**
 * Fills in only the fields that matter here, hence the cast. Children go into `listeOpeFilles`,
 * which the search descends into.
 */
const record = (idOpe: string, libOpe: string, listeOpeFilles: object[] = []) =>
  ({ idOpe, libOpe, listeOpeFilles, dateOpe: '2026-03-12' }) as OperationCouranteDTO;

/**
 * The currency is left empty on purpose, so that the fallback to an empty name is covered.
 */
const listOf = (...operations: OperationCouranteDTO[]) =>
  RemoteData.success({
    donnees: { operations: { operations }, devise: {}, operationType: 'TALLYON' },
  } as never);

const storeOver = (list: RemoteData<never>) => {
  // With `deep: false`, MobX tracks only the replacement of the list and leaves the list itself as
  // it was given.
  const operationsStore = observable.object({ remoteCurrentOperationsList: list }, {}, { deep: false });
  return { operationsStore, store: new OperationDetailsStore(operationsStore) };
};

test.each([
  ['1', 'parent of the same id'],
  ['2', 'child'],
  ['3', 'grandchild'],
])('finds operation %s: the %s', (idOpe, libelle) => {
  const child = record('2', 'child', [record('3', 'grandchild')]);
  // Ids 1 and 3 occur twice. The parent wins over its child "hidden", and the nested "grandchild"
  // wins over "later", which follows at the top level.
  const { store } = storeOver(
    listOf(record('1', 'parent of the same id', [record('1', 'hidden'), child]), record('3', 'later')),
  );
  expect(store.remoteOperationsDetails(idOpe)).toMatchObject({
    value: { operation: { idOpe, libelle }, currency: '', operationType: 'TALLYON', typePrestation: '' },
  });
});

test('follows changes of the list, and names a missing operation in its error', () => {
  const pending = RemoteData.pending(Promise.resolve());
  const { store, operationsStore } = storeOver(pending);
  const seen: unknown[] = [];
  // Runs at once and after each replacement of the list, so `seen` collects one result per state.
  const stop = autorun(() => seen.push(store.remoteOperationsDetails('9', 'COMPTE_A_VUE')));
  // An empty id gives the initial state even while the list is still loading, because the id is
  // checked first.
  expect(store.remoteOperationsDetails('')).toEqual(RemoteData.initial());

  const loaded = [listOf(record('1', '')), listOf(record('9', 'new'))];
  // Each list is set in its own action. In a single action, MobX would run the reaction only once,
  // and the error in between would be missed.
  loaded.forEach((list) =>
    runInAction(() => {
      operationsStore.remoteCurrentOperationsList = list;
    }),
  );
  stop();
  expect(seen).toMatchObject([
    pending,
    { error: { name: 'TechnicalError', message: 'idOpe 9 not found' } },
    { value: { operation: { libelle: 'new' }, typePrestation: 'COMPTE_A_VUE' } },
  ]);
});
