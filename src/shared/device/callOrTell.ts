import { Modal } from '@zq/components';
import { callPhoneNumber } from '@zq/core';

/**
 * Calls the number. If the device can't call, a message shows the number, so that the customer can use a
 * phone.
 */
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
