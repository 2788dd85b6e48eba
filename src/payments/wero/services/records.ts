import type { TransferAmount } from '@/payments/common/amounts';
import type { ActionQrCode } from '../WeroStore';

/** Account that can receive the money of a request. */
export type RequestAccount = {
  libelle: string | null;
  idCompte: string;
  solde: number | null;
  currency: string | null;
  /** Null if no QR code can request money for the account. */
  idEpiMoyenPaiement: string | null;
  idPrestation: string | null;
};

/** Account from which money can be sent. */
export type DebitAccount = {
  idTechniqueEmetteurWero: string;
  identifiantPrestation: string | null;
  libelleCompte: string | null;
  solde?: TransferAmount | null;
};

/** Payee or payer: from the phone's contacts, from Wero or from a scanned QR code. */
export type WeroPerson = {
  /** Empty if the name is unknown. */
  displayName: string;
  /** Phone number, e-mail address or Wero tag. Missing if the person comes from a scanned QR code. */
  proxyValue?: string;
  idTechniqueProxy?: string | null;
  /** True if the customer found the person by a search in Wero. */
  isContactFromWero?: boolean;
  /** True if the customer must not see the phone number or the address. */
  contactNimbra?: boolean | null;
  /** Identifier of the scanned QR code. Null or missing if the person was found in another way. */
  shareId?: string | null;
  /** Picture from the phone's contacts. */
  thumbnail?: string;
};

/** `motif` is the text, `reaction` holds the emojis. */
export type WeroMessage = { motif: string; reaction: string };

/** Answer of Wero about a phone number, an e-mail address or a tag. */
export type ProxyRecord = {
  idTechniqueProxy: string;
  displayName: string;
  proxyValue: string;
  atteignableWero: boolean;
  canBePayer: boolean;
  contactNimbra?: boolean | null;
  message?: string | null;
};

/** Content of a QR code. The amount is in hundredths: "1250" is 12,50 €. */
export type DecodedCode = {
  action: ActionQrCode;
  displayName: string | null;
  shareId: string;
  amount?: string | null;
  currency?: string | null;
};

/** Answer of the bank to the text of a scanned QR code. */
export type ScannedCode = { shareUrlDecode: DecodedCode };

export type CustomerCode = {
  displayName: string | null;
  dataUri: string;
  libelle: string | null;
  solde: number | null;
  idPrestation: string | null;
};
