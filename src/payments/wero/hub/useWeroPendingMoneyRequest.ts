import { RemoteData, useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';
import { getIsEpiEnrolled } from '../getIsEpiEnrolled';

/** [the requests of money that wait for the customer, ask anew]. */
export const useWeroPendingMoneyRequest = () =>
  useFocusDataStore(
    useStores().weroPendingMoneyRequestServiceDataStore,
    ({ donnees }) => donnees,
    undefined,
    getIsEpiEnrolled(),
  );

/** For events; nothing as long as the number is not known. */
export const usePendingCount = (): number | undefined => {
  const [pending] = useWeroPendingMoneyRequest();
  return RemoteData.isSuccess(pending) ? (pending.value.nbrOperation ?? undefined) : undefined;
};
