import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { useStores } from '@/shared/store/access';

/** Gives what forgets all that a payment into a plan changes; a payment that is on screen stays until it is left. */
export const useForgetPelPayments = (): (() => void) => {
  const stores = useStores();
  const onceClosed = useOnceClosed();
  return () => {
    stores.pelHistoriqueDataStore.clear();
    onceClosed(() => stores.pelDetailVirementDataStore.clear());
    stores.resetCBO();
    stores.resetAfterTransfer();
  };
};
