import { InfoModalContent, Modal } from '@zq/components';
import { userFriendlyMessageOf } from '@zq/core';

/** Shows why a payment was not made or not cancelled. An error without a sentence was already shown. */
export const showPelError = (
  uniqueID: 'PelTransfer_OnError' | 'PelTransferCancelError',
  error: Error,
  onClose?: () => void,
): void => {
  const message = userFriendlyMessageOf(error);
  if (message) {
    Modal.show({
      uniqueID,
      modalProps: { isVisible: true },
      modalKind: 'error',
      modalChildren: <InfoModalContent title="Erreur" message={message} />,
      contentProps: { primaryButton: { text: "J'ai compris", onPress: onClose }, isCloseIconHidden: true },
      onUserClose: onClose,
    });
  }
};
