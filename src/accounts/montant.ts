import { toDecimal } from '@zq/components';

/** An amount as the bank's older back end writes it: a whole number, and where its decimals begin. */
export type Montant = { valeur?: number | null; posDecimale?: number | null; devise?: string | null };

type Told<Named> = Named & { valeur: number; posDecimale: number };

/** Nothing where the bank names an amount without telling it: that is not 0. */
export const toldMontant = <Named extends Montant>(montant?: Named | null): Told<Named> | undefined =>
  montant?.valeur == null || montant.posDecimale == null ? undefined : (montant as Told<Named>);

export const amountOf = (montant?: Montant | null): number | null => {
  const told = toldMontant(montant);
  return told ? toDecimal(told.valeur, told.posDecimale) : null;
};
