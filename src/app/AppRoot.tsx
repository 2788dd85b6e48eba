/*
 * Sets up what the whole application shares, then draws the root navigator inside it. The first
 * render fixes the SDK configuration and the global settings, before any child renders. Effects
 * then start the listeners, and their cleanups run when the window closes, which is also when the
 * session is ended. Navigation events go from the container to screen tracking, and actions that
 * no navigator handles go to the crash reports, stripped of customer data.
 */
import { NavigationContainer, type NavigationAction } from '@react-navigation/native';
import { AnalyticsContextProvider } from '@zq/analytics';
import {
  ContextualHelpProvider,
  ModalContextProvider,
  SharedStatusBar,
  TextScaleProvider,
  ThemeProvider,
  ToastMessage,
  setMaxFontSizeMultiplier,
  useComponentsTheme,
} from '@zq/components';
import { ENV, SDKProvider, storage, useClearSessionCookies } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { AppRating } from '@/home/rating/AppRating';
import { linking } from '@/links/linking';
import { forgetStart } from '@/links/useIncomingLinks';
import { LastConnectionToast } from '@/security/authentication/last-connection/LastConnectionToast';
import { analyticsConstant } from '@/shared/analytics';
import { userAgent, webviewUserAgent } from '@/shared/device/userAgent';
import { PressGuard } from '@/shared/navigation/PressGuard';
import { ScrollYProvider } from '@/shared/scroll/ScrollYContext';
import { handleExpiredSession } from '@/shared/session/session';
import { StoresContext, rootStore } from '@/shared/store/access';
import { setShortcut } from './device/shortcuts';
import { useSpotlight } from './device/spotlight';
import { useTabletOrientationLocker } from './device/useTabletOrientationLocker';
import { AnalyticsSetup } from './entry/AnalyticsSetup';
import { ErrorWrapper } from './ErrorWrapper';
import { KeyboardFrame } from './KeyboardFrame';
import { RootNavigator } from './navigation/RootNavigator';
import { acceptLanguage } from './setupSocle';
import { useScreenTracking } from './useScreenTracking';
import { registerNavigation } from './windows';

/**
 * A function, so that the values are read when AppRoot first renders and not when the module
 * loads.
 */
const sdkConfiguration = () => ({
  oobSiteBaseUrl: ENV.oobSiteBaseUrl,
  oobCertSnLastChar: ENV.oobCertSnLastChar,
  zqSiteBaseUrl: ENV.zqSiteBaseUrl,
  zqWebsiteBaseUrl: ENV.zqWebsiteBaseUrl,
  userAgent,
  webviewUserAgent,
  acceptLanguage,
  appType: 'PRI' as const,
});

/** Providers and services that all screens need, around the root navigator. */
export const AppRoot = () => {
  // The initializer runs once, which gives SDKProvider the same object on each render; a new one
  // would make everything that reads its context render again.
  const [configuration] = useState(sdkConfiguration);
  const theme = useComponentsTheme();
  const { onReady, onStateChange } = useScreenTracking();
  useClearSessionCookies(ENV.zqSiteBaseUrl);
  useSpotlight();
  useTabletOrientationLocker();
  // setShortcut returns the function that stops listening, and React calls it as the cleanup.
  // Wrapping the call in braces without a return would leave the listener running after the window
  // closes.
  useEffect(setShortcut, []);
  // Layout effects run before the passive effects of the same mount, so forgetStart comes before
  // the listeners that useEffect starts here.
  useLayoutEffect(forgetStart, []);
  // On Android, the program can go on without a window, and anybody may open the next one.
  useEffect(() => handleExpiredSession, []);
  // Used for its initializer, which runs once and during the render itself. An effect would come
  // after the children had already drawn with the old settings.
  useState(() => {
    storage.Global.setItem('isKwiboGaugeVisible', true);
    setMaxFontSizeMultiplier();
  });

  // The nesting order matters: a component can read just the contexts above it. The toasts and the
  // rating stand beside RootNavigator, inside NavigationContainer, so they outlast changes of
  // screen and still have the theme, the stores and navigation. ErrorWrapper is outermost and
  // catches what fails while the components below it render.
  return (
    <ErrorWrapper>
      <SDKProvider config={configuration}>
        <AnalyticsContextProvider value={analyticsConstant}>
          <StoresContext.Provider value={rootStore()}>
            <KeyboardFrame>
              <PressGuard>
                <SafeAreaProvider initialMetrics={initialWindowMetrics ?? windowWithoutInsets()}>
                  <NavigationContainer
                    ref={registerNavigation}
                    onReady={onReady}
                    onStateChange={onStateChange}
                    onUnhandledAction={handleUnhandledAction}
                    theme={theme.navigation}
                    linking={linking}
                    documentTitle={{
                      // A screen titled "Comptes" gives "Comptes – Ma Banque". Without a title,
                      // filter drops the empty part and "Ma Banque" stands alone, with no dash.
                      formatter: (options) => [options?.title, 'Ma Banque'].filter(Boolean).join(' – '),
                    }}
                  >
                    <ThemeProvider theme={theme}>
                      <TextScaleProvider>
                        <ContextualHelpProvider>
                          <ModalContextProvider>
                            <ScrollYProvider>
                              <SharedStatusBar />
                              <RootNavigator />
                              <LastConnectionToast />
                              <ToastMessage />
                              <AppRating />
                              <AnalyticsSetup />
                            </ScrollYProvider>
                          </ModalContextProvider>
                        </ContextualHelpProvider>
                      </TextScaleProvider>
                    </ThemeProvider>
                  </NavigationContainer>
                </SafeAreaProvider>
              </PressGuard>
            </KeyboardFrame>
          </StoresContext.Provider>
        </AnalyticsContextProvider>
      </SDKProvider>
    </ErrorWrapper>
  );
};

/**
 * Returns a window without insets. A browser reports its insets later. Most have none, so the first screen
 * doesn't wait for them.
 */
const windowWithoutInsets = () => {
  const { width, height } = Dimensions.get('window');
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
};

/**
 * Fields of an action that may be reported. The other parameters of screens can name customers and their
 * accounts.
 */
const NAMES_OF_SCREENS = ['name', 'screen', 'params'];

/**
 * An array as second argument of JSON.stringify keeps just the listed keys, at every depth. A
 * payload { name: 'MainAppSection', params: { screen: 'Loan', params: { id: 7 } } } is reported as
 * {"name":"MainAppSection","params":{"screen":"Loan","params":{}}}. Add a key to the list only if
 * its values can't identify a customer. An action without payload is reported by its type alone.
 */
const handleUnhandledAction = ({ type, payload }: NavigationAction) => {
  const details = payload ? ` with payload ${JSON.stringify(payload, NAMES_OF_SCREENS)}` : '';
  crashlytics.recordError(
    new Error(`The action '${type}'${details} was not handled by any navigator.`),
    'NavigationContainer#onUnhandledAction',
  );
};
