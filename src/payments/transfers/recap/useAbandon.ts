/*
 * Asks for confirmation before a transfer is given up. The function that the hook returns only
 * opens a modal. Its "Confirmer" button runs `abandon`, which tracks the click, shows a toast and
 * resets the navigation, in that order.
 */
import { useNavigation } from '@react-navigation/native';
import { ToastMessage, useModalContext } from '@zq/components';
import { resetNavigation, type StackNavigation } from '@/payments/common/navigation';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import { recapValues } from './recapValues';

/** Returns a function that asks whether the customer really wants to give up the transfer. */
export const useAbandon = () => {
  const navigation = useNavigation<StackNavigation>();
  const { vupriStore } = useStores();
  const { setModalSettings } = useModalContext();

  // Calls `recapValues` on the press, not when the modal opens, so analytics get the values of
  // that moment.
  const abandon = () => {
    trackClickHere('VupriActionOnRecap', { action: 'annuler', ...recapValues(vupriStore) });
    ToastMessage.show({
      type: 'success',
      text1: "Nous vous confirmons l'abandon de l'ordre de virement",
      position: 'top',
    });
    resetNavigation(navigation);
  };

  // "Annuler" has no handler of its own here, so `abandon` runs only from "Confirmer".
  return () =>
    setModalSettings({
      uniqueID: 'PRI_AbortConfirmationTransferModal',
      modalProps: { isVisible: true },
      modalKind: 'info',
      modalChildren: 'Voulez-vous vraiment abandonner ?',
      contentProps: {
        primaryButton: { text: 'Confirmer', onPress: abandon },
        secondaryButton: { text: 'Annuler' },
      },
    });
};
