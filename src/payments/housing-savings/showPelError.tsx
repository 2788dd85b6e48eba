import { InfoModalContent, Modal } from '@zq/components';

export type ShownError = Partial<Error> & { userFriendlyMessage?: string };

/** Says why a payment was not made or not cancelled, unless the customer knows already. */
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
