import { RemoteData, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';
import type { RefundOperationsAnswer } from '../records';

/** What the bank paid back on the account being viewed; nothing is asked for without its id for phones. */
export const useRefundOperations = <Mapped>(
  idTechniquePourMobile: string | undefined,
  select: (answer: RefundOperationsAnswer) => Mapped,
): RemoteData<Mapped> => {
  const { operationsStore } = useStores();
  const refunds = operationsStore.remoteRefundOperations;
  // The screen and the row ask together; the first of them starts the load.
  useLoadOnFocus(
    idTechniquePourMobile ? refunds : NOT_ASKED,
    () =>
      idTechniquePourMobile &&
      RemoteData.isInitial(operationsStore.remoteRefundOperations) &&
      operationsStore.fetchRefundOperations(idTechniquePourMobile),
  );
  return RemoteData.selectRemoteData(refunds, select);
};

const NOT_ASKED = RemoteData.pending(new Promise(() => undefined));
