import type { TransferAmount } from '@/payments/common/amounts';
import type { ActionQrCode } from '../WeroStore';

/** An account on which money can be asked for. */
export type RequestAccount = {
  libelle: string | null;
  idCompte: string;
  solde: number | null;
  currency: string | null;
  /** Without it, no code can ask for money on the account. */
  idEpiMoyenPaiement: string | null;
  idPrestation: string | null;
};

/** An account from which money can be sent. */
export type DebitAccount = {
  idTechniqueEmetteurWero: string;
  identifiantPrestation: string | null;
  libelleCompte: string | null;
  solde?: TransferAmount | null;
};

/** A person, as the tunnels know them: from the phone's contacts, from Wero, or from a scanned code. */
export type WeroPerson = {
  /** Empty when nobody has told it. */
  displayName: string;
  /** Phone number, e-mail address or Wero tag; somebody who was scanned has none. */
  proxyValue?: string;
  idTechniqueProxy?: string | null;
  /** Found in Wero by what the customer typed. */
  isContactFromWero?: boolean;
  /** By what they are reached is not shown. */
  contactNimbra?: boolean | null;
  /** Identifier of the code by which they were scanned. The bank writes null for somebody who was looked up. */
  shareId?: string | null;
  /** Picture on the phone. */
  thumbnail?: string;
};

/** `motif` is the text, `reaction` some emoji. */
export type WeroMessage = { motif: string; reaction: string };

/** What Wero knows of a phone number, an address or a tag. */
export type ProxyRecord = {
  idTechniqueProxy: string;
  displayName: string;
  proxyValue: string;
  atteignableWero: boolean;
  canBePayer: boolean;
  contactNimbra?: boolean | null;
  message?: string | null;
};

/** What a code says; the amount counts hundredths. */
export type DecodedCode = {
  action: ActionQrCode;
  displayName: string | null;
  shareId: string;
  amount?: string | null;
  currency?: string | null;
};

/** The bank's answer to a text that was read. */
export type ScannedCode = { shareUrlDecode: DecodedCode };

export type CustomerCode = {
  displayName: string | null;
  dataUri: string;
  libelle: string | null;
  solde: number | null;
  idPrestation: string | null;
};
