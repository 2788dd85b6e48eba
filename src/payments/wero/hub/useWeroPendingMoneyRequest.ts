import { RemoteData, useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';
import { getIsEpiEnrolled } from '../getIsEpiEnrolled';

/** Returns `[data, refresh]` for the number of requests of money that wait for the customer. */
export const useWeroPendingMoneyRequest = () =>
  useFocusDataStore(
    useStores().weroPendingMoneyRequestServiceDataStore,
    ({ donnees }) => donnees,
    undefined,
    getIsEpiEnrolled(),
  );

/** Returns that number for analytics events, or undefined while it is unknown. */
export const usePendingCount = (): number | undefined => {
  const [pending] = useWeroPendingMoneyRequest();
  return RemoteData.getValue(pending)?.nbrOperation ?? undefined;
};
