import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';
import { resetNavigation, type StackNavigation } from '../rules/navigation';

/**
 * For the steps after the choice of the accounts: a browser can return to them when their transfer is over, and then
 * they have nothing to go on with.
 */
export const useOngoingTransfer = (): void => {
  const navigation = useNavigation<StackNavigation>();
  const { vupriStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      if (!vupriStore.compteEmetteur) {
        resetNavigation(navigation);
      }
    }, [navigation, vupriStore]),
  );
};
