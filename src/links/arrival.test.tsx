/*
 * Tests how places open from outside, against a real navigation stack with empty screens. One
 * group puts routes on the stack, runs `beginArrival` and checks which routes are left. The others
 * call `openPlace` and check whether the place itself or the waiting screen comes to the front.
 * The order matters: the functions registered for signing in stay in the module under test, so the
 * test without them must run before those that register them.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper, RequestServiceBase, SessionManager } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { atHub, inTab } from '@/shared/navigation/inTab';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { noteCustomer } from '@/shared/session/session';
import {
  beginArrival,
  openPlace,
  registerNavigateWithAuthentification,
  registerSessionAwareRedirectRoute,
  type Place,
} from './arrival';

createRootStore();
const Empty = () => null;
/**
 * The stack starts with the entry screen, which is therefore at the bottom when a test opens
 * something. The screens draw nothing, because the tests look only at routes and their params.
 */
const Root = makeStack(
  Routes.AppEntryLoading,
  [
    Routes.AppEntryLoading,
    Routes.GaugeHome,
    Routes.MainAppSection,
    Routes.ReportFeedback,
    Routes.SessionAwareRedirect,
    Routes.OOBAuthentication,
    Routes.TelephoneSecuNonDeclare,
    OobRoutes.VALIDATE_TRANSACTION,
  ].map((route) => ({ route, screen: Empty })),
);

const { navigationRef, getCurrentRoute, navigate } = ReactNavigationHelper;
const open = (...place: Parameters<typeof openPlace>) => act(() => openPlace(...place));
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

// The tests share one navigation ref, so each gets a new container and with it a new stack. The
// background time is reset because the last test sets one that has expired.
beforeEach(() => {
  SessionManager.resetLastBackgroundTime();
  RequestServiceBase.abortAll();
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
});

/**
 * `inTab` calls the root screen `name`, while a `Place` calls it `screen`. The params, which name
 * the page inside the tab, are passed on as they are.
 */
const inTheTab = (...target: Parameters<typeof inTab>): Place => {
  const { name, params } = inTab(...target);
  return { screen: name, params };
};
const hub: Place = { screen: Routes.MainAppSection, params: atHub(Routes.Virements).params };
const feedback: Place = { screen: Routes.ReportFeedback };

// Each row gives the open routes from bottom to top, whether somebody is signed in, and the routes
// that must be left. Without a customer, the tabs close along with the sign-in; with one, only the
// sign-in closes.
test.each<[string, RouteName[], isSignedIn: boolean, RouteName[]]>([
  [
    'closes the tabs below a sign-in if nobody is signed in',
    [Routes.GaugeHome, Routes.MainAppSection, Routes.OOBAuthentication],
    false,
    [Routes.GaugeHome],
  ],
  [
    'leaves the start below if only the tabs were open',
    [Routes.MainAppSection, Routes.OOBAuthentication],
    false,
    [Routes.AppEntryLoading],
  ],
  [
    'closes a form in the tabs above a sign-in',
    [Routes.GaugeHome, Routes.OOBAuthentication, Routes.MainAppSection],
    false,
    [Routes.GaugeHome],
  ],
  [
    'closes the page about a phone to which a sign-in has led',
    [Routes.GaugeHome, Routes.MainAppSection, Routes.TelephoneSecuNonDeclare],
    false,
    [Routes.GaugeHome],
  ],
  [
    'keeps the tabs of a signed-in customer',
    [Routes.GaugeHome, Routes.MainAppSection, Routes.OOBAuthentication],
    true,
    [Routes.GaugeHome, Routes.MainAppSection],
  ],
])('a link %s', async (_name, opened, isSignedIn, left) => {
  if (isSignedIn) {
    noteCustomer();
  }
  const routes = opened.map((name) => ({ name }));
  // The index makes the last route the current one: three routes give index 2, so the third lies
  // on top.
  act(() => navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes })));
  await act(beginArrival);
  expect(openRoutes()).toEqual(left);
});

