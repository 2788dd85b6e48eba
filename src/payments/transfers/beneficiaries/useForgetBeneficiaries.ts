import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { useStores } from '@/shared/store/access';

/** Gives what to call once a beneficiary has changed. */
export const useForgetBeneficiaries = (): (() => void) => {
  const stores = useStores();
  const onceClosed = useOnceClosed();
  return () => {
    stores.tiersStore.resetBeneficiaryList();
    stores.vupriStore.forgetAccounts();
    onceClosed(() => {
      stores.detailsBeneficiaryVupriDataStore.clear();
      stores.detailsEditBeneficiaryVupriDataStore.clear();
    });
  };
};
