import type { ModalSettings } from '@zq/components';
import { SERVICE_UNAVAILABLE, userFriendlyMessageOf } from '@zq/core';

/**
 * Returns a function that makes the message for an error: the bank has refused a code, or has not sent one.
 * `onModalHide` runs when the message has closed.
 */
export const getModalParams =
  (onModalHide?: () => void) =>
  (error: Error): ModalSettings => ({
    uniqueID: 'CSA_getModalParams',
    modalKind: 'error',
    modalProps: { isVisible: true, onModalHide },
    modalChildren: userFriendlyMessageOf(error) || SERVICE_UNAVAILABLE,
    contentProps: { primaryButton: { text: 'Fermer' } },
  });
