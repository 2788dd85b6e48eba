import { useIsFocused } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** A search ends when the customer leaves its list, but not for the detail of an operation, nor to sign in again. */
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

  // From an operation's detail, customers can also go home.
  useEffect(() => () => operationsStore.endSearch(), [operationsStore]);
};

/** A sign-in lies over everything: beneath it the customer is still at the list. */
const isSectionCovered = (): boolean => {
  const { navigationRef } = ReactNavigationHelper;
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return !!state && state.routes[state.index].name !== Routes.MainAppSection;
};
