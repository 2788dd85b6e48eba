import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { resetNavigation, type StackNavigation } from '@/payments/common/navigation';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/**
 * For the steps after the choice of the accounts: a browser can return to them when their transfer is over, and then
 * they have nothing to go on with. A recap to which something is missing by now gives way to that step.
 */
export const useOngoingTransfer = (isStepMissing = false): void => {
  const navigation = useNavigation<Navigation & StackNavigation>();
  const { vupriStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      if (!vupriStore.compteEmetteur) {
        resetNavigation(navigation);
      } else if (isStepMissing) {
        navigation.popTo(vupriStore.nextTransferScreen);
      }
    }, [isStepMissing, navigation, vupriStore]),
  );
};
