import { InfoModalContent, Modal } from '@zq/components';

export type ShownError = Partial<Error> & { userFriendlyMessage?: string };

/** Shows why a payment was not made or not cancelled. An error without a sentence was already shown. */
export const showPelError = (
  uniqueID: 'PelTransfer_OnError' | 'PelTransferCancelError',
  error: ShownError,
  onClose?: () => void,
): void => {
  const { userFriendlyMessage } = error;
  if (userFriendlyMessage) {
    Modal.show({
      uniqueID,
      modalProps: { isVisible: true },
      modalKind: 'error',
      modalChildren: <InfoModalContent title="Erreur" message={userFriendlyMessage} />,
      contentProps: { primaryButton: { text: "J'ai compris", onPress: onClose }, isCloseIconHidden: true },
      onUserClose: onClose,
    });
  }
};
