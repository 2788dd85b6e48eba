/*
 * Turns the facts about one customer into the five sections of the menu. The tile lists are
 * constant; `getSections` evaluates each tile's `show` function against the facts and leaves a
 * plain boolean. Hidden tiles stay in the lists with `show: false`, so whoever draws or counts
 * them has to filter.
 */
import type { GridLink } from '@zq/components';
import type { OthersPageSectionId } from '@zq/core';
import type { ClickKey } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { PriReviveZoneName, type ReviveZoneName } from '@/web/adverts/zones';
import { TilesTitle } from './helpAndUrgencyLinks';
import type { HubFacts } from './hubFacts';
import {
  APP_PARAMETERS,
  DAILY_LIFE,
  LEGAL_INFO,
  MY_SERVICES,
  PROFILE_AND_SECURITY,
  here,
  type HubTile,
} from './tiles';

export type SectionLink = GridLink & Pick<HubTile, 'onPress'>;

/** Link below the tiles of a section. */
export type ExternalLink = Pick<HubTile, 'onPress'> & { name: string; clickEventName: ClickKey };

/**
 * The `id` is also the key under which the section's open state is saved.
 */
export type HubSection = {
  id: OthersPageSectionId;
  title: string;
  links: readonly SectionLink[];
  headReviveBanner?: ReviveZoneName;
  externalLinks?: readonly ExternalLink[];
};

/** Returns the sections of the tab "Autres" for one customer. */
export const getSections = (facts: HubFacts, advert?: HubTile): HubSection[] => {
  // The order of the spreads matters. The facts about the sensor replace the generic look of the
  // biometric tile, and `show` comes last to overwrite the function of the same name. A tile
  // without that function gives undefined, hence true.
  const shown = (tiles: readonly HubTile[]): SectionLink[] =>
    tiles.map((tile) => ({
      ...tile,
      ...(tile.id === 'biometricSecurity' && facts.biometrics),
      show: tile.show?.(facts) ?? true,
    }));

  return [
    { id: 'section1', title: 'Vie quotidienne', links: shown(DAILY_LIFE) },
    {
      id: 'section2',
      title: 'Mes produits et services',
      links: shown(advert ? [...MY_SERVICES, advert] : MY_SERVICES),
      headReviveBanner: PriReviveZoneName.PRI_AUTRES_PRODUITS,
      externalLinks: facts.hasContestLink ? [contest, terminate] : [terminate],
    },
    { id: 'section3', title: 'Profil et sécurité', links: shown(PROFILE_AND_SECURITY) },
    { id: 'section4', title: "Paramètres de l'application", links: shown(APP_PARAMETERS) },
    { id: 'section5', title: 'Infos légales', links: shown(LEGAL_INFO) },
  ];
};

/**
 * Read only when `getSections` runs, so it may be declared below it.
 */
const contest: ExternalLink = {
  name: TilesTitle.CONTEST_OR_RECLAMATION,
  clickEventName: 'OtherLinkContestOrReclamation',
  onPress: here(Routes.ContestOrReclamation),
};

const terminate: ExternalLink = {
  name: TilesTitle.TERMINATED_PRODUCT_OR_SERVICE,
  clickEventName: 'OtherLinkResiliationPrestation',
  onPress: here(Routes.ResiliationPrestation),
};
