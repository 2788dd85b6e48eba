/*
 * Checks that calling a tracking function by name yields the right event key, screen and named
 * values. One test lets the calls run through to the tag manager and counts the events, while the
 * two tables replace the service's methods and compare the exact arguments. The current route is
 * faked throughout, because some taps report it as their screen.
 */
import { waitFor } from '@testing-library/react-native';
import { TagManagerSdk } from '@zq/analytics';
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, analyticsConstant } from '.';

type Catalogue = { readonly [name: string]: (...given: unknown[]) => void };
/**
 * trackDeeplink is left out, so the count below covers only the other functions.
 */
const { trackDeeplink: _, ...screens } = analyticsConstant.trackScreen;
const trackScreen = screens as Catalogue;
const trackClick = analyticsConstant.trackClick as Catalogue;

const ad = {
  codeCampagne: 'c',
  codeCible: 'd',
  variant: 'v',
  zone: 'z',
  creation: 'n',
  format: 'f',
  category: '',
};

/**
 * Spying again on the same method returns the existing spy, so a later call simply replaces the
 * route. Without a name, there is no current route.
 */
const openRoute = (name?: string) =>
  jest
    .spyOn(ReactNavigationHelper, 'getCurrentRoute')
    .mockReturnValue(name ? { key: name, name } : undefined);

beforeEach(() => {
  openRoute('PROFILE_LIST');
});

test('every function sends an event, even without arguments', async () => {
  const sendEvent = jest.spyOn(TagManagerSdk, 'sendEvent');
  const functions = [...Object.entries(trackScreen), ...Object.entries(trackClick)];
  functions.forEach(([name, track]) => (name.startsWith('revive') ? track(ad) : track()));
  // The functions return nothing to await, so the test polls until 32 screens and 44 taps are
  // sent, 76 in all. Adding or removing a function changes the sum.
  await waitFor(() => expect(sendEvent).toHaveBeenCalledTimes(32 + 44));
});

test.each<[name: string, given: unknown[], key: string, values: object]>([
  ['oobInactive', [], 'OobEntryInactive', {}],
  ['oobActivationStep', ['2'], 'OobActivationStep', { page: 'envoi-code-activation' }],
  ['oobActivationStep', ['5'], 'OobActivationStep', { page: 'trackingError' }],
  ['oobActivationStep', [], 'OobActivationStep', { page: 'trackingError' }],
  ['bioAccueil', [false], 'BioAccueil', { activationBiometrie: 'false' }],
  ['bioPopupActivation', [], 'BioPopupActivation', { biometrie: 'biometric' }],
  [
    'popinUnableToDeleteProfileOOB',
    ['gestion', '2', 'enrolled', 'last'],
    'POPIN_UNABLE_TO_DELETE_PROFILE_OOB',
    { emplacement: 'gestion', nombreProfils: '2', estEnroleOOB: 'enrolled', estDernierProfilUtilise: 'last' },
  ],
  ['reviveAdImpression', [ad], 'ReviveAdImpression', ad],
])('reports the screen %s with %j', (name, given, key, values) => {
  const track = jest.spyOn(AnalyticsService, 'trackScreen').mockResolvedValue();
  trackScreen[name](...given);
  expect(track.mock.calls).toEqual([[key, values]]);
  track.mockRestore();
});

/**
 * Shared by functions that take the last two texts in opposite orders: profileTile gets 'last'
 * before 'enrolled', crossCloseDeletePopin after it.
 */
const lastUse = {
  emplacement: 'e',
  nombreProfils: '2',
  estDernierProfilUtilise: 'last',
  estEnroleOOB: 'enrolled',
};

test.each<[name: string, route: string | undefined, given: unknown[], call: unknown[]]>([
  ['oobActiver', 'Accueil', [], ['OobAccueilActiver', 'OobAccueil', {}]],
  [
    'oobTutorialCTA',
    'Accueil',
    ['theme', '1', 'Étape suivante'],
    [
      'OobTutorialCTA',
      'OobTutorial',
      { thematiqueTutoriel: 'theme', positionTutoriel: '1', libelleItem: 'etape-suivante' },
    ],
  ],
  ['profileTile', 'PROFILE_LIST', ['e', '2', 'last', 'enrolled'], ['ProfileTile', 'PROFILE_LIST', lastUse]],
  [
    'crossCloseDeletePopin',
    undefined,
    ['e', '2', 'enrolled', 'last'],
    ['CrossCloseDeletePopin', undefined, lastUse],
  ],
  [
    'finalConfirmDeleteProfile',
    'DELETE_PROFILE',
    ['e', '2', 'last', 'enrolled', 'oui'],
    ['FinalConfirmDeleteProfile', 'DELETE_PROFILE', { ...lastUse, buttonLabel: 'oui' }],
  ],
  [
    'reviveHideAd',
    'Accueil',
    [ad],
    ['ReviveHideAd', 'Accueil', { nameConcatenation: 'accueil::revive-clic-croix-fermeture', ...ad }],
  ],
  ['reviveHideAd', 'RIB', [ad], ['ReviveHideAd', 'RIB', ad]],
])('reports the tap %s on the route %s', (name, route, given, call) => {
  openRoute(route);
  const track = jest.spyOn(AnalyticsService, 'trackClick').mockResolvedValue();
  trackClick[name](...given);
  // toEqual ignores undefined properties, so the RIB row matches the plain ad although
  // nameConcatenation is passed as undefined.
  expect(track.mock.calls).toEqual([call]);
  track.mockRestore();
});
