import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useReplaceScreen } from '@/payments/common/useReplaceScreen';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/**
 * Returns a function that replaces this step with the page for the customer's Wero accounts. It also clears
 * the lists of accounts, because the customer may add one there.
 */
export const useSettingsDetour = (): (() => void) => {
  const rootStore = useStores();
  const replace = useReplaceScreen();
  const isLeaving = useRef(false);

  useFocusEffect(
    useCallback(
      () => () => {
        if (isLeaving.current) {
          isLeaving.current = false;
          rootStore.resetAfterSettingsWero();
        }
      },
      [rootStore],
    ),
  );

  return useCallback(() => {
    isLeaving.current = true;
    replace(Routes.WeroSettings);
  }, [replace]);
};
