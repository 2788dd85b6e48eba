/*
 * Renders three kinds of web view, collects the scripts that each of them gets, and checks these
 * with ESLint without running them. `collectScripts` takes two scripts from the props of the view
 * and the others from a spy on the native command. `faultsOf` then reports syntax newer than 2015
 * and globals that aren't in the list. A last test does the same for an answer sent by `callPage`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ENV, SDKProvider, type SDKConfiguration } from '@zq/core';
import { WholeText, permissions } from '@zq/platform';
import { Linter } from 'eslint/universal';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { remoteConfig } from '@/shared/remote-config';
import { StoresContext } from '@/shared/store/access';
import { KwiboView } from '../assistant/KwiboView';
import { callPage } from './bridge/callPage';
import { WebViewScreen } from './WebViewScreen';

/** Names that our scripts can use without `window`. Each web view of Android 7 knows them. */
const GLOBALS = [
  'NodeFilter',
  'MutationObserver',
  'ReactNativeWebView',
  'addEventListener',
  'clearTimeout',
  'console',
  'document',
  'getComputedStyle',
  'location',
  'setTimeout',
  'window',
];

const linter = new Linter();

/** Returns the reasons why a web view of Android 7 would skip a script. It has the JavaScript of 2015. */
const faultsOf = (script: string): string[] =>
  linter
    .verify(script, {
      languageOptions: {
        ecmaVersion: 2015,
        sourceType: 'script',
        globals: Object.fromEntries(GLOBALS.map((name) => [name, 'readonly'])),
      },
      rules: { 'no-undef': 'error' },
    })
    .map(({ message, line }) => `${message} ${script.split('\n')[line - 1]}`);

/**
 * The command comes from the mock of the library, where a spy can see what the view injects.
 */
const { commands } = jest.requireMock<{ commands: { injectJavaScript: (script: string) => void } }>(
  'react-native-webview',
);
const { Navigator, Screen } = createNativeStackNavigator();
const configuration = { zqSiteBaseUrl: ENV.zqSiteBaseUrl } as SDKConfiguration;

/** Opens a page, goes back within it, and returns all scripts that it gets. */
const collectScripts = async (Page: ComponentType): Promise<string[]> => {
  const scripts: string[] = [];
  // Each call of this function points the spy at its own array, so scripts of different pages
  // don't mix.
  jest.spyOn(commands, 'injectJavaScript').mockImplementation((script) => scripts.push(script));
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <StoresContext.Provider value={createRootStore()}>
          <NavigationContainer>
            <ModalContextProvider>
              <Navigator>
                <Screen name="Page" component={Page} initialParams={{ url: '/a' }} />
              </Navigator>
            </ModalContextProvider>
          </NavigationContainer>
        </StoresContext.Provider>
      </SDKProvider>,
    ),
  );
  const view = screen.getByTestId('web-view');
  const nativeEvent = { url: `${ENV.zqSiteBaseUrl}/a`, canGoBack: true };
  // `loadEnd` wraps the state of the page in an event, whereas `navigationStateChange` below takes
  // the state itself.
  await act(async () => fireEvent(view, 'loadEnd', { nativeEvent }));
  fireEvent(view, 'navigationStateChange', nativeEvent);
  // `queryAll` returns an empty list for a page without this arrow, where `getAll` would throw.
  screen.queryAllByLabelText("Retour à l'écran précédent").forEach((arrow) => fireEvent.press(arrow));
  // The empty text stands in if a view sets no such script. It has no faults, and keeps the number
  // of scripts predictable.
  const { injectedJavaScript, injectedJavaScriptBeforeContentLoaded = '' } = view.props;
  return [injectedJavaScriptBeforeContentLoaded, injectedJavaScript, ...scripts];
};

// The number includes the two scripts from the props: 4 means two injected ones, 3 means one.
test.each<[string, ComponentType, number]>([
  ['a page of the bank', WebViewScreen as ComponentType, 4],
  ['the assistant', () => <KwiboView fromNavBar headerShown shouldHandleSafeArea />, 3],
  ['a read-only text', () => <WholeText html="<p>500 €</p>" loading={null} />, 3],
])('a web view of Android 7 can run all scripts for %s', async (_, Page, count) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  // Turns on whatever is read through `getBoolean`, so scripts that depend on such a setting are
  // checked too.
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  const scripts = await collectScripts(Page);
  // Without this, a script that was never collected would pass as one without faults.
  expect(scripts).toHaveLength(count);
  expect(scripts.flatMap(faultsOf)).toEqual([]);
});

// Before ECMAScript 2019, U+2028 and U+2029 ended a line even within quotes, so a literal that
// held them unescaped was a syntax error.
test('a web view of Android 7 can read an answer with a separator of lines', () => {
  const answers: string[] = [];
  // `receive` becomes a parameter, as the rule `no-undef` would otherwise report it.
  const injectJavaScript = (script: string) => void answers.push(`(function (receive) { ${script} })`);
  callPage({ injectJavaScript }, 'receive', '\u2028', { libelle: '\u2028\u2029' });
  expect(answers.flatMap(faultsOf)).toEqual([]);
});
