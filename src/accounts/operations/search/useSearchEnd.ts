import { useIsFocused } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/**
 * Ends the search when the customer leaves the list. It continues while they look at an operation or sign in
 * again.
 */
export const useSearchEnd = (): void => {
  const { operationsStore } = useStores();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) {
      operationsStore.setHasBeenOnDetailOpe(false);
    } else if (!operationsStore.hasBeenOnDetailOpe && !isSectionCovered()) {
      operationsStore.endSearch();
    }
  }, [operationsStore, isFocused]);

  // Ends the search when the list closes, for example if the customer goes home from an operation.
  useEffect(() => () => operationsStore.endSearch(), [operationsStore]);
};

/** True while another screen, such as a sign-in, covers all tabs. The customer hasn't left the list then. */
const isSectionCovered = (): boolean => {
  const inFront = ReactNavigationHelper.getRootRoutes().at(-1);
  return !!inFront && inFront.name !== Routes.MainAppSection;
};
