/*
 * Shows a modal that asks for consent and sends the customer's answer to analytics. The function
 * returns nothing, so the caller learns of a confirmation only through `onConfirm`, and it isn't
 * told about a cancellation.
 */
import { Modal } from '@zq/components';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';

/** Asks the customer to confirm a deletion, which can't be undone. */
export const askForDeletion = (onConfirm: () => void): void => {
  const answer = (action: 'annuler' | 'supprimer') => trackClickHere('ActionModalDeleteBenef', { action });
  // Serves the secondary button and `onUserClose` alike, so closing the modal counts as "annuler"
  // too.
  const cancel = () => answer('annuler');
  Modal.show({
    uniqueID: 'PRI_DeletionConfirmationModal',
    modalProps: { isVisible: true },
    modalKind: 'info',
    modalChildren: 'La suppression du bénéficiaire est irreversible',
    contentProps: {
      isCloseIconHidden: true,
      primaryButton: {
        text: 'Supprimer',
        onPress: () => {
          answer('supprimer');
          onConfirm();
        },
      },
      secondaryButton: { text: 'Annuler', kind: 'dark-outline', onPress: cancel },
    },
    onShowModal: () => void AnalyticsService.trackScreen(Screens.DeletionBeneficiaryModal),
    onUserClose: cancel,
  });
};
