import { RemoteData, isMissing, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { RefundOperationsAnswer } from '../records';

/**
 * Returns what the bank paid back on the account on screen. Requests nothing without `idTechniquePourMobile`.
 */
export const useRefundOperations = <Mapped>(
  idTechniquePourMobile: string | undefined,
  select: (answer: RefundOperationsAnswer) => Mapped,
): RemoteData<Mapped> => {
  const { operationsStore } = useStores();
  const refunds = operationsStore.remoteRefundOperations;
  // The screen and the link both use this hook. Only the first one starts the load.
  useLoadOnFocus(
    refunds,
    () =>
      idTechniquePourMobile &&
      isMissing(operationsStore.remoteRefundOperations) &&
      operationsStore.fetchRefundOperations(idTechniquePourMobile),
    !!idTechniquePourMobile,
  );
  return RemoteData.selectRemoteData(refunds, select);
};
