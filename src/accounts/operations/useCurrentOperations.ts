import { useStores } from '@/shared/store/access';
import { fetchBookedOperations } from './fetchBookedOperations';
import type { OperationsCourantesAnswer } from './records';
import { useAccountOperations } from './useAccountOperations';

/** Returns `[operations, loadMore, retry, isLoadingMore, account]` for an account's booked operations. */
export const useCurrentOperations = <Mapped>(
  id: string | undefined,
  select: (answer: OperationsCourantesAnswer) => Mapped,
) => {
  const { operationsStore: store } = useStores();
  const loadOrSearch = (idTechnique: string, label: string) =>
    label ? store.fetchOperationsSearch(idTechnique, label) : fetchBookedOperations(idTechnique);

  // The label is read when the list loads, because a change of account ends the search just before.
  const { operations, retry, account } = useAccountOperations(id, store.remoteCurrentOperationsList, select, {
    load: (idTechnique) => loadOrSearch(idTechnique, store.defaultValueSearch || store.libelleSearch),
    retry: (idTechnique) => loadOrSearch(idTechnique, store.libelleSearch),
  });
  return [
    operations,
    store.updateCurrentOperationsList,
    retry,
    store.isOperationsListRefreshing,
    account,
  ] as const;
};
