import { Modal } from '@zq/components';
import { callPhoneNumber } from '@zq/core';

/** Calls the number. Whoever holds a tablet that can't reads it, to call from elsewhere. */
export const callOrTell = async (phoneNumber: string): Promise<void> => {
  if (!(await callPhoneNumber(phoneNumber))) {
    Modal.show({
      uniqueID: 'PRI_NumberToCall',
      modalKind: 'info',
      modalProps: { isVisible: true },
      modalChildren: `Cet appareil ne permet pas de téléphoner.\nDepuis un téléphone, appelez le ${phoneNumber}.`,
      contentProps: { primaryButton: { text: 'Fermer' } },
    });
  }
};
