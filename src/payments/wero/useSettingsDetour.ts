import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useReplaceScreen } from '@/payments/common/useReplaceScreen';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/**
 * Leads to the page on which accounts are set up for Wero, in the place of a step that can't go on without. The lists
 * are asked for anew afterwards, since there may be more accounts then.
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
