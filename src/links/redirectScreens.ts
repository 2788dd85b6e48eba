/*
 * Maps the short codes of payloads to the places that open for them, in the form that
 * `registerScreens` takes. Places that don't depend on the payload are built once, when the module
 * loads, and then wrapped in functions that ignore their argument. The places computed from a
 * payload are spread last, so they win if a code is in both records. All payloads with the same
 * fixed code share one link object. That works because `getRedirectLink` copies the link before it
 * sets `shouldAuthenticate`, and `withCampaign` copies the parameters.
 */
import { CmpRoutes, MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { rootScreens } from './linkPlaces';
import { placesFromPayload } from './placesFromPayload';
import type { RedirectLink, RedirectScreens } from './redirect';
import { signedIn, toHub, toTabScreen } from './redirectLinks';

/**
 * Tabs that hold most of the places below. For example, `toHub(Cartes)` gives the screen
 * MainAppSection with the tab and its first screen as nested parameters, and the path of the tab.
 * `toTabScreen(Autres, Routes.Aide)` joins the path of the tab and that of the screen with a
 * slash. Places without a tab name a root screen directly. AAD is a mixture: it opens FindAgency
 * as a root screen, but takes its path from the same screen in the Accueil tab.
 */
const { Accueil, Virements, Cartes, Autres } = Routes;

/** Places that are the same for every payload. */
const places: Record<string, RedirectLink> = {
  COM: toHub(Accueil),
  ACC: toHub(Accueil),
  MCO: toTabScreen(Accueil, Routes.ContactUs),
  AEP: toTabScreen(Accueil, Routes.Epargner),
  ANC: toTabScreen(Accueil, Routes.ContactHub),
  AAS: toTabScreen(Accueil, Routes.Assurance),
  MAT: toTabScreen(Accueil, Routes.Assurance),
  APE: toTabScreen(Accueil, Routes.EspacePrets),
  AAL: signedIn(toTabScreen(Accueil, Routes.Notifications)),

  AVI: signedIn(toHub(Virements)),
  ATV: signedIn(toHub(Virements)),
  ABE: toTabScreen(Virements, Routes.VupriAddBeneficiaryBankDetails),
  VPO: toTabScreen(Virements, Routes.SelectTransferSource),
  SVI: toTabScreen(Virements, Routes.SuiviVirementInternational),
  SVO: toTabScreen(Virements, Routes.UnifiedTransfersFollow),
  SVE: toTabScreen(Virements, Routes.UnifiedTransfersFollow),
  PEL: toTabScreen(Virements, Routes.PelTransfer),
  SVL: toTabScreen(Virements, Routes.PelTransferTracking),
  HWE: toTabScreen(Virements, Routes.WeroHub),
  WEN: toTabScreen(Virements, Routes.WeroEnrollment),

  CRT: toHub(Cartes),

  APM: toHub(Autres),
  DPR: toTabScreen(Autres, Routes.Prelevements),
  PDC: toTabScreen(Autres, Routes.Prelevements),
  APR: toTabScreen(Autres, Routes.Prelevements),
  LME: toTabScreen(Autres, Routes.Messagerie),
  AME: toTabScreen(Autres, Routes.Messagerie),
  ACB: toTabScreen(Autres, Routes.AllRib),
  RDV: toTabScreen(Autres, Routes.Appointment),
  AID: toTabScreen(Autres, Routes.Aide),
  ADP: toTabScreen(Autres, Routes.DonneesPersonnelles),
  ABO: toTabScreen(Autres, Routes.Bourse),
  AAP: toTabScreen(Autres, Routes.About),
  PAL: signedIn(toTabScreen(Autres, Routes.NotificationsSettings)),
  AVA: toTabScreen(Autres, Routes.Avantages),
  MCS: toTabScreen(Autres, Routes.ChangeSecretCode),
  ACR: toTabScreen(Autres, Routes.Creanciers),
  PRF: toTabScreen(Autres, Routes.MyProfile),
  AMD: toTabScreen(Autres, Routes.MesDemandes),
  AGB: toTabScreen(Autres, Routes.BudgetManagement),
  LSE: toTabScreen(Autres, Routes.BudgetManagement),
  MBU: toTabScreen(Autres, Routes.BudgetManagement),
  ADO: toTabScreen(Autres, Routes.Documents),
  PIA: toTabScreen(Autres, Routes.GaugeSettings),
  CMP: toTabScreen(Autres, CmpRoutes.PARAMETERS),
  RZT: toTabScreen(Autres, Routes.ReviveListTest),
  RPS: toTabScreen(Autres, Routes.ResiliationPrestation),

  TUN: { screen: Routes.AppEntryLoading, path: 'entry' },
  XXX: { screen: Routes.AppEntryLoading, path: 'entry' },
  AAD: { screen: Routes.FindAgency, path: toTabScreen(Accueil, Routes.FindAgency).path },
  FDB: { screen: Routes.ReportFeedback, path: rootScreens.ReportFeedback },
  GDI: { screen: MultiProfileRoutes.PROFILE_LIST, path: rootScreens.PROFILE_LIST },
  RPF: {
    screen: Routes.ResiliationPrestationFromFirstAccess,
    path: rootScreens.ResiliationPrestationFromFirstAccess,
  },
  KWB: { screen: Routes.Kwibo, path: rootScreens.Kwibo },
};

/** Places of all codes that a payload can name. */
export const redirectScreens: RedirectScreens = {
  ...Object.fromEntries(Object.entries(places).map(([code, link]) => [code, () => link])),
  ...placesFromPayload,
};
