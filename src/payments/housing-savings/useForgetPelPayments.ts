import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { useStores } from '@/shared/store/access';

/**
 * Gives what forgets all that an order about a plan changes. What its own screen shows stays until that is left: read anew
 * at once, it could fail over the news of what was done.
 */
export const useForgetPelPayments = () => {
  const stores = useStores();
  const onceClosed = useOnceClosed();
  const forgetDetails = () => stores.pelDetailVirementDataStore.clear();
  const forgetBalances = () => {
    stores.resetCBO();
    stores.resetAfterTransfer();
  };
  return {
    afterPayment: () => {
      stores.pelHistoriqueDataStore.clear();
      onceClosed(() => {
        forgetDetails();
        forgetBalances();
      });
    },
    /** The detail shows no balance, and can stay open for long. */
    afterCancellation: () => {
      stores.pelHistoriqueDataStore.clear();
      onceClosed(forgetDetails);
      forgetBalances();
    },
  };
};
