/*
 * Opens payloads in a navigation container with empty screens and compares the root routes that
 * result. The single test runs as one story: unknown codes, registered codes, a campaign, a
 * replaced screen, the waiting screen and finally an external page. Each step starts from the
 * stack and the registered codes that the steps before it left, so the steps can't be reordered or
 * run alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper, openLinkInExternalBrowser } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { registerSessionAwareRedirectRoute } from './arrival';
import { getPathFromRedirectPayload, redirect, registerScreens, sessionAwareRedirect } from './redirect';

// Only the call that opens the browser is replaced. The rest of the package stays real, because
// the test relies on its navigation helper.
jest.mock('@zq/core', () => ({ ...jest.requireActual('@zq/core'), openLinkInExternalBrowser: jest.fn() }));

createRootStore();
const Root = createNativeStackNavigator();
const Empty = () => null;

/**
 * The first screen of a stack is its initial route, so the expected lists below start with
 * AppEntryLoading.
 */
const App = () => (
  <NavigationContainer
    ref={ReactNavigationHelper.navigationRef}
    onReady={ReactNavigationHelper.handleNavigationContainerReady}
  >
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="AppEntryLoading" component={Empty} />
      <Root.Screen name="MainAppSection" component={Empty} />
      <Root.Screen name="Kwibo" component={Empty} options={{ presentation: 'transparentModal' }} />
      <Root.Screen name="SessionAwareRedirect" component={Empty} />
      <Root.Screen name="ReportFeedback" component={Empty} />
    </Root.Navigator>
  </NavigationContainer>
);

const openRoutes = () => ReactNavigationHelper.navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * `void` drops the boolean result, so `act` gets a synchronous callback and applies the updates
 * before the next expectation.
 */
const open = (...payload: Parameters<typeof redirect>) => act(() => void redirect(...payload));

test('opens the place of a payload over the current screen, or instead of it', async () => {
  render(<App />);
  const payload = { DEB_idview: 'HOME' };
  // No code is registered yet, so the lookup finds nothing. This must come before
  // `registerScreens`, because the codes stay in a map of the module.
  expect([redirect(payload), sessionAwareRedirect(payload), getPathFromRedirectPayload(payload)]).toEqual([
    false,
    false,
    undefined,
  ]);

  registerScreens({
    HOME: () => ({ screen: 'MainAppSection', params: { screen: 'Accueil' }, path: 'accueil' }),
    FDB: () => ({ screen: 'ReportFeedback' }),
    KWB: () => ({ screen: 'Kwibo' }),
  });
  expect(getPathFromRedirectPayload(payload)).toBe('accueil');

  open({ ...payload, xtor: 'abc' });
  // `withCampaign` goes down one level for each `screen` that it finds. Here { screen: 'Accueil' }
  // has one, so the code is added beside it and once more in the nested parameters.
  expect(ReactNavigationHelper.getCurrentRoute()).toMatchObject({
    name: 'MainAppSection',
    params: { screen: 'Accueil', xtor: 'abc', params: { xtor: 'abc' } },
  });
  open({ DEB_idview: 'KWB' });
  // A transparent screen closes when another place opens, so it never lies below or above one.
  open({ DEB_idview: 'FDB', xtor: '' });
  expect(openRoutes()).toEqual(['AppEntryLoading', 'MainAppSection', 'ReportFeedback']);
  // An empty `xtor` is no campaign code, so the parameters of the link are passed on as they are,
  // here undefined.
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toBeUndefined();
  open(payload, { replace: true });
  // The replaced form is gone, and MainAppSection is listed once although it already lay beneath
  // the form.
  expect(openRoutes()).toEqual(['AppEntryLoading', 'MainAppSection']);

  registerSessionAwareRedirectRoute('SessionAwareRedirect');
  // `sessionAwareRedirect` returns without waiting for `arrive`, so the asynchronous `act` gives
  // that work time to go on.
  await act(async () => void sessionAwareRedirect(payload));
  expect(ReactNavigationHelper.getCurrentRoute()).toMatchObject({
    name: 'SessionAwareRedirect',
    params: { redirectPayload: payload },
  });
  open({ DEB_idview: 'FDB' }, { replace: true });
  // The waiting screen was on top and has given way to the form.
  expect(openRoutes()).toEqual(['AppEntryLoading', 'MainAppSection', 'ReportFeedback']);

  // This code is handled before the lookup, so it works without being registered.
  expect(redirect({ DEB_idview: 'EXTERNAL_URL', DEB_url: 'https://shop.test/' })).toBe(true);
  expect(openLinkInExternalBrowser).toHaveBeenCalledWith('https://shop.test/');
});
