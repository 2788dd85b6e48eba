/*
 * Renders the assistant's full screen in a real navigator and plays the part of its web page with
 * hand-made events. The steps build on each other: the page opens, reports its field, then fails,
 * and the close button is counted after each step. The last step presses that button and checks
 * the route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ENV, ReactNavigationHelper, SDKProvider } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { INPUT_FOCUSED } from './focusQuestionField';
import { KwiboFullScreen } from './KwiboFullScreen';

const configuration = {
  oobSiteBaseUrl: '',
  oobCertSnLastChar: '',
  zqSiteBaseUrl: ENV.zqSiteBaseUrl,
  zqWebsiteBaseUrl: '',
  userAgent: 'app',
  webviewUserAgent: 'app; webkit',
  acceptLanguage: 'fr-FR',
  appType: 'PRI' as const,
};

const { Navigator, Screen } = createNativeStackNavigator();
const Nothing = () => null;

test('shows a button to close the assistant until its page is ready, and again if the page fails', () => {
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <StoresContext.Provider value={createRootStore()}>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <ModalContextProvider>
              <Navigator>
                <Screen name={Routes.GaugeHome} component={Nothing} />
                <Screen name={Routes.Kwibo} component={KwiboFullScreen} />
              </Navigator>
            </ModalContextProvider>
          </NavigationContainer>
        </StoresContext.Provider>
      </SDKProvider>,
    ),
  );
  // The navigator starts on its first screen, `GaugeHome`. Opening the assistant from there gives
  // the close button a page to go back to.
  act(() => ReactNavigationHelper.navigate(Routes.Kwibo));
  const page = screen.getByTestId('web-view');
  // Searches again at each call, because the button comes and goes. `queryAllByRole` gives an
  // empty list when nothing matches, where `getByRole` would throw.
  const wayOut = () => screen.queryAllByRole('button', { name: 'Fermer' });

  expect(wayOut()).toHaveLength(1);
  // Once the page has its field, it has a close button of its own.
  fireEvent(page, 'message', {
    nativeEvent: { data: INPUT_FOCUSED, url: ENV.zqSiteBaseUrl, canGoBack: false },
  });
  expect(wayOut()).toHaveLength(0);

  // The error sets `hasWayOut` back to `fromNavBar`, which is false in full screen, so the button
  // returns even though the page was ready before.
  fireEvent(page, 'error', { nativeEvent: { code: -1009, description: '' } });
  expect(wayOut()).toHaveLength(1);
  fireEvent.press(wayOut()[0]);
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(Routes.GaugeHome);
});
