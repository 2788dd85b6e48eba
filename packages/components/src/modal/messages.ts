import { isConsumedError, RemoteData, userFriendlyMessageOf } from '@zq/core';
import type { ReactNode } from 'react';
import { Modal } from './Modal';
import type { ModalContentProps, ModalSettings } from './settings';

type Message = { message: ReactNode; onTrackEventShowModal?: () => void };

export const showErrorModal = ({
  uniqueID = 'GenericErrorModal',
  message,
  onPress,
  onDismiss,
  onTrackEventShowModal,
}: Message & Partial<Pick<ModalSettings, 'uniqueID' | 'onDismiss'>> & { onPress?: () => void }): void =>
  Modal.show({
    uniqueID,
    modalProps: { isVisible: true },
    modalKind: 'error',
    modalChildren: message,
    contentProps: { primaryButton: { text: 'Fermer', onPress }, isCloseIconHidden: true },
    onShowModal: onTrackEventShowModal,
    onUserClose: onPress,
    onDismiss,
  });

/** Shows a message. Without a button, it closes only on a press outside it or on the device's back button. */
export const showInfoModal = ({
  message,
  primaryButton,
  onTrackEventShowModal,
}: Message & Pick<ModalContentProps, 'primaryButton'>): void =>
  Modal.show({
    uniqueID: 'GenericInfoModal',
    modalProps: { isVisible: true },
    modalKind: 'info',
    modalChildren: message,
    contentProps: { primaryButton, isCloseIconHidden: true },
    onShowModal: onTrackEventShowModal,
  });

/** Shows a question with two answers. Closing it without an answer counts as the secondary button. */
export const showDialogModal = ({
  message,
  primaryButton,
  secondaryButton,
  onTrackEventShowModal,
}: Message & Pick<ModalContentProps, 'primaryButton' | 'secondaryButton'>): void =>
  Modal.show({
    uniqueID: 'GenericDialogModal',
    modalProps: { isVisible: true },
    modalKind: 'info',
    modalChildren: message,
    contentProps: { primaryButton, secondaryButton, isCloseIconHidden: true },
    onShowModal: onTrackEventShowModal,
    onUserClose: secondaryButton?.onPress,
  });

/** Shows any error, even one that the customer has already seen. */
export const handleError = <E extends Error>(
  error: E | null | undefined,
  onPress?: () => void,
  onTrackError?: (error: E) => void,
): void => {
  if (error) {
    showErrorModal({
      message: userFriendlyMessageOf(error),
      onPress,
      onTrackEventShowModal: onTrackError && (() => onTrackError(error)),
    });
  }
};

/**
 * Shows the error of a failed load, unless the customer has already seen it. Stores call it for each value
 * they load.
 */
export const handleRemoteFailure = <A>(data: RemoteData<A>): void => {
  if (RemoteData.isFailure(data) && !isConsumedError(data.error)) {
    handleError(data.error);
  }
};
