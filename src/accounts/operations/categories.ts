/*
 * Maps the category of an operation to an icon and changes the category on a record. Two numbering
 * systems exist side by side, so an id means nothing without the source of the operation, and each
 * system has its own table and its own fallback. Ids are strings throughout, and a missing one
 * counts as unknown instead of causing an error.
 */
import type { IconName } from '@zq/components';
import type { Operation } from './models';
import { SourceOperation, type Categorie, type OperationCouranteDTO } from './records';

/** Categories of the bank's categorisation engine. */
export const CategoriesTallyon = {
  ABONNEMENT: '1',
  AUTO_MOTO: '2',
  EDUCATION_FAMILLE: '3',
  IMPOTS_TAXES: '4',
  LOGEMENT: '5',
  CADEAUX_SOLIDARITE: '6',
  EMPRUNT_HORS_IMMO: '7',
  DEPENSE_EPARGNE: '8',
  SANTE: '9',
  SERVICES_FINANCIERS: '10',
  LOISIRS: '11',
  VIE_QUOTIDIENNE: '12',
  VOYAGE_TRANSPORT: '13',
  MOUVEMENTS_INTERNES_DEBITEURS: '14',
  AUTRE_DEPENSES: '15',
  REVENU_TRAVAIL: '16',
  PENSIONS: '17',
  REVENU_EPARGNE: '18',
  ALLOCATION: '19',
  REMBOURSEMENT: '20',
  MOUVEMENTS_INTERNES_CREDITEURS: '21',
  AUTRES_REVENUS: '22',
  RETRAITS: '144',
  FRAIS_PROFESSIONNELS: '199',
  CHEQUES: '1001',
  DEPOTS: '1002',
  VIREMENT_RECU: '1003',
  VIREMENT_EMIS: '1004',
  INTRADAY: '3000',
  NON_CATEGORISEE: '10000',
} as const;

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on a fallback for ids that
 * are not in the table. A new category needs an entry here, or it gets the hourglass. Withdrawals
 * and deposits share one icon.
 */
const ENGINE_ICONS: Partial<Record<string, IconName>> = {
  [CategoriesTallyon.ABONNEMENT]: 'operations/telephonie',
  [CategoriesTallyon.AUTO_MOTO]: 'operations/auto_moto',
  [CategoriesTallyon.EDUCATION_FAMILLE]: 'operations/education_famille',
  [CategoriesTallyon.IMPOTS_TAXES]: 'operations/impots_taxes',
  [CategoriesTallyon.LOGEMENT]: 'operations/logement',
  [CategoriesTallyon.CADEAUX_SOLIDARITE]: 'operations/cadeaux_solidarite',
  [CategoriesTallyon.EMPRUNT_HORS_IMMO]: 'operations/emprunts_hors_immo',
  [CategoriesTallyon.DEPENSE_EPARGNE]: 'operations/depense_epargne',
  [CategoriesTallyon.SANTE]: 'operations/sante',
  [CategoriesTallyon.SERVICES_FINANCIERS]: 'operations/services_financiers',
  [CategoriesTallyon.LOISIRS]: 'operations/loisirs',
  [CategoriesTallyon.VIE_QUOTIDIENNE]: 'operations/vie_quotidienne',
  [CategoriesTallyon.VOYAGE_TRANSPORT]: 'operations/voyage_transports',
  [CategoriesTallyon.MOUVEMENTS_INTERNES_DEBITEURS]: 'operations/mouvements_internes_debiteurs',
  [CategoriesTallyon.AUTRE_DEPENSES]: 'operations/autres_depenses',
  [CategoriesTallyon.REVENU_TRAVAIL]: 'operations/revenu_travail',
  [CategoriesTallyon.PENSIONS]: 'operations/pensions_rentes',
  [CategoriesTallyon.REVENU_EPARGNE]: 'operations/revenu_epargne',
  [CategoriesTallyon.ALLOCATION]: 'operations/allocations',
  [CategoriesTallyon.REMBOURSEMENT]: 'operations/remboursement',
  [CategoriesTallyon.MOUVEMENTS_INTERNES_CREDITEURS]: 'operations/mouvements_internes_crediteurs',
  [CategoriesTallyon.AUTRES_REVENUS]: 'operations/autres_revenus',
  [CategoriesTallyon.RETRAITS]: 'operations/retrait_depots',
  [CategoriesTallyon.FRAIS_PROFESSIONNELS]: 'operations/frais_professionnel',
  [CategoriesTallyon.CHEQUES]: 'operations/cheques',
  [CategoriesTallyon.DEPOTS]: 'operations/retrait_depots',
  [CategoriesTallyon.VIREMENT_RECU]: 'operations/virements_recus',
  [CategoriesTallyon.VIREMENT_EMIS]: 'operations/virements_emis',
  [CategoriesTallyon.INTRADAY]: 'operations/intraday',
  [CategoriesTallyon.NON_CATEGORISEE]: 'operations/non_categorise',
};

