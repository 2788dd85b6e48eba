/*
 * Ties each kind of application to its market and its advert zones. The zone tables feed both the
 * `ReviveZoneName` type and the lists used at run time, so a zone added to a table reaches both.
 * `fetchAds` sends the market as `marche` and the zone names, joined with colons, as `znms`.
 */
import type { AppType } from '@zq/core';

/** Zones for adverts in the bank's applications. Requests to the ad server name them in this order. */
export const PriReviveZoneName = {
  PRI_HOME: 'PRI_nouvelle_Appli_Accueil',
  PRI_HOME_CORE_PAGE: 'PRI_Appli_Accueil_Coeur_Page',
  PRI_HOME_EPARGNER_CORE_PAGE: 'PRI_Appli_Accueil_Epargner_Coeur_Page',
  PRI_HOME_COMPTES_COURANTS: 'PRI_Appli_Accueil_ComptesCourants',
  PRI_CARTES: 'PRI_nouvelle_Appli_Cartes',
  PRI_DETAIL_CARTE: 'PRI_nouvelle_Appli_DetailCarte',
  PRI_WIDGET_ASSURANCE: 'PRI_nouvelle_Appli_AccueilAssurance',
  PRI_WIDGET_EMPRUNTER: 'PRI_Appli_Accueil_WidgetEmprunter',
  PRI_WIDGET_EPARGNER: 'PRI_Appli_Accueil_WidgetEpargner',
  PRI_WIDGET_PARRAINAGE: 'PRI_nouvelle_Appli_AccueilParrainage',
  PRI_AUTRES_PRODUITS: 'PRI_Appli_Autres_Produits',
  PRI_AUTRES_PRODUITS_TUILE: 'PRI_Appli_Autres_Produits_Tuile',
  PRI_APPLI_PREMIER_ACCES_COEUR_PAGE: 'PRI_Appli_Premier_Acces_Coeur_Page',
} as const;

export const ProReviveZoneName = {
  PRO_HOME_1: 'PRO_Appli_Accueil_1',
  PRO_HOME_2: 'PRO_Appli_Accueil_2',
  PRO_HOME_3: 'PRO_Appli_Accueil_3',
  PRO_TOP_HOME_1: 'PRO_Appli_Top_Accueil_1',
  PRO_TOP_HOME_2: 'PRO_Appli_Top_Accueil_2',
  PRO_TOP_HOME_3: 'PRO_Appli_Top_Accueil_3',
} as const;

export const EntReviveZoneName = {
  ENT_HOME_1: 'ENT_Appli_Accueil_1',
  ENT_HOME_2: 'ENT_Appli_Accueil_2',
  ENT_HOME_3: 'ENT_Appli_Accueil_3',
} as const;

/**
 * Takes the values of a table, not its keys: 'PRI_nouvelle_Appli_Cartes' is a zone name,
 * 'PRI_CARTES' isn't. Without `as const` on the tables, this would widen to `string` and accept
 * any text.
 */
type NamesOf<Table> = Table[keyof Table];
export type ReviveZoneName =
  | NamesOf<typeof PriReviveZoneName>
  | NamesOf<typeof ProReviveZoneName>
  | NamesOf<typeof EntReviveZoneName>;

/**
 * Holds the zones of the three tables whatever the application, PRI first: 13 + 6 + 3 = 22 names.
 */
export const allZoneNames: readonly ReviveZoneName[] = [
  PriReviveZoneName,
  ProReviveZoneName,
  EntReviveZoneName,
].flatMap((table) => Object.values(table));

/** Names that the ad server uses for the customers of each application. */
const TrackingMarket = { PRI: 'pri', PRO: 'pro', ENT: 'ent' } as const;

/**
 * SAE has no market or zones of its own and shares those of ENT. `satisfies` makes the compiler
 * demand an entry for each `AppType`, so the lookups below need no fallback.
 */
const markets = {
  PRI: { market: TrackingMarket.PRI, zones: PriReviveZoneName },
  PRO: { market: TrackingMarket.PRO, zones: ProReviveZoneName },
  ENT: { market: TrackingMarket.ENT, zones: EntReviveZoneName },
  SAE: { market: TrackingMarket.ENT, zones: EntReviveZoneName },
} as const satisfies Record<AppType, object>;

export const getMarket = (appType: AppType): string => markets[appType].market;

export const getReviveZoneName = (appType: AppType): readonly ReviveZoneName[] =>
  Object.values(markets[appType].zones);
