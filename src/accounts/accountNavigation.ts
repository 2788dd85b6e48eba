/*
 * Decides which detail page an account opens, and starts loading its operations before the page
 * appears. The target is built first, from the family and product of the account, and an account
 * without a target causes neither tracking nor a request. The rules run from specific to general,
 * so their order matters: the operations page comes first, then the families with their own rules,
 * then single products and loans.
 */
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { atOperationsOf, inHomeTab, type NavigationTarget } from '@/shared/navigation/inTab';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { askForOperations, askForProductOperations } from './askForOperations';
import type { Prestation } from './prestation';
import { ProductType } from './productType';

/**
 * Requests the operations of an account and opens its detail page. Does nothing if the account has no such
 * page.
 */
export const navigateToAccountDetails = (
  prestation: Prestation,
  navigation: Pick<Navigation, 'navigate'>,
): void => {
  const target = buildNavigationDataForPrestation(prestation);
  if (!target) {
    return;
  }
  if (prestation.typePrestation === 'COMPTE_A_VUE') {
    trackClickHere('AccueilAccesCompteCourant');
  }
  const { idTechnique, idTechniquePourMobile, produit } = prestation;
  // Uses the same test as the target, so the list requested is the one that the opened screen
  // shows. An account without `idTechnique` still opens its page, but nothing is requested here.
  if (idTechnique && canGoToOperations(prestation)) {
    askForOperations(idTechnique, idTechniquePourMobile);
  } else if (idTechniquePourMobile && OLDER_PRODUCTS.includes(produit)) {
    askForProductOperations(idTechniquePourMobile);
  }
  navigation.navigate(target.name, target.params);
};

/** Returns the screen with the details of an account, or undefined if there is none. */
export const buildNavigationDataForPrestation = (prestation: Prestation): NavigationTarget | undefined => {
  const { typePrestation, produit, idTechnique, idTechniquePourMobile } = prestation;
  // Must come before the family rules. A `PEA_ESPECES` account belongs to `EPARGNE_FINANCIERE` and
  // would otherwise open `DetailBourse`.
  if (canGoToOperations(prestation)) {
    return atOperationsOf({ idTechnique, typePrestation, idTechniquePourMobile, produitPrestation: produit });
  }
  if (typePrestation === 'EPARGNE_FINANCIERE') {
    return buildNavigationDataForEpargneFinanciere(prestation);
  }
  if (typePrestation === 'EPARGNE_A_TERME') {
    return buildNavigationDataForEpargneATerme(prestation);
  }
  // The page gets the mobile id under both names, because the older back end identifies a product
  // by it.
  if (produit === 'AVANCE_PATRIMOINE' || produit === 'LIVRET_EPARGNE_POPULAIRE') {
    return inHomeTab(Routes.ABMDetails, {
      idTechniquePourMobile,
      idTechnique: idTechniquePourMobile,
      typePrestation,
      produitPrestation: produit,
      isFutureOperations: false,
    });
  }
  // Families without a rule above have no page, for example `COMPTES_EXTERNES`.
  if (typePrestation !== 'PRET') {
    return undefined;
  }
  // Every other loan, and this credit while its flag is off, opens the general loans page.
  return produit === 'COMPTE_FLUVIA' && remoteConfig.getBoolean('credit_fluvia_link_enabled')
    ? inHomeTab(Routes.CreditFluvia, { idPrestation: prestation.id })
    : inHomeTab(Routes.EspacePrets);
};

/** Products whose operations come from the bank's older back end. */
const OLDER_PRODUCTS: readonly unknown[] = [
  ProductType.AVANCE_PATRIMOINE,
  ProductType.COUVERTURE_SRD,
  ProductType.LIVRET_EPARGNE_POPULAIRE,
];
/**
 * These products open the operations page in any family: `PROVISA` as a `PRET`, `CREDIT_FIDEVA` as
 * an `INVESTISSEMENT`. The lists hold `unknown` so that `includes` accepts a product that is
 * missing or not in `ProductType`.
 */
const CREDIT_LINES: readonly unknown[] = [ProductType.CREDIT_FIDEVA, ProductType.PROVISA];
const PEA_CASH_ACCOUNTS: readonly unknown[] = [ProductType.PEA_ESPECES, ProductType.PEA_PME_ESPECES];
const SAVINGS_PLANS: readonly unknown[] = [ProductType.PEL, ProductType.PLAN_EPARGNE_BANCAIRE];
const TERM_DEPOSITS: readonly unknown[] = [
  ProductType.CAT_TRIMESTRIEL,
  ProductType.CAT_TOP_CROISSANCE,
  ProductType.CAT_TRESORERIE,
  ProductType.CAT_TRESORERIE_TAUX_FIXE,
  ProductType.CAT_TOP_CROISSANCE_EONIA,
  ProductType.CAT_TROIS_ANS,
  ProductType.CAT_CINQ_ANS,
  ProductType.CAT_HUIT_ANS,
  ProductType.CAT_TAUX_FIXE_PREAVIS,
  ProductType.CAT_GENERAL,
];
/**
 * Compared with `regroupementProduits`, not with `produit` like the lists above.
 */
const LIFE_INSURERS: readonly unknown[] = ['ASSURNO', 'PRIV'];

/**
 * Decides both the target and the request, so a change here affects the two together.
 * `LIVRET_EPARGNE_POPULAIRE` is left out because it opens `ABMDetails`.
 */
const canGoToOperations = ({ typePrestation, produit }: Prestation): boolean =>
  CREDIT_LINES.includes(produit) ||
  typePrestation === 'COMPTE_A_VUE' ||
  (typePrestation === 'COMPTE_EPARGNE' && produit !== 'LIVRET_EPARGNE_POPULAIRE') ||
  (typePrestation === 'EPARGNE_FINANCIERE' && PEA_CASH_ACCOUNTS.includes(produit)) ||
  (typePrestation === 'EPARGNE_A_TERME' && SAVINGS_PLANS.includes(produit));

/**
 * Always finds a page. A life-insurance contract of another group, such as `AUTRE`, falls through
 * to `DetailBourse`, which takes the Base64 form of the id.
 */
const buildNavigationDataForEpargneFinanciere = (prestation: Prestation): NavigationTarget => {
  const { idTechniquePourMobile, idTechniquePourMobileBase64 } = prestation;
  if (prestation.assuranceVie && LIFE_INSURERS.includes(prestation.regroupementProduits)) {
    return inHomeTab(Routes.AssuranceVieDetail, { idTechniquePourMobile });
  }
  return prestation.produit === 'COUVERTURE_SRD'
    ? inHomeTab(Routes.ABMDetails, {
        idTechniquePourMobile,
        idTechnique: idTechniquePourMobile,
        isFutureOperations: false,
      })
    : inHomeTab(Routes.DetailBourse, { idTechniquePourMobileBase64 });
};

const buildNavigationDataForEpargneATerme = (prestation: Prestation): NavigationTarget => {
  const { produit, idTechnique, idTechniquePourMobile } = prestation;
  // Savings plans have already gone to the operations page. Whatever else isn't a listed term
  // deposit lands here, including an account without a product.
  if (!TERM_DEPOSITS.includes(produit)) {
    return inHomeTab(Routes.SbmRlvDetailPEP, { idTechniquePourMobile });
  }
  // The page of a term deposit expects `idTechnique` under this name.
  return remoteConfig.getBoolean('detail_cat_enabled')
    ? inHomeTab(Routes.DetailCat, { idTechniquePourMobile: idTechnique })
    : inHomeTab(Routes.PonCatUnavailable);
};
