import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { useStores } from '@/shared/store/access';

/** Gives what to call once a beneficiary has changed. Another one may be in the middle of a change by then. */
export const useForgetBeneficiaries = (encryptedId: string): (() => void) => {
  const stores = useStores();
  const onceClosed = useOnceClosed();
  return () => {
    stores.tiersStore.resetBeneficiaryList();
    stores.vupriStore.forgetAccounts();
    onceClosed(() => {
      stores.detailsBeneficiaryVupriDataStore.clear();
      stores.detailsEditBeneficiaryVupriDataStore.clearData({ an200_idAccount: encryptedId });
    });
  };
};
