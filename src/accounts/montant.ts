/** An amount as the bank's older back end writes it: a whole number, and where its decimals begin. */
export type Montant = { valeur: number; posDecimale: number; devise?: string };
