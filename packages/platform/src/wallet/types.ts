/** Bank card that is being added to the wallet of an iPhone or its watch. */
export type ApplePassInfo = {
  deviceAccountIdentifier: string;
  deviceName: string;
  passSerialNumber: string;
  relevantDate?: string | number | null;
};

/** Description of a card for the wallet. */
export type WalletCard = {
  idCarteWallet: string | null;
  numeroCarteLastDigits: string;
  libelle: string;
  embossage: string;
  aliasCarte: string;
};