// Nothing is registered yet, so even `shouldAuthenticate` can't hold the place back.
test('opens every place at once until the application has a way to sign in', () => {
  open({ ...hub, shouldAuthenticate: true });
  expect(getCurrentRoute()?.name).toBe(Routes.MainAppSection);
});

describe('with a way to sign in', () => {
  beforeEach(() => {
    registerNavigateWithAuthentification(async () => {});
    registerSessionAwareRedirectRoute(Routes.SessionAwareRedirect);
  });

  // The last column lists for whom the waiting screen appears: an empty list means that the place
  // opens at once for anybody.
  test.each<[string, Place, whoWaits: ('nobody' | 'customer')[]]>([
    ['the first page of a tab asks for a sign-in if nobody is signed in', hub, ['nobody']],
    [
      'a page of a tab asks for a sign-in if nobody is signed in',
      inTheTab(Routes.Autres, Routes.AllRib),
      ['nobody'],
    ],
    ['a tab without a page asks for a sign-in if nobody is signed in', inTheTab(Routes.Accueil), ['nobody']],
    ['the agencies never ask for a sign-in', inTheTab(Routes.Accueil, Routes.FindAgency), []],
    [
      'a page of the bank never asks for a sign-in',
      inTheTab(Routes.Autres, Routes.GenericWebViewWithNavigationControls),
      [],
    ],
    ['a page outside the tabs never asks for a sign-in', feedback, []],
    [
      'a place can ask for a sign-in even if the customer is signed in',
      { ...feedback, shouldAuthenticate: true },
      ['nobody', 'customer'],
    ],
  ])('%s', (_name, place, whoWaits) => {
    // Opens the place and returns true if the waiting screen came up instead. The screen of the
    // tabs has no navigator of its own here, so the current route is the root screen and can be
    // compared with `place.screen`. The waiting screen must also carry the place in its params, so
    // that it can open it later.
    const isWaitedFor = () => {
      open(place);
      const { name, params } = getCurrentRoute()!;
      if (name === place.screen) {
        return false;
      }
      expect([name, params]).toEqual([
        Routes.SessionAwareRedirect,
        { redirectRoute: place.screen, redirectParams: place.params, redirectWithAuth: true },
      ]);
      return true;
    };
    // Must be measured before `noteCustomer`, because from then on somebody is signed in.
    const forNobody = isWaitedFor();
    noteCustomer();
    expect([forNobody, isWaitedFor()]).toEqual([whoWaits.includes('nobody'), whoWaits.includes('customer')]);
  });

  // Here the waiting screen takes the place of `GaugeHome`. Without `replace`, `GaugeHome` would
  // stay below it as a third route.
  test('the waiting screen replaces the screen that asked, if `replace` is true', () => {
    act(() => navigate(Routes.GaugeHome));
    open(hub, { replace: true });
    expect(openRoutes()).toEqual([Routes.AppEntryLoading, Routes.SessionAwareRedirect]);
  });

  // The params tell the two outcomes apart. `asked` has an extra field, and `toBe` compares
  // identity, so the test notices if the approval is opened again with the params of the place.
  test('an open approval returns to the front unchanged', () => {
    const approval = { screen: OobRoutes.VALIDATE_TRANSACTION, params: { transactionId: '12' } };
    const asked = { ...approval.params, startInAcceptState: true };
    act(() => navigate(approval.screen, asked));
    const openOver = (name: RouteName) => {
      act(() => navigate(name));
      open(approval);
      return getCurrentRoute();
    };
    open(approval);
    expect(getCurrentRoute()?.params).toBe(asked);
    expect(openOver(Routes.ReportFeedback)?.params).toBe(asked);
    // The approval has asked for this sign-in itself, so it stays on top.
    expect(openOver(Routes.OOBAuthentication)?.name).toBe(Routes.OOBAuthentication);

    // Ten minutes in the background count as expired. The old approval isn't reused then, and the
    // params are those of the place, without `startInAcceptState`.
    SessionManager.lastBackgroundTimeInMs = Date.now() - 600_000;
    open(approval);
    expect(getCurrentRoute()?.params).toEqual(approval.params);
  });
});
