/*
 * Turns raw figures and codes about an account into French texts for display. Each exported
 * function takes plain data and returns words, and the ones that show money all end in
 * `withSymbol`, so amounts look the same everywhere. Missing values never throw: they give an
 * empty text, a shorter sentence or a fixed phrase. Nothing is shared between calls, but
 * `formatteTauxVariable` writes its texts into the objects it receives.
 */
import { formatAmountWithoutPositiveSymbol, getCurrencySymbol } from '@zq/components';
import { formatDateFr, type DateValue } from '@zq/core';

/** Upper limit that the bank sends for a range without one. */
const OPEN_ENDED = 9999999999999.99;

export type VersementProgramme = {
  versement: boolean;
  periodicite?: string | null;
  montant?: number | null;
  /** Days of the month. */
  joursVersement?: number[] | null;
};

export type TrancheDeTaux = {
  montantInferieureTranche?: number | null;
  montantSuperieurTranche?: number | null;
  tauxTranche?: number | null;
};

/**
 * Both texts are optional so that ranges can be passed in just as they came, before they have any.
 */
type WordedTranche = TrancheDeTaux & { phraseMontant?: string; phraseTaux?: string };

export type Decouvert = { authorise: boolean; decouvert?: number | null };

/** Formats a rate, such as "2,5 %". */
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

/**
 * Words the rhythm of a payment. The day counts for `mensuel` alone, and an unknown rhythm is
 * shown as received.
 */
const periodeOf = (periodicite: string, day?: number): string => {
  switch (periodicite) {
    case 'bimensuel':
      return 'Versement tous les 15 et 30 du mois';
    case 'mensuel':
      // A day of 0 is treated like a missing one and gives the short sentence.
      return day ? `Versement mensuel tous les ${day} de chaque mois` : 'Versement mensuel';
    default:
      // An empty rhythm would leave a space at the end, which `trim` removes.
      return `Versement ${periodicite}`.trim();
  }
};

/** Adds texts to the given ranges and returns them. */
export const formatteTauxVariable = (tranches: WordedTranche[], symbol: string): WordedTranche[] => {
  for (const tranche of tranches) {
    // Changes the caller's object. A second call is harmless, since both texts are computed again
    // from the numbers, which stay untouched.
    tranche.phraseMontant = wordBounds(tranche, symbol);
    tranche.phraseTaux = tranche.tauxTranche == null ? '' : formatTauxPercent(tranche.tauxTranche);
  }
  return tranches;
};

const wordBounds = (
  { montantInferieureTranche: from, montantSuperieurTranche: to }: TrancheDeTaux,
  symbol: string,
): string => {
  // Compares with null because 0 is a valid lower limit: 0 to 10000 must still give a text.
  if (from == null || to == null) {
    return '';
  }
  // The marker is matched by exact equality, so only this very number opens the range upwards.
  return to === OPEN_ENDED
    ? `Au delà de ${withSymbol(from, symbol)}`
    : `De ${withSymbol(from, symbol)} à ${withSymbol(to, symbol)}`;
};

/**
 * The comparison is case-sensitive and needs a date; `SUSPENDU` without one is returned unchanged
 * by `capitalize`.
 */
export const formatEtat = (etat: string, dateSuspension?: DateValue | null): string =>
  etat === 'SUSPENDU' && dateSuspension != null
    ? `Suspendu depuis le ${formatDateFr(dateSuspension)}`
    : capitalize(etat);

/**
 * Shows an amount only if the overdraft is authorised and its limit is known. A limit of 0 counts
 * as known and is shown.
 */
export const formatDecouvert = (
  decouvert: Decouvert | null | undefined,
  memeDevise: boolean | null | undefined,
  devise: string,
): string =>
  decouvert?.authorise && decouvert.decouvert != null
    ? withSymbol(decouvert.decouvert, memeDevise ? getCurrencySymbol(devise) : devise)
    : 'Montant indisponible';

/**
 * Safe for an empty text: `charAt(0)` and `slice(1)` both give an empty string.
 */
export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const withSymbol = (montant: number, symbol: string): string =>
  `${formatAmountWithoutPositiveSymbol(montant)} ${symbol}`;
