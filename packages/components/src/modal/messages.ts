import { isConsumedError, RemoteData } from '@zq/core';
import type { ReactNode } from 'react';
import { Modal } from './Modal';
import type { ModalContentProps, ModalSettings } from './settings';

type Message = { message: ReactNode; onTrackEventShowModal?: () => void };

export const showErrorModal = ({
  message,
  onPress,
  onDismiss,
  onTrackEventShowModal,
}: Message & Pick<ModalSettings, 'onDismiss'> & { onPress?: () => void }): void =>
  Modal.show({
    uniqueID: 'GenericErrorModal',
    modalProps: { isVisible: true },
    modalKind: 'error',
    modalChildren: message,
    contentProps: { primaryButton: { text: 'Fermer', onPress }, isCloseIconHidden: true },
    onShowModal: onTrackEventShowModal,
    onUserClose: onPress,
    onDismiss,
  });

/** Without a button, only a press beside the message or the device's back button closes it. */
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

/** Leaving the question unanswered counts as the secondary button. */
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

type ShownError = Error & { userFriendlyMessage?: string };

/** Shows whatever error it is given, also one that the customer has already seen. */
export const handleError = <E extends ShownError>(
  error: E | null | undefined,
  onPress?: () => void,
  onTrackError?: (error: E) => void,
): void => {
  if (error) {
    showErrorModal({
      message: error.userFriendlyMessage,
      onPress,
      onTrackEventShowModal: onTrackError && (() => onTrackError(error)),
    });
  }
};

/** The effect with which a store observes each value that it loads. */
export const handleRemoteFailure = <A>(data: RemoteData<A>): void => {
  if (RemoteData.isFailure(data) && !isConsumedError(data.error)) {
    handleError(data.error);
  }
};
