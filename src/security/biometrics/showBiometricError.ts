/*
 * Opens an error message from any code, without a hook, and leaves "Fermer" as its visible way out
 * because the close icon is hidden.
 */
import { Modal } from '@zq/components';

export const showBiometricError = (uniqueID: string, message: string): void =>
  Modal.show({
    uniqueID,
    modalKind: 'error',
    modalProps: { isVisible: true },
    modalChildren: message,
    contentProps: { primaryButton: { text: 'Fermer' }, isCloseIconHidden: true },
  });
