import { toDecimal } from '@zq/components';

/** Amount from the bank's older back end: a whole number, and how many of its digits are decimals. */
export type Montant = { valeur?: number | null; posDecimale?: number | null; devise?: string | null };

type Told<Named> = Named & { valeur: number; posDecimale: number };

/** Returns undefined for an amount without a value, because a missing value is not 0. */
export const toldMontant = <Named extends Montant>(montant?: Named | null): Told<Named> | undefined =>
  montant?.valeur == null || montant.posDecimale == null ? undefined : (montant as Told<Named>);

export const amountOf = (montant?: Montant | null): number | null => {
  const told = toldMontant(montant);
  return told ? toDecimal(told.valeur, told.posDecimale) : null;
};
