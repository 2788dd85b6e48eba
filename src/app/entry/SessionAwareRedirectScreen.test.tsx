import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { authAndNavigationServiceConfigurer } from '@/security/authentication/navigation/navigateWithAuthenticationTo';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { SessionAwareRedirectScreen } from './SessionAwareRedirectScreen';

jest.mock('@/security/authentication/navigation/navigateWithAuthenticationTo', () => ({
  authAndNavigationServiceConfigurer: jest.fn(),
}));

const Empty = () => null;
const Root = makeStack(Routes.AppEntryLoading, [
  { route: Routes.SessionAwareRedirect, screen: SessionAwareRedirectScreen },
  ...[Routes.AppEntryLoading, Routes.GaugeHome, Routes.ReportFeedback].map((route) => ({
    route,
    screen: Empty,
  })),
]);

const { navigationRef, navigate } = ReactNavigationHelper;
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const waitFor = (redirectRoute: RouteName) =>
  act(async () => navigate(Routes.SessionAwareRedirect, { redirectRoute, redirectWithAuth: true }));

/** Functions that end the sign-ins, in their order. A sign-in for the assistant always counts as given up. */
const signIns: (() => void)[] = [];
const endSignIn = (index: number) => act(async () => signIns[index]());

beforeEach(() => {
  jest.mocked(authAndNavigationServiceConfigurer).mockImplementation((name, params) => ({
    authenticate: () =>
      new Promise((resolve) => {
        signIns.push(() => resolve(name !== Routes.Kwibo));
      }),
    navigate: () => ReactNavigationHelper.push(name, params),
  }));
});

test('closes once its place has opened or its sign-in was given up, so that nobody returns to it', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
  const { AppEntryLoading, GaugeHome, ReportFeedback, SessionAwareRedirect, Kwibo } = Routes;
  act(() => navigate(GaugeHome));

  // A newer link uses the same waiting screen, with a sign-in of its own.
  await waitFor(Kwibo);
  await waitFor(ReportFeedback);
  await endSignIn(0);
  expect(openRoutes()).toEqual([AppEntryLoading, GaugeHome, SessionAwareRedirect]);
  await endSignIn(1);
  expect(openRoutes()).toEqual([AppEntryLoading, GaugeHome, ReportFeedback]);

  // A customer who gives up the sign-in returns to the screen below, or to the start if there is none.
  await waitFor(Kwibo);
  await endSignIn(2);
  expect(openRoutes()).toEqual([AppEntryLoading, GaugeHome, ReportFeedback]);
  await waitFor(Kwibo);
  act(() => ReactNavigationHelper.changeRootRoutes((routes) => routes.slice(-1)));
  await endSignIn(3);
  expect(openRoutes()).toEqual([AppEntryLoading]);
});
