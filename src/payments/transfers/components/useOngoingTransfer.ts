import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { resetNavigation, type StackNavigation } from '@/payments/common/navigation';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/**
 * Leads back to the hub if the transfer of this step is over, because a browser can return to such a step. If
 * `isStepMissing` is true, leads to the first step that has no answer yet.
 */
export const useOngoingTransfer = (isStepMissing = false): void => {
  const navigation = useNavigation<Navigation & StackNavigation>();
  const { vupriStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      if (!vupriStore.compteEmetteur) {
        resetNavigation(navigation);
      } else if (isStepMissing) {
        vupriStore.openNextStep(navigation.popTo);
      }
    }, [isStepMissing, navigation, vupriStore]),
  );
};
