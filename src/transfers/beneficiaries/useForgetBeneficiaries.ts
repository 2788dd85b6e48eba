import { useEffect, useRef } from 'react';
import { useStores } from '@/store/access';

/**
 * Gives what to call once a beneficiary has changed. The details wait until this screen closes: emptied beneath it, they
 * would load at once, and what the customer has typed would be gone.
 */
export const useForgetBeneficiaries = () => {
  const stores = useStores();
  const state = useRef({ isOpen: true, isChanged: false });

  const forgetDetails = () => {
    stores.detailsBeneficiaryVupriDataStore.clear();
    stores.detailsEditBeneficiaryVupriDataStore.clear();
  };

  useEffect(() => {
    const { current } = state;
    current.isOpen = true;
    return () => {
      current.isOpen = false;
      if (current.isChanged) {
        stores.detailsBeneficiaryVupriDataStore.clear();
        stores.detailsEditBeneficiaryVupriDataStore.clear();
      }
    };
  }, [stores]);

  return () => {
    stores.tiersStore.resetBeneficiaryList();
    stores.vupriStore.reset();
    if (state.current.isOpen) {
      state.current.isChanged = true;
    } else {
      forgetDetails();
    }
  };
};
