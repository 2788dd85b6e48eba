import type { IconName } from '@zq/components';
import { enumOf } from '@/shared/customer/enumOf';
import { remoteConfig } from '@/shared/remote-config';
import type { Carte, EtatCarte, EtatPrestation, Prestation, PrestationType, Role } from './prestation';

/** Card products for which the account menu offers an estimate of Visa's exchange rates. */
export const CarteVisaType = enumOf(
  'CARTE_CBV',
  'CARTE_CVP',
  'CARTE_INF',
  'CARTE_LUMERIS',
  'CARTE_COMPTE_ACCESS_ZORVAN',
  'CARTE_FLV',
  'CARTE_VPAY',
  'CARTE_VPM',
);

export const hasAccesVirement = (etat?: EtatPrestation): boolean => etat !== 'SUSPENDU';

export const hasAccesRib = (famille?: PrestationType): boolean => famille === 'COMPTE_A_VUE';

export const hasAccesConverterVisa = (
  famille: PrestationType | undefined,
  cartes?: readonly (Carte | null | undefined)[] | null,
): boolean =>
  famille === 'COMPTE_A_VUE' &&
  !!cartes?.some((carte) => !!carte && Object.hasOwn(CarteVisaType, carte.regroupementProduits));

export const shouldDisplayAvancePatrimoineShortcuts = (famille?: string, produit?: string | null): boolean =>
  famille === 'PRET' && produit === 'AVANCE_PATRIMOINE';

const PLANS_WITH_SHORTCUTS: readonly unknown[] = ['PEL', 'PLAN_EPARGNE_BANCAIRE', 'LIVRET_EPARGNE_POPULAIRE'];

export const shouldDisplayCompteEpargneShortcuts = (famille?: string, produit?: string | null): boolean =>
  (famille === 'COMPTE_EPARGNE' ||
    (famille === 'EPARGNE_A_TERME' && PLANS_WITH_SHORTCUTS.includes(produit))) &&
  remoteConfig.getBoolean('shortcuts_comptes_epargnes_enabled');

/** False for a revolving credit, unless the remote configuration allows its amount. */
export const isAmountPrestationDisplayed = (prestation: Prestation): boolean =>
  remoteConfig.getBoolean('display_credit_amount_enabled') || !isRevolvingCredit(prestation);

const isRevolvingCredit = ({ typePrestation, produit, libelleOriginal }: Prestation) =>
  typePrestation === 'PRET' &&
  produit === 'COMPTE_FLUVIA' &&
  ['Crédit Brisvane', 'Crédit Fluvia'].some((name) => libelleOriginal?.includes(name));

const RETIREMENT_PLANS: readonly unknown[] = ['PERIN_SORBEL_C1_BIS', 'PERIN_SORBEL_C2', 'PERIN_SORBEL_C3'];

/** Space below an account in a list. */
export type PrestationSpacing = { kind?: 'micro' | 'medium' };

/**
 * Sets the space below each account for financial savings. It is small if the account's own retirement plan
 * follows.
 */
export const addCustomRenderingInfoForPrestations = (
  prestations: readonly Prestation[],
): (Prestation & PrestationSpacing)[] =>
  prestations.map((prestation, index) => {
    if (prestation.typePrestation !== 'EPARGNE_FINANCIERE') {
      return prestation;
    }
    const next = prestations[index + 1];
    const isFollowedByItsPlan = !!next?.rapprochement && RETIREMENT_PLANS.includes(next.produit);
    return { ...prestation, kind: isFollowedByItsPlan ? 'micro' : 'medium' };
  });

const ROLE_LABELS: Partial<Record<string, string>> = {
  TITULAIRE: 'Mon compte',
  MANDATAIRE: 'Par procuration',
  REPRESENTATION: 'Par représentation',
  CLUB_INVESTISSEMENT: "Club d'investissement",
  AUTRES_COMPTES: 'Autre compte',
} satisfies Record<Role, string>;

export const getRoleLabel = (role?: string | null): string => ROLE_LABELS[role ?? ''] ?? '';

/** Returns the same icon for every kind of account. */
export const getIconByPrestaType = (_famille?: string): IconName => 'ico_account';

/** Returns how much of the ceiling the balance has reached. 1 means all of it. */
export const calculSoldeJauge = (montant: number, plafond: number): number => montant / plafond;

type CardState = {
  isOpposed: boolean;
  isIndispo: boolean;
  label?: string;
  labelColor: 'error' | 'regular';
};

export const getStateCard = (etat?: EtatCarte): CardState => {
  const isOpposed = etat === 'OPPOSITION';
  const isIndispo = etat === 'INDISPONIBLE';
  const label = isIndispo ? 'Indisponible' : isOpposed ? 'Opposée' : undefined;
  return { isOpposed, isIndispo, label, labelColor: isOpposed ? 'error' : 'regular' };
};

/** True if the tile of a card shows the sum of its next two debits, and the first of them separately. */
export const isDoubleEncoursDisplayed = (carte: Carte): boolean =>
  !!carte.carteDebitDiffere &&
  !!carte.dateProchaineEcheanceFormatee &&
  !!carte.dateProchaineEcheanceMoisSuivantFormatee &&
  remoteConfig.getBoolean('display_double_encours_cdd');

export const buildEncoursCarteImputation = (carte: Carte) => ({
  date: carte.dateProchaineEcheanceFormatee ?? '',
  montant: carte.montantProchaineEcheance ?? null,
});

/** Adds two debits in cents, to avoid rounding errors. */
export const calculMontantEncoursCarte = (next?: number | null, following?: number | null): number =>
  (Math.round((next ?? 0) * 100) + Math.round((following ?? 0) * 100)) / 100;
