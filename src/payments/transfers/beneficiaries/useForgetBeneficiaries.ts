import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { useStores } from '@/shared/store/access';

/** What to empty once a beneficiary has changed: where they can be chosen, and where they alone are shown. */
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

/** Gives what to call once a beneficiary is gone. Their detail stays until it is left. */
export const useForgetBeneficiaries = (encryptedId: string): (() => void) => {
  const { forgetLists, forgetDetails } = useBeneficiaryResets(encryptedId);
  const onceClosed = useOnceClosed();
  return () => {
    forgetLists();
    onceClosed(forgetDetails);
  };
};
