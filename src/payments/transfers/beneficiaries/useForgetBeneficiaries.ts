import { useEffect, useRef } from 'react';
import { useStores } from '@/shared/store/access';

/**
 * Gives what to call once a beneficiary has changed. The details wait until this screen closes: emptied beneath it, they
 * would load at once, and what the customer has typed would be gone.
 */
export const useForgetBeneficiaries = () => {
  const stores = useStores();
  const screen = useRef({ isOpen: false, hasChanged: false });

  const forgetDetails = () => {
    if (screen.current.hasChanged && !screen.current.isOpen) {
      stores.detailsBeneficiaryVupriDataStore.clear();
      stores.detailsEditBeneficiaryVupriDataStore.clear();
    }
  };

  useEffect(() => {
    const { current } = screen;
    current.isOpen = true;
    return () => {
      current.isOpen = false;
      forgetDetails();
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the stores live as long as the program
  }, []);

  return () => {
    stores.tiersStore.resetBeneficiaryList();
    stores.vupriStore.reset();
    screen.current.hasChanged = true;
    forgetDetails();
  };
};
