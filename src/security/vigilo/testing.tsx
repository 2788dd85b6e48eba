/*
 * Gives tests a small application with real navigation, in which a screen is opened by a caller
 * that records the answers. The stack starts on an empty screen, "Asking", and the tested screen
 * is put on top of it. `openForCaller` must run first, because it attaches the navigation
 * container that `removeScreen` then acts on.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AnalyticsContextProvider } from '@zq/analytics';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKProvider, type SDKConfiguration } from '@zq/core';
import type { ComponentType } from 'react';
import type { RouteName } from '@/shared/navigation/routes';
import type { AwaitedProps } from './awaitedScreen';

const Stack = createNativeStackNavigator();
const SITE = 'https://bank.test';
const configuration = { zqSiteBaseUrl: SITE, oobSiteBaseUrl: SITE, appType: 'PRI' } as SDKConfiguration;

/** Opens a screen with a caller that waits for its answer. Returns the list of the answers so far. */
export const openForCaller = <Props extends AwaitedProps>(
  route: RouteName,
  Screen: ComponentType<Props>,
  parameters: object,
): string[] => {
  // The container has to be there before the call to `navigate` below, which goes through its ref.
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <AnalyticsContextProvider value={{ trackScreen: {}, trackClick: {} }}>
          <ModalContextProvider>
            <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
              <Stack.Navigator>
                <Stack.Screen name="Asking">{() => null}</Stack.Screen>
                <Stack.Screen name={route} component={Screen as ComponentType} />
              </Stack.Navigator>
            </NavigationContainer>
          </ModalContextProvider>
        </AnalyticsContextProvider>
      </SDKProvider>,
    ),
  );
  // Filled by the callbacks below, which come after `parameters` and so replace callbacks of the
  // same name.
  const answers: string[] = [];
  act(() =>
    ReactNavigationHelper.navigate(route, {
      ...parameters,
      onTransactionApproved: () => {
        answers.push('approved');
        return false;
      },
      // True is recorded as "refused", false as "failed".
      onTransactionRefused: (isRefused: boolean) => answers.push(isRefused ? 'refused' : 'failed'),
      onBackPress: () => answers.push('left'),
    }),
  );
  // The same array grows with later answers, so a test can read it again after each action.
  return answers;
};

/** Removes the screen, as a link, the end of a session or the browser's back button does. */
export const removeScreen = () =>
  act(() => ReactNavigationHelper.dispatch(CommonActions.reset({ routes: [{ name: 'Asking' }] })));
