import { Base64, getDeviceUniqueId } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import type { DebitAccount, WeroMessage, WeroPerson } from '../services/records';

export type Payment = {
  transmitter: DebitAccount;
  beneficiary: WeroPerson;
  amount: string;
  weroMessage: WeroMessage | null;
};

/**
 * Returns the fields for the check of a payment. A missing identifier is undefined, which leaves its field
 * out. Null would be sent as an empty field.
 */
export const toPaymentCheck = ({ transmitter, beneficiary, amount }: Payment) =>
  ({
    b64e200_idCompteEmetteur: transmitter.idTechniqueEmetteurWero,
    b64e200_idProxy: beneficiary.idTechniqueProxy || undefined,
    an200_proxy: beneficiary.proxyValue,
    an200_montant: amount.replaceAll(/\s/g, ''),
    cl200_devise: 'EUR',
    an200_payeeShareId: beneficiary.shareId || undefined,
    b64e200_displayName: beneficiary.displayName ? Base64.encode(beneficiary.displayName) : undefined,
  }) as const;

/** Returns the fields that both the check and the order of a payment need. */
export const readCommonFields = async ({ weroMessage }: Payment) => ({
  an200_deviceID: await getDeviceUniqueId(),
  an200_deviceModel: ZQDeviceInfo.DEVICE_MODEL,
  an200_appID: ZQDeviceInfo.APP_ID,
  cl500_titleMotif: weroMessage?.reaction,
  cl500_messageMotif: weroMessage?.motif,
});
