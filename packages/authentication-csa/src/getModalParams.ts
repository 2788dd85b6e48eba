import type { ModalSettings } from '@zq/components';

/** Makes the modal that tells why the bank refused a code, or would not send one. */
export const getModalParams =
  (onModalHide?: () => void) =>
  (error: Error & { userFriendlyMessage?: string }): ModalSettings => ({
    uniqueID: 'CSA_getModalParams',
    modalKind: 'error',
    modalProps: { isVisible: true, onModalHide },
    modalChildren:
      error.userFriendlyMessage || 'Service momentanément indisponible. Merci de réessayer ultérieurement.',
    contentProps: { primaryButton: { text: 'Fermer' } },
  });
