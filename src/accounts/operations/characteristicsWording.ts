import { formatAmountWithoutPositiveSymbol, getCurrencySymbol } from '@zq/components';
import { formatDateFr, type DateValue } from '@zq/core';

/** The upper bound by which the bank marks a tranche without one. */
const OPEN_ENDED = 9999999999999.99;

export type VersementProgramme = {
  versement: boolean;
  periodicite?: string | null;
  montant?: number | null;
  /** Days of the month. */
  joursVersement?: number[] | null;
};

export type TrancheDeTaux = {
  montantInferieureTranche: number;
  montantSuperieurTranche: number;
  tauxTranche: number;
  phraseMontant?: string;
  phraseTaux?: string;
};

export type Decouvert = { authorise: boolean; decouvert?: number | null };

/** "2,5 %" */
export const formatTauxPercent = (taux: number): string => `${String(taux).replace('.', ',')} %`;

export const formatVersementProgramme = (
  { versement, periodicite, montant, joursVersement }: VersementProgramme,
  symbol: string,
) =>
  versement
    ? {
        hasVersement: true,
        periode: periodeOf(periodicite ?? '', joursVersement?.[0]),
        montant: montant == null ? '' : withSymbol(montant, symbol),
      }
    : { hasVersement: false };

const periodeOf = (periodicite: string, day?: number): string => {
  switch (periodicite) {
    case 'bimensuel':
      return 'Versement tous les 15 et 30 du mois';
    case 'mensuel':
      return day ? `Versement mensuel tous les ${day} de chaque mois` : 'Versement mensuel';
    default:
      return `Versement ${periodicite}`.trim();
  }
};

/** Completes the tranches that it is given. */
export const formatteTauxVariable = (tranches: TrancheDeTaux[], symbol: string): TrancheDeTaux[] => {
  for (const tranche of tranches) {
    const from = withSymbol(tranche.montantInferieureTranche, symbol);
    tranche.phraseMontant =
      tranche.montantSuperieurTranche === OPEN_ENDED
        ? `Au delà de ${from}`
        : `De ${from} à ${withSymbol(tranche.montantSuperieurTranche, symbol)}`;
    tranche.phraseTaux = formatTauxPercent(tranche.tauxTranche);
  }
  return tranches;
};

export const formatEtat = (etat: string, dateSuspension?: DateValue | null): string =>
  etat === 'SUSPENDU' && dateSuspension != null
    ? `Suspendu depuis le ${formatDateFr(dateSuspension)}`
    : capitalize(etat);

export const formatDecouvert = (
  decouvert: Decouvert | null | undefined,
  memeDevise: boolean,
  devise: string,
): string =>
  decouvert?.authorise && decouvert.decouvert != null
    ? withSymbol(decouvert.decouvert, memeDevise ? getCurrencySymbol(devise) : devise)
    : 'Montant indisponible';

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const withSymbol = (montant: number, symbol: string): string =>
  `${formatAmountWithoutPositiveSymbol(montant)} ${symbol}`;
