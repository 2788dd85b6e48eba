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
  const loadOrSearch = (label: string) => (idTechnique: string) =>
    label ? store.fetchOperationsSearch(idTechnique, label) : fetchBookedOperations(idTechnique);

  const { operations, retry, account } = useAccountOperations(id, store.remoteCurrentOperationsList, select, {
    load: loadOrSearch(store.defaultValueSearch || store.libelleSearch),
    retry: loadOrSearch(store.libelleSearch),
  });
  return [
    operations,
    store.updateCurrentOperationsList,
    retry,
    store.isOperationsListRefreshing,
    account,
  ] as const;
};
