import { enumOf } from '@/shared/customer/enumOf';

/** Products that have rules of their own in the application. The bank sends other codes, too. */
export const ProductType = enumOf(
  'ASSURANCE_VIE_GENERALE',
  'ASSURANCE_VIE_ASSURNO_GENERAL',
  'VISTELA_PROFESS',
  'VISTELA',
  'AVANCE_PATRIMOINE',
  'CAT_TRIMESTRIEL',
  'CAT_TROIS_ANS',
  'CAT_CINQ_ANS',
  'CAT_HUIT_ANS',
  'CAT_TOP_CROISSANCE',
  'CAT_TOP_CROISSANCE_EONIA',
  'CAT_TRESORERIE',
  'CAT_TRESORERIE_TAUX_FIXE',
  'CAT_TAUX_FIXE_PREAVIS',
  'CAT_GENERAL',
  'COMPTE_FLUVIA',
  'COUVERTURE_SRD',
  'CREDIT_FIDEVA',
  'LIVRET_EPARGNE_POPULAIRE',
  'PEA_ESPECES',
  'PEA_PME_ESPECES',
  'PEL',
  'PLAN_EPARGNE_BANCAIRE',
  'PROVISA',
  'VIE_FEDER',
);
export type ProductType = keyof typeof ProductType;

/** Products of the bank's older back end, whose answers can be encrypted. */
export const ABM_ACCOUNTS_TYPES: readonly string[] = [
  ProductType.AVANCE_PATRIMOINE,
  ProductType.COUVERTURE_SRD,
  ProductType.COMPTE_FLUVIA,
  ProductType.LIVRET_EPARGNE_POPULAIRE,
];

export const LIFE_INSURANCE_ACCOUNTS_TYPES: readonly string[] = [
  ProductType.ASSURANCE_VIE_ASSURNO_GENERAL,
  ProductType.VISTELA_PROFESS,
  ProductType.VISTELA,
];

const WITH_FUTURE_OPERATIONS: readonly unknown[] = [
  ProductType.LIVRET_EPARGNE_POPULAIRE,
  ProductType.AVANCE_PATRIMOINE,
];

export const hasOperationFutureButton = (produit?: string | null): boolean =>
  WITH_FUTURE_OPERATIONS.includes(produit);
