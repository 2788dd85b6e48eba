/*
 * Pairs advert zones with the title of the page under which ReviveListTest groups them.
 */
import { PriReviveZoneName, type ReviveZoneName } from '@/web/adverts/zones';

export type ReviveRow = { idZone: ReviveZoneName; page: string };

/**
 * Takes the key of the zone, not its value, so a misspelt name doesn't compile. List each zone
 * once, because its id is the row's key.
 */
const zone = (name: keyof typeof PriReviveZoneName, page: string): ReviveRow => ({
  idZone: PriReviveZoneName[name],
  page,
});

export const reviveList: readonly ReviveRow[] = [
  zone('PRI_HOME', 'Accueil'),
  zone('PRI_HOME_CORE_PAGE', 'Accueil'),
  zone('PRI_HOME_EPARGNER_CORE_PAGE', 'Accueil'),
  zone('PRI_HOME_COMPTES_COURANTS', 'Accueil'),
  zone('PRI_CARTES', 'Cartes'),
  zone('PRI_DETAIL_CARTE', 'Cartes'),
  zone('PRI_WIDGET_ASSURANCE', 'Accueil'),
  zone('PRI_WIDGET_PARRAINAGE', 'Accueil'),
  zone('PRI_AUTRES_PRODUITS', 'Autres'),
  zone('PRI_AUTRES_PRODUITS_TUILE', 'Autres'),
];