/** Categories of the bank's older system, which some accounts still use. */
const CategoriesVintage = {
  VIE_QUOTIDIENNE: '100',
  HABITATION: '200',
  SANTE: '300',
  TRANSPORT: '400',
  IMPOTS: '500',
  EPARGNE: '600',
  LOISIRS: '700',
  ANIMAUX: '800',
  SALAIRES: '900',
  AUTRES: '1000',
  HORS_BUDGET: '1100',
  NON_CLASSES: '1200',
  OPERATION_MERE: '2000',
  OPERATION_INTRADAY: '3000',
} as const;

/**
 * In this system the icons are named after the ids, so the table is derived: '100' becomes
 * 'operations/100'. A new id therefore needs an icon with the same number.
 */
const VINTAGE_ICONS: Partial<Record<string, IconName>> = Object.fromEntries(
  Object.values(CategoriesVintage).map((id) => [id, `operations/${id}` as const]),
);

/** Returns the hourglass, the icon of operations that are still in progress. */
export const getIconCategoryDefault = (): IconName => 'operations/3000';

/** Returns the icon of a category. The same id means another category in each source. */
export const getIconCategory = (source?: SourceOperation, idCategorie = ''): IconName | undefined => {
  // The source has to be checked first. For example, '3000' gives 'operations/intraday' in the
  // engine's table but 'operations/3000' in the older one, and '100' is known to the older one
  // alone.
  switch (source) {
    // An empty or unknown id shows the hourglass here, whereas '10000' has an icon of its own for
    // operations without a category.
    case SourceOperation.Tallyon:
      return ENGINE_ICONS[idCategorie] ?? getIconCategoryDefault();
    // Unknown ids look like `NON_CLASSES`, whose id is '1200'.
    case SourceOperation.Vintage:
      return VINTAGE_ICONS[idCategorie] ?? 'operations/1200';
    // Undefined means no category icon at all, which differs from the hourglass of an absent
    // source.
    case SourceOperation.GTC:
      return undefined;
    default:
      return getIconCategoryDefault();
  }
};

/**
 * Returns '10000' if there is no operation, if it is of another kind than 'OperationCourante', or
 * if its category id is missing. `||` also replaces an empty id, which `??` would let through.
 */
export const getCategoryId = (operation?: Operation): string =>
  (operation?.kind === 'OperationCourante' && operation.cat?.id) || CategoriesTallyon.NON_CATEGORISEE;

/** Category that the customer has chosen. Its label and its subcategory can be missing. */
export type CategorieChoisie = { id: string; lib?: string; ssCat?: Partial<Categorie> };

/** Sets the category of a record. It creates new objects, because the screen may still use the old ones. */
export const updateOperation = (
  operation: OperationCouranteDTO,
  { id, lib, ssCat }: CategorieChoisie,
): void => {
  // The record itself is changed, while its old `cat` object stays as it was for whoever still
  // holds it.
  operation.cat = { id, lib: lib ?? '' };
  // A choice without a subcategory writes empty texts. Leaving the field alone would keep the
  // subcategory of the previous category beside the new one.
  operation.ssCat = { id: ssCat?.id ?? '', lib: ssCat?.lib ?? '' };
};
