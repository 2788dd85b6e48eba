import { useRunWhenClosed } from '@/payments/common/useRunWhenClosed';
import { useStores } from '@/shared/store/access';

/**
 * Returns the functions that clear the data an order on a plan changes. What the open screen shows is cleared
 * only when it closes. Otherwise it would load again at once, and a failure could hide the outcome of the
 * order.
 */
export const useForgetPelPayments = () => {
  const stores = useStores();
  const runWhenClosed = useRunWhenClosed();
  const forgetDetails = () => stores.pelDetailVirementDataStore.clear();
  const forgetBalances = () => {
    stores.resetCBO();
    stores.resetAfterTransfer();
  };
  return {
    afterPayment: () => {
      stores.pelHistoriqueDataStore.clear();
      runWhenClosed(() => {
        forgetDetails();
        forgetBalances();
      });
    },
    /** Clears the balances at once, because the open detail shows none and can stay open for long. */
    afterCancellation: () => {
      stores.pelHistoriqueDataStore.clear();
      runWhenClosed(forgetDetails);
      forgetBalances();
    },
  };
};
