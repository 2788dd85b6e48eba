import { useRunWhenClosed } from '@/payments/common/useRunWhenClosed';
import { useStores } from '@/shared/store/access';

/**
 * Returns two functions for a beneficiary who has changed. `forgetLists` clears the lists in which they can
 * appear, and `forgetDetails` clears their own pages.
 */
export const useBeneficiaryResets = (encryptedId: string) => {
  const stores = useStores();
  return {
    forgetLists: () => {
      stores.tiersStore.resetBeneficiaryList();
      stores.vupriStore.forgetAccounts();
    },
    forgetDetails: () => {
      stores.detailsBeneficiaryVupriDataStore.clear();
      stores.detailsEditBeneficiaryVupriDataStore.clearData({ an200_idAccount: encryptedId });
    },
  };
};

/**
 * Returns a function that clears what is loaded of a deleted beneficiary. The open details stay until the
 * customer leaves them.
 */
export const useForgetBeneficiaries = (encryptedId: string): (() => void) => {
  const { forgetLists, forgetDetails } = useBeneficiaryResets(encryptedId);
  const runWhenClosed = useRunWhenClosed();
  return () => {
    forgetLists();
    runWhenClosed(forgetDetails);
  };
};
