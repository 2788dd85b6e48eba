/*
 * Checks the stack tables of the navigators as plain data, without rendering a navigator. The
 * route names of the six tables are gathered into one set, against which the full list of routes
 * is compared. The other tests read the options of the rows, which can be an object or a function
 * of the screen's context, so those tests resolve them first. They guard gestures, headers and the
 * absence of duplicates within a stack.
 */
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { cardsRows } from './CardsNavigator';
import { contactRows } from './ContactNavigator';
import { homeRows } from './HomeNavigator';
import { othersRows } from './OthersNavigator';
import { rootRows } from './RootNavigator';
import { transfersRows } from './TransfersNavigator';

const stacks = { rootRows, homeRows, transfersRows, cardsRows, contactRows, othersRows };
/**
 * A set hides a route that occurs in several stacks, which is allowed. Repeats within one stack
 * are caught by the last test.
 */
const registered = new Set<RouteName>(
  Object.values(stacks).flatMap((rows) => rows.map(({ route }) => route)),
);

/** Names for the analytics, tabs, and routes inside another screen. */
const elsewhere: RouteName[] = [
  'Accueil',
  'Virements',
  'Cartes',
  'Contact',
  'Autres',
  'KwiboWebViewPanelTrigger',
  'CurrentOperations',
  'FutureOperations',
  'WeroScannerQrCode',
  'WeroMyQrCode',
  'AccueilDefaultWebview',
  'AssuranceWithoutHeader',
  'Authentication',
  'Comptes',
  'DiscoverCards',
  'EpargnerWithoutHeader',
  'InvestirWithoutHeader',
  'EspacePretsWithoutHeader',
  'FirstAccess',
  'TabVirements',
  'TelephoneSecuModification',
  'WebViewOppositionCarte',
  'InvestirOuEmprunter',
  'OnboardingVirements',
];

test('every route belongs to a stack', () => {
  const missing = Object.values(Routes).filter(
    (route) => !registered.has(route) && !elsewhere.includes(route),
  );
  expect(missing).toEqual([]);
  // A route that gets a row in a stack must leave the list of exceptions. Otherwise, the first
  // check would stay silent if that row were removed later.
  expect(elsewhere.filter((route) => registered.has(route))).toEqual([]);
});

test('on an iPhone, no swipe from the edge closes a sign-in, the consent or all tabs at once', () => {
  // Options functions run here with empty objects. They may use the navigation in a callback, but
  // not while they build the options, and must accept a route without params.
  const context = { navigation: {} as Navigation, route: {} };
  const held = rootRows.filter(({ options }) => {
    const { gestureEnabled } = (typeof options === 'function' ? options(context) : options) ?? {};
    // Rows that leave the option out give undefined and are not counted, so the list names the
    // screens that switch the gesture off explicitly. Its order is that of the rows.
    return gestureEnabled === false;
  });
  expect(held.map(({ route }) => route)).toEqual([
    'VKAuthentication',
    'CsaAuthentication',
    'BiometricAuthentication',
    'OOBAuthentication',
    'MainAppSection',
    'CmpMain',
    'CmpParameters',
    'CharteCookiesCMP',
    'BIOSDK/BIOMETRIC_ACTIVATION_SUCCESS',
  ]);
});

test.each(['ZoneSecu', 'Kwibo'])(
  'on an iPhone, only a swipe from the edge closes the web page of %s',
  (name) => {
    const { options } = rootRows.find(({ route }) => route === name)!;
    const context = { navigation: {} as Navigation, route: {} };
    expect(typeof options === 'function' ? options(context) : options).toMatchObject({
      fullScreenGestureEnabled: false,
    });
  },
);

test('no screen has a background behind a header of its own, because phones draw one above the other', () => {
  const context = { navigation: {} as Navigation, route: {} };
  const isTwice = ({ options }: StackRow) => {
    const { header, headerBackground } = (typeof options === 'function' ? options(context) : options) ?? {};
    return header && headerBackground;
  };
  const rows = Object.values(stacks).flat();
  expect(rows.filter(isTwice).map(({ route }) => route)).toEqual([]);
});

test.each(Object.entries(stacks))('%s names each of its routes once', (_name, rows) => {
  const routes = rows.map(({ route }) => route);
  // A set keeps the first of equal names, so [A, B, A] would be compared with [A, B] and fail.
  expect(routes).toEqual([...new Set(routes)]);
});
