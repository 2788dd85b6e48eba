import type { DateValue, ServerAnswer } from '@zq/core';
import type { Carte } from '@/accounts/prestation';
import type { Decouvert, TrancheDeTaux } from '../characteristicsWording';

/** Characteristics of one product: amounts in currency units, dates, and texts to show as they are. */
export type Block = Partial<Record<string, unknown>> & {
  etat?: string | null;
  dateSuspension?: DateValue | null;
  tauxParTranche?: TrancheDeTaux[] | null;
};

export type CharacteristicsAnswer = ServerAnswer<{
  devise?: string | null;
  /** True if the amounts are in the customer's own currency. */
  memeDevise?: boolean | null;
  cartes?: Carte[] | null;
  decouvert?: Decouvert | null;
  caracteristiquesLivretDTO?: Block | null;
  caracteristiquesPEAEspeces?: Block | null;
  caracteristiquesCreditFideva?: Block | null;
  caracteristiquesProvisa?: Block | null;
}>;
