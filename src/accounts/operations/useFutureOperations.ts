/*
 * Connects the store's list of future operations to the loading that follows the screen's account
 * and focus.
 */
import { useStores } from '@/shared/store/access';
import type { OperationsFuturesAnswer } from './records';
import { useAccountOperations } from './useAccountOperations';

/** Returns `[operations, retry, account]` for an account's future operations. */
export const useFutureOperations = <Mapped>(
  id: string | undefined,
  select: (answer: OperationsFuturesAnswer) => Mapped,
) => {
  const { operationsStore: store } = useStores();
  // `false` selects the future operations. They have no search label, so a retry is the same
  // request as the first load.
  const load = (idTechnique: string) => store.fetchOperationsDetail(idTechnique, false);
  const { operations, retry, account } = useAccountOperations(id, store.remoteFutureOperationsList, select, {
    load,
    retry: load,
  });
  return [operations, retry, account] as const;
};
