/*
 * Decides, from a remote flag, whether a widget shows its own content or a plain tile that leads
 * to a page. The table holds one row per widget that can be replaced, and `ActionTileSwitch` hands
 * the row without its flag to `ActionTileWidget`. A widget opts in by wrapping its content in the
 * switch with its type, as `Assurance` does.
 */
import { Wrapper } from '@zq/components';
import type { ComponentType, ReactNode } from 'react';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { ActionTileWidget } from '../widget-frame/ActionTileWidget';
import type { WidgetRecord, WidgetType } from '../widgetConfiguration';
import {
  AdviserIcon,
  ArbitrageIcon,
  CarbonIcon,
  InsuranceIcon,
  LoansIcon,
  StockExchangeIcon,
  TeenCardIcon,
  WealthIcon,
} from './actionIcons';

type ActionTileRow = {
  /**
   * Narrowed to the boolean flags with this ending, so a misspelled name or another kind of flag
   * doesn't compile.
   */
  flag: Extract<Parameters<typeof remoteConfig.getBoolean>[0], `${string}_action_tile_enabled`>;
  /**
   * Only shown on screen. Reports use the label of the configuration instead: for PRET the header
   * reads 'Crédit', while clicks carry the slug of 'Emprunter'.
   */
  headerTitle: string;
  titleText: string;
  subTitleText: string;
  /**
   * The component itself, not an element.
   */
  Icon: ComponentType;
  route: RouteName;
};

/**
 * Tiles with which the bank can replace a widget. Each only leads to a page, and appears if its `flag` is
 * set.
 */
const actionTiles = {
  ASSURANCE: {
    flag: 'widget_assurance_action_tile_enabled',
    headerTitle: 'Assurer',
    titleText: 'Nos solutions',
    subTitleText: 'Pour vous protéger au quotidien',
    Icon: InsuranceIcon,
    route: Routes.Assurance,
  },
  PRET: {
    flag: 'widget_prets_action_tile_enabled',
    headerTitle: 'Crédit',
    titleText: 'Financer mes projets',
    subTitleText: 'Trouver le financement adapté',
    Icon: LoansIcon,
    route: Routes.EspacePrets,
  },
  GESTION_CONSEIL: {
    flag: 'widget_gestion_conseil_action_tile_enabled',
    headerTitle: 'Gestion Conseil',
    titleText: 'Nos experts',
    subTitleText: 'Déléguer en confiance',
    Icon: AdviserIcon,
    route: Routes.GestionConseil,
  },
  GESTION_DELEGUEE: {
    flag: 'widget_gestion_deleguee_action_tile_enabled',
    headerTitle: 'Gestion Déléguée',
    titleText: 'Nos experts',
    subTitleText: 'Déléguer en confiance',
    Icon: AdviserIcon,
    route: Routes.GestionDeleguee,
  },
  PATRIMOINE: {
    flag: 'widget_patrimoine_action_tile_enabled',
    headerTitle: 'Patrimoine',
    titleText: 'Mon patrimoine',
    subTitleText: 'Tableau de bord financier et patrimonial',
    Icon: WealthIcon,
    route: Routes.Patrimoine,
  },
  PELAGIO: {
    flag: 'widget_pelagio_action_tile_enabled',
    headerTitle: 'Gestion Conseil',
    titleText: 'Pelagio',
    subTitleText: 'Conseil en arbitrage',
    Icon: ArbitrageIcon,
    route: Routes.DiscoverPelagio,
  },
  BOURSE: {
    flag: 'widget_bourse_action_tile_enabled',
    headerTitle: 'Bourse',
    titleText: 'Mes investissements',
    subTitleText: 'Suivez leur evolution en temps réel',
    Icon: StockExchangeIcon,
    route: Routes.Bourse,
  },
  JOVIX: {
    flag: 'widget_jovix_action_tile_enabled',
    headerTitle: 'Compte Enfant',
    titleText: 'Jovix, la carte des ados',
    subTitleText: 'Pilotée par les parents',
    Icon: TeenCardIcon,
    route: Routes.Jovix,
  },
  CARBO: {
    flag: 'widget_carbo_action_tile_enabled',
    headerTitle: 'Écologie',
    titleText: 'Mon empreinte Carbone',
    subTitleText: 'Connaître sa consommation',
    Icon: CarbonIcon,
    route: Routes.Carbo,
  },
} as const satisfies Partial<Record<WidgetType, ActionTileRow>>;

/**
 * `type` accepts only widgets with a row above. 'WERO', for example, is a `WidgetType` but doesn't
 * compile here.
 */
type Props = { type: keyof typeof actionTiles; config: WidgetRecord; children: ReactNode };

/** Content of a widget, or the tile that replaces it. */
export const ActionTileSwitch = ({ type, config, children }: Props) => {
  // The rest holds exactly the header, texts, icon and route. No row sets
  // `showMenuConfigureAccounts`, so the default of `ActionTileWidget` keeps that entry out of the
  // menu.
  const { flag, ...tile } = actionTiles[type];
  // With the flag set, `children` are never mounted, so their effects and requests don't run.
  // Otherwise they are returned as they are, without the large wrapper that the tile gets.
  return remoteConfig.getBoolean(flag) ? (
    <Wrapper kind="large">
      <ActionTileWidget config={config} {...tile} />
    </Wrapper>
  ) : (
    children
  );
};
