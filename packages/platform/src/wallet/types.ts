/** A bank card on its way into the wallet of an iPhone or of its watch. */
export type ApplePassInfo = {
  deviceAccountIdentifier: string;
  deviceName: string;
  passSerialNumber: string;
  relevantDate?: string | number | null;
};

/** How the wallet is asked for a card. */
export type WalletCard = {
  idCarteWallet: string | null;
  numeroCarteLastDigits: string;
  libelle: string;
  embossage: string;
  aliasCarte: string;
};
