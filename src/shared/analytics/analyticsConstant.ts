/*
 * Turns tables of event names into functions that send screen views and taps to the analytics
 * service. A generated function pairs its arguments by position with the value names in its table,
 * then finds the event key. A tap gets its screen either from the table that lists it or from the
 * route open at that moment. Hand-written functions take over where an argument needs translating
 * or arrives as an object.
 */
import { customSlugify, type EventValues } from '@zq/analytics';
import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { AnalyticsService } from './service';
import { trackDeeplink } from './trackDeeplink';
import {
  clickKeys,
  clicksAnywhere,
  clicksByScreen,
  screenKeys,
  screens,
  type Functions,
} from './trackingNames';

type Tracking = (...texts: (string | boolean | undefined)[]) => void;

/**
 * Returns the tracking functions of a table. A missing argument is sent as an empty text, except for the name
 * of the phone's sensor, which is then "biometric".
 */
const build = <Table extends Functions>(table: Table, track: (name: string, values: EventValues) => void) => {
  const functions = Object.entries(table).map(([name, names]): [string, Tracking] => [
    name,
    (...texts) => {
      // Only null and undefined are replaced, so false is sent as 'false'. Texts beyond the listed
      // names are dropped.
      const values = names.map((value, index) => [
        value,
        String(texts[index] ?? (value === 'biometrie' ? 'biometric' : '')),
      ]);
      track(name, Object.fromEntries(values) as EventValues);
    },
  ]);
  return Object.fromEntries(functions) as { [Name in keyof Table]: Tracking };
};

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/**
 * A key from the table wins, as OobEntryInactive does for oobInactive; otherwise only the first
 * letter is raised. The promise is dropped, so callers don't wait for the sending.
 */
const trackScreen = (name: string, values: EventValues) =>
  void AnalyticsService.trackScreen(screenKeys[name] ?? capitalised(name), values);

const trackClickOn = (screen: string | undefined) => (name: string, values: EventValues) =>
  void AnalyticsService.trackClick(clickKeys[name] ?? capitalised(name), screen, values);

const currentRoute = () => ReactNavigationHelper.getCurrentRoute()?.name;
/**
 * The route is read on each call; reading it once at load would freeze the screen.
 */
const trackClickHere = (name: string, values: EventValues) => trackClickOn(currentRoute())(name, values);

const screenFunctions = build(screens, trackScreen);
const fixedClicks = Object.entries(clicksByScreen).map(([screen, table]) =>
  build<Functions>(table, trackClickOn(screen)),
);
const clickFunctions: { [name: string]: Tracking } = Object.assign(
  build(clicksAnywhere, trackClickHere),
  ...fixedClicks,
);

const activationPages: { readonly [step: string]: string } = {
  1: 'saisie-nom-peripherique',
  2: 'envoi-code-activation',
  3: 'saisie-code-activation',
  4: 'processing',
};

const nameConcatenationsReviveHideAd: { readonly [route: string]: string } = {
  [Routes.Accueil]: 'accueil::revive-clic-croix-fermeture',
  [Routes.Cartes]: 'comptes-budget::Accueil::accueil_cartes::revive-clic-croix-fermeture',
  [Routes.CardDetail]: 'comptes-budget::Liste_cartes::detail_carte::revive-clic-croix-fermeture',
};

/** Tracking functions that packages call by name. A name that is not here does nothing. */
export const analyticsConstant = {
  trackScreen: {
    ...screenFunctions,
    // Step '2' gives 'envoi-code-activation'; a missing step or '5' gives 'trackingError'.
    oobActivationStep: (step = '') =>
      screenFunctions.oobActivationStep(activationPages[step] ?? 'trackingError'),
    reviveAdImpression: (ad: EventValues) => trackScreen('reviveAdImpression', { ...ad }),
    trackDeeplink,
  },
  trackClick: {
    ...clickFunctions,
    oobTutorialCTA: (theme?: string, position?: string, label?: string) =>
      clickFunctions.oobTutorialCTA?.(theme, position, customSlugify(label)),
    reviveOpenAd: (ad: EventValues) => trackClickHere('reviveOpenAd', { ...ad }),
    // On a route outside the map, nameConcatenation is undefined. The ad is spread last, so its
    // own value of that name would win.
    reviveHideAd: (ad: EventValues) =>
      trackClickHere('reviveHideAd', {
        nameConcatenation: nameConcatenationsReviveHideAd[currentRoute() ?? ''],
        ...ad,
      }),
  },
};
