import { action, actionBound, makeObservable, observable } from 'mobx';

/** Ways into Wero, as analytics names them. */
export const UseCaseEntryType = {
  EMMETTEUR_ENVOI: 'choix-emetteur-envoi',
  DESTINATAIRE_DEMANDE: 'choix-destinataire-demande',
  SCAN_QR_CODE_IN_APP: 'scan-qr-code',
  SCAN_QR_CODE_OUT_APP: 'resultat-scan-qr-code',
} as const;
export type UseCaseEntryType = (typeof UseCaseEntryType)[keyof typeof UseCaseEntryType];

/** Purpose of a scanned QR code: SEND_MONEY asks for money, SHARE_CONTACT only names its owner. */
export type ActionQrCode = 'SEND_MONEY' | 'SHARE_CONTACT';

/** How the customer came to Wero. Analytics events contain it. */
export class WeroStore {
  useCaseEntryTracking: UseCaseEntryType | null = null;
  actionQrCode: ActionQrCode | null = null;

  constructor() {
    makeObservable(this, {
      useCaseEntryTracking: observable,
      actionQrCode: observable,
      setUseCaseEntryTracking: actionBound,
      setActionQrCode: actionBound,
      clear: action,
    });
  }

  setUseCaseEntryTracking(entry: UseCaseEntryType | null): void {
    this.useCaseEntryTracking = entry;
    if (entry === UseCaseEntryType.EMMETTEUR_ENVOI || entry === UseCaseEntryType.DESTINATAIRE_DEMANDE) {
      this.actionQrCode = null;
    }
  }

  setActionQrCode(asked: ActionQrCode | null): void {
    this.actionQrCode = asked;
  }

  clear(): void {
    this.useCaseEntryTracking = null;
    this.actionQrCode = null;
  }
}
