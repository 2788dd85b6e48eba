/*
 * Tests the web view screen inside a real navigator, with a real root store and the application's
 * own providers. `openPage` builds that tree and returns the store. The tests then act as the
 * native web view by firing its events, such as a change of address, a message or an error, and
 * look at the current route, the props handed to the web view or calls to mocked services. Routes
 * are pushed through the shared navigation helper, so the stack beneath the page is known and
 * shows how far a close or a back step went.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ModalContextProvider, lightTheme, themeWrapper } from '@zq/components';
import {
  Deferred,
  ENV,
  Fetcher,
  ReactNavigationHelper,
  SDKProvider,
  noteSignIn,
  useClearSessionCookies,
} from '@zq/core';
import { analytics, cookies, files, perf } from '@zq/platform';
import type { ReactElement } from 'react';
import { StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { methods } from './bridge/methods';
import { WebViewPaths } from './WebViewPaths';
import { WebViewPRI } from './WebViewPRI';
import { WebViewScreen, type WebViewParameters } from './WebViewScreen';

/**
 * Accessibility label of the header's arrow, by which the tests find it.
 */
const BACK = "Retour à l'écran précédent";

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

/** Opens a page. Below it lie a sign-in screen and the signed-in part of the application. */
const openPage = (params: WebViewParameters, route: string = Routes.ZoneSecu) => {
  const store = createRootStore();
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <StoresContext.Provider value={store}>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <ModalContextProvider>
              <Navigator>
                <Screen name={Routes.MainAppSection} component={Nothing} />
                <Screen name={Routes.VKAuthentication} component={Nothing} />
                <Screen name={Routes.ZoneSecu} component={WebViewScreen as never} />
                <Screen name={Routes.Aide} component={WebViewScreen as never} />
                <Screen name={OobRoutes.VALIDATE_TRANSACTION} component={Nothing} />
              </Navigator>
            </ModalContextProvider>
          </NavigationContainer>
        </StoresContext.Provider>
      </SDKProvider>,
      { top: 47, bottom: 34, left: 44, right: 48 },
    ),
  );
  // The navigator starts on its first screen, so the stack becomes main section, sign-in, page.
  // One step back therefore ends on the sign-in screen, and only a jump home ends on the main
  // section, which lets tests tell the two apart.
  act(() => {
    ReactNavigationHelper.push(Routes.VKAuthentication);
    ReactNavigationHelper.push(route, params);
  });
  return store;
};

const currentRoute = () => ReactNavigationHelper.getCurrentRoute()?.name;

/**
 * Hidden elements are included because some tests send events to the page while another screen
 * covers it.
 */
const view = () => screen.getByTestId('web-view', { includeHiddenElements: true });
const moveTo = (canGoBack: boolean) =>
  fireEvent(view(), 'navigationStateChange', { url: `${ENV.zqSiteBaseUrl}/a`, canGoBack });
/**
 * Sends messages as the page at `url` would. The default address is on the bank's own site, which
 * the bridge requires before it obeys a call such as `rejeuParcours`.
 */
const post = (messages: object | object[], url = `${ENV.zqSiteBaseUrl}/swm/zone.html`) =>
  act(async () => {
    // The whole list is fired within one `act`, so React doesn't get to finish its updates between
    // two messages. Tests of calls in quick succession depend on that.
    for (const message of [messages].flat()) {
      const data = JSON.stringify(message);
      fireEvent(view(), 'message', { nativeEvent: { data, url, canGoBack: false } });
    }
  });
/**
 * Covers the page with the approval screen. The parameters matter: `onTransactionRefused` marks an
 * approval that the page itself asked for, and none stands for one that came from a push.
 */
const approve = (params?: object) =>
  act(() => ReactNavigationHelper.push(OobRoutes.VALIDATE_TRANSACTION, params));
/** Calls methods one right after the other. */
const say = (names: string | string[], url?: string) =>
  post(
    [names].flat().map((nativeInteraction) => ({ nativeInteraction })),
    url,
  );

test('requests a page once, with the user agent of the application', () => {
  openPage({ url: '/icd/pch/faq', params: { theme: 'carte' } });
  const { source, userAgent } = view().props;
  expect(userAgent).toBe('app; webkit');
  expect(source).toEqual({
    uri: `${ENV.zqSiteBaseUrl}/icd/pch/faq?theme=carte`,
    method: 'GET',
    headers: { 'Accept-Language': 'fr-FR', 'User-Agent': 'app; webkit' },
  });
  // This makes the screen render again. `toBe` then compares identity, so a source rebuilt with
  // equal contents would fail too.
  moveTo(true);
  expect(view().props.source).toBe(source);
});

test.each([
  ['below a header, a page keeps clear of the other three edges', {}, [0, 34, 44, 48]],
  ['without a header, a page keeps clear of all edges', { headerShown: false }, [47, 34, 44, 48]],
  ['a page that asks for the whole screen gets it', { headerShown: false, shouldHandleSafeArea: false }, []],
])('%s', (_, params, room) => {
  openPage({ url: '/a', ...params });
  const { flex, ...margins } = StyleSheet.flatten(
    screen.UNSAFE_getByType(WebViewPRI).parent!.props.style as ViewStyle,
  );
  // The margins are compared by position, in the order top, bottom, left, right, so the result
  // depends on the order of the keys in the screen's style. With a header the top is 0 instead of
  // 47, and a page with the whole screen has no margins at all.
  expect([flex, ...Object.values(margins)]).toEqual([1, ...room]);
});

test('shows the usual error if another page has asked for this one without an address', () => {
  // There are parameters but no `url`, so the screen has to show its error instead of mounting a
  // web view.
  openPage({ params: { theme: 'carte' } });
  fireEvent.press(screen.getByRole('button', { name: 'Plus de détail' }));
  expect(screen.getByText('La page n’a pas d’adresse.')).toBeOnTheScreen();
  expect(screen.queryByTestId('web-view')).toBeNull();
  // It could never work.
  expect(screen.queryByRole('button', { name: 'Réessayer' })).toBeNull();
});

test('opens no page while the session of an earlier run could show its customer there, but keeps an open one', async () => {
  const late = new Deferred<never[]>();
  // The reading of the cookies stays pending until `late` resolves, which keeps the screen in its
  // waiting state for the first check.
  jest.spyOn(cookies, 'read').mockReturnValueOnce(late.promise);
  renderHook(() => useClearSessionCookies(ENV.zqSiteBaseUrl));
  openPage({ url: '/kwibo.html' });
  expect(screen.queryByTestId('web-view')).toBeNull();
  late.resolve([]);
  expect(await screen.findByTestId('web-view')).toBeOnTheScreen();
  // A form for a lost card would otherwise lose what was typed.
  const removal = new Deferred<void>();
  // Starts a second wait, now with the page already mounted. Unmounting it here would lose its
  // state, so the web view has to stay.
  act(() => Fetcher.holdUntil(removal.promise));
  expect(screen.getByTestId('web-view')).toBeOnTheScreen();
  // Settles the promise before the test ends, so that `Fetcher` isn't left waiting.
  await act(async () => removal.resolve());
});

test('gives an open page on an iPhone the session of a new sign-in, without loading it again', () => {
  openPage({ url: '/a' });
  const { source, injectedJavaScript } = view().props;
  // An ordinary render must leave the script as it was, otherwise the change after the sign-in
  // would prove nothing.
  moveTo(true);
  expect(view().props.injectedJavaScript).toBe(injectedJavaScript);
  // The web view copies the cookies whenever the script changes.
  act(noteSignIn);
  expect(view().props.injectedJavaScript).not.toBe(injectedJavaScript);
  expect(view().props.source).toBe(source);
});

test('a page that still loads its pictures can be pressed', () => {
  openPage({ url: '/a' });
  const { renderLoading } = view().props as { renderLoading: () => ReactElement<ViewProps> };
  expect(renderLoading().props.pointerEvents).toBe('none');
});

test('hides Android’s own error page while a page that failed loads again', () => {
  openPage({ url: '/a' });
  // Reads the props afresh at each call, because `renderLoading` is replaced when a retry begins
  // and again when loading starts.
  const background = () => {
    const { renderLoading } = view().props as { renderLoading: () => ReactElement<ViewProps> };
    return StyleSheet.flatten(renderLoading().props.style).backgroundColor;
  };
  const { renderError } = view().props as { renderError: () => ReactElement<{ onRetry: () => void }> };
  // Pressing retry sets the retrying state before the reload, so the loading view has the page's
  // background from then on. The `loadStart` below ends that state, and the background is gone
  // again.
  act(() => renderError().props.onRetry());
  expect(background()).toBe(lightTheme.components.common.pageBackground.backgroundColor);
  fireEvent(view(), 'loadStart', { nativeEvent: { url: `${ENV.zqSiteBaseUrl}/a`, canGoBack: false } });
  expect(background()).toBeUndefined();
});

test('with `manageHeaderLeftDynamically`, shows the arrow only while the page can go back', () => {
  openPage({ url: '/a', manageHeaderLeftDynamically: true });
  expect(screen.queryByLabelText(BACK)).toBeNull();
  moveTo(true);
  expect(screen.getByLabelText(BACK)).toBeTruthy();
  moveTo(false);
  expect(screen.queryByLabelText(BACK)).toBeNull();
});

// If the page can go back, the arrow uses the page's own history and the route stays. If it can't,
// the screen closes and the sign-in screen appears. With `goBackHome` the arrow goes to the main
// section even though the page could go back.
test.each([
  [false, true, Routes.ZoneSecu],
  [false, false, Routes.VKAuthentication],
  [true, true, Routes.MainAppSection],
])('the arrow (goBackHome: %s, canGoBack: %s) leads to %s', (goBackHome, canGoBack, expected) => {
  openPage({ url: '/a', goBackHome });
  moveTo(canGoBack);
  fireEvent.press(screen.getByLabelText(BACK));
  expect(currentRoute()).toBe(expected);
});

test('only a swipe from the edge closes a page, because others belong to its sliders', () => {
  openPage({ url: '/a' });
  expect(ReactNavigationHelper.getCurrentOptions()).toMatchObject({ fullScreenGestureEnabled: false });
});

test.each([
  [false, false],
  [true, true],
])(
  'while the page can go back, a swipe from the edge leaves its screen (goBackHome: %s): %s',
  (goBackHome, leaves) => {
    openPage({ url: '/a', goBackHome });
    moveTo(true);
    expect(ReactNavigationHelper.getCurrentOptions()).toMatchObject({ gestureEnabled: leaves });
    // The swipe belongs either to the screen or to the page's history, so the two settings must be
    // opposites while the page can go back. If both were on, one swipe could trigger either.
    expect(view().props.allowsBackForwardNavigationGestures).toBe(!leaves);
    moveTo(false);
    expect(ReactNavigationHelper.getCurrentOptions()).toMatchObject({ gestureEnabled: true });
  },
);

test('runs the action that is chosen in the menu of a page', async () => {
  const choose = jest.fn();
  openPage({ url: '/a', contextMenu: { rubriques: [{ titre: 'Un' }, { titre: 'Deux', action: choose }] } });
  fireEvent.press(screen.getByLabelText("Plus d'actions possibles"));
  fireEvent.press(await screen.findByRole('button', { name: 'Deux' }));
  expect(choose).toHaveBeenCalledTimes(1);
});

test('only a page on the bank’s own site can end a security zone', async () => {
  const { zoneSecuStore } = openPage({ url: '/swm/zone.html' });
  const end = jest.fn();
  void zoneSecuStore.visible.hold('/swm/zone.html').then(end);

  // The path is the right one but the site is not, so this fails if only the path is compared.
  await say('rejeuParcours', 'https://bank.test.example/swm/zone.html');
  // `toString` is inherited by plain objects, so looking up a method by name without checking for
  // an own property would find it. `constructor` plays the same part as a `perfId` in the next
  // test.
  await say('toString');
  expect(end).not.toHaveBeenCalled();

  await say('rejeuParcours');
  expect(end).toHaveBeenCalledWith(true);
  expect(currentRoute()).toBe(Routes.MainAppSection);
});

test('ignores events of a page with missing or unknown values', async () => {
  openPage({ url: '/a' });
  await post({ event: 'WebVitalsJSEvent' });
  await post({ event: 'CustomEndPerfJSEvent', perfId: 'constructor' });
  expect(currentRoute()).toBe(Routes.ZoneSecu);
});

test('reports pages to the analytics without the customer’s data', () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  openPage({ url: '/a' });
  // The address carries data in two places. The query `?jeton=1` has to go, and so does the last
  // part of the fragment, `0042`, while `#/plafond` stays.
  const page = { url: `${ENV.zqSiteBaseUrl}/carte.html?jeton=1#/plafond/0042`, canGoBack: false };
  const told = `${ENV.zqSiteBaseUrl}/carte.html#/plafond`;
  // Until a page has a title, Android reports its address instead, in one of several forms.
  const titles = {
    [page.url]: told,
    'bank.test/carte.html#/plafond/0042': 'bank.test/carte.html#/plafond',
    'bank.test:8443/carte.html?compte=00 42': 'bank.test:8443/carte.html',
    '[::1]/?compte=0042': '[::1]/',
    'Ouverture de bank.test/carte.html#/plafond/0042': 'Ouverture de bank.test/carte.html#/plafond',
    'Plafond & carte': 'Plafond & carte',
  };
  for (const title of Object.keys(titles)) {
    fireEvent(view(), 'navigationStateChange', { ...page, title });
  }
  // The calls are compared as a whole and in order, so a title that is skipped or reported twice
  // fails as well. The last title contains no address and has to arrive unchanged.
  expect(logEvent.mock.calls).toEqual(
    Object.values(titles).map((title) => ['WebView', { ...page, url: told, title }]),
  );
});

test('a page that closes itself twice leaves the screen beneath open', async () => {
  openPage({ url: '/a' });
  // Both calls arrive before the screen has gone. If the second one closed a screen too, the
  // sign-in screen would be removed and the main section would show.
  await say(['endWebview', 'endWebview']);
  expect(currentRoute()).toBe(Routes.VKAuthentication);
});

test.each<[opens: string, when: string, route: string, cover: (() => void) | undefined, calls: string[]]>([
  ['opens', 'in front', Routes.Aide, undefined, []],
  ['opens', 'that has just closed itself', Routes.Aide, undefined, ['endWebview']],
  ['opens', 'whose own approval is open', Routes.Aide, () => approve({ onTransactionRefused() {} }), []],
  ['opens', 'of a security zone that has ended', Routes.ZoneSecu, () => approve(), ['sortieZS']],
  ['doesn’t open', 'below an approval from a push', Routes.Aide, () => approve(), []],
])('%s another place for a page %s', async (opens, _, route, cover, calls) => {
  openPage({ url: '/a' }, route);
  cover?.();
  // `mockReset` leaves an empty function, so the attempt is counted but no screen opens. The cover
  // is already in place by then.
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockReset();
  await say([...calls, 'ecrireMessage']);
  expect(navigate).toHaveBeenCalledTimes(opens === 'opens' ? 1 : 0);
  navigate.mockRestore();
});

test.each<[string, () => void, number]>([
  ['waits until the customer comes back to the page', () => ReactNavigationHelper.back(), 1],
  [
    'is dropped if the page closes before',
    () =>
      ReactNavigationHelper.changeRootRoutes((routes) => routes.filter(({ name }) => name !== Routes.Aide)),
    0,
  ],
])('a signature that a page asks for behind another screen %s', async (_, goOn, times) => {
  // The method is replaced in the table of the bridge, so the test counts when it runs without
  // starting a signature.
  const sign = jest.spyOn(methods, 'signature').mockReset();
  openPage({ url: '/a' }, Routes.Aide);
  approve();
  await say('signature');
  expect(sign).not.toHaveBeenCalled();
  await act(async () => goOn());
  expect(sign).toHaveBeenCalledTimes(times);
});

test.each([
  ['opens a document that a page has asked for', () => {}, 1],
  ['opens no document once its page has closed', () => ReactNavigationHelper.back(), 0],
])('%s', async (_, leave, times) => {
  // Holds the download open, so that `leave` runs between the page's request and the answer.
  const download = new Deferred<{ status: number; headers: Record<string, string> }>();
  jest.spyOn(files, 'download').mockReturnValue(download.promise);
  const openPdf = jest.spyOn(files, 'openPdf').mockReset();
  openPage({ url: '/a' }, Routes.Aide);
  await say('ouvrirPDF');
  act(leave);
  await act(async () => download.resolve({ status: 200, headers: { 'content-type': 'application/pdf' } }));
  expect(openPdf).toHaveBeenCalledTimes(times);
});

test.each([
  ['the page that locks a card', '/icd/gkb/blocage-carte-authsec.html#/blocage-edit', ['cards']],
  [
    'a page about an option',
    '/ouvrir-compte-bancaire-en-ligne/moyens-paiement/personnaliser-carte-bancaire',
    ['cards'],
  ],
  ['a page of the ceilings', '/icd/crtes/crtes-plafond-paiement.html', ['cards', 'ceilings']],
  ['the page that renames accounts', WebViewPaths.accountSettings(), ['accounts']],
  ['a page of the help', WebViewPaths.aide(), []],
])(
  'clears what %s can change while it is in front, not when the customer leaves it',
  (_, address, changed) => {
    const store = openPage({ url: '/a' }, Routes.Aide);
    // The recording begins after the page has opened, so the list holds only what the address
    // below causes. For a page of the ceilings it is cards and ceilings after loading, the same
    // two while covered, and four entries after the return.
    const cleared: string[] = [];
    jest.spyOn(store.cardHubStore, 'clear').mockImplementation(() => cleared.push('cards'));
    jest.spyOn(store.plafondCardStore, 'clear').mockImplementation(() => cleared.push('ceilings'));
    jest.spyOn(store, 'resetCBO').mockImplementation(() => cleared.push('accounts'));
    fireEvent(view(), 'navigationStateChange', { url: ENV.zqSiteBaseUrl + address, canGoBack: false });
    expect(cleared).toEqual(changed);
    // The next screen has already requested its data when this one loses the focus.
    approve();
    expect(cleared).toEqual(changed);
    act(() => ReactNavigationHelper.back());
    expect(cleared).toEqual([...changed, ...changed]);
  },
);

test('clears nothing for a page that loads after the customer has gone on, until they return to it', () => {
  const store = openPage({ url: '/a' }, Routes.Aide);
  const resetCBO = jest.spyOn(store, 'resetCBO');
  approve();
  const url = ENV.zqSiteBaseUrl + WebViewPaths.accountSettings();
  // The address arrives while the approval is in front. It has to be remembered, because the
  // clearing is due only when the page gets the focus back.
  fireEvent(view(), 'navigationStateChange', { url, canGoBack: false });
  expect(resetCBO).not.toHaveBeenCalled();
  act(() => ReactNavigationHelper.back());
  expect(resetCBO).toHaveBeenCalledTimes(1);
});

test('keeps the title that a page has set until the screen shows another page', async () => {
  openPage({ url: '/a', webViewTitle: 'Aide', manageHeaderLeftDynamically: true });
  expect(screen.getByText('Aide')).toBeTruthy();
  // `parameters` is JSON text inside the message, which is itself sent as JSON, so it is parsed
  // twice. The step after it makes the arrow appear and so updates the header, which must not
  // bring the old title back.
  await post({ nativeInteraction: 'initBarreNavigation', parameters: '{"libelle":"Mes documents"}' });
  moveTo(true);
  expect(screen.getByText('Mes documents')).toBeTruthy();

  // `setParams` merges, so `webViewTitle` is still `Aide` and only the address changes. The screen
  // stays mounted, which is why the page's title has to be dropped explicitly.
  act(() => ReactNavigationHelper.dispatch(CommonActions.setParams({ url: '/b' })));
  expect(screen.getByText('Aide')).toBeTruthy();
});

test('reports the loading time of a page once', async () => {
  const trace = { start: jest.fn(async () => {}), putAttribute: jest.fn(), stop: jest.fn(async () => {}) };
  jest.spyOn(perf, 'newTrace').mockReturnValue(trace);
  openPage({ url: '/a' });
  fireEvent(view(), 'loadStart', { nativeEvent: { url: `${ENV.zqSiteBaseUrl}/a`, canGoBack: false } });
  // The identifier is generated by the screen, so it is taken from the call that creates the
  // trace. The page knows it only through the injected script and sends it back in its message.
  const perfId = jest.mocked(perf.newTrace).mock.calls[0][0];
  expect(view().props.injectedJavaScript).toContain(perfId);

  await post({ event: 'CustomEndPerfJSEvent', perfId });
  await post({ event: 'CustomEndPerfJSEvent', perfId });
  // An error after the end of the measurement must not stop the trace again, just like the
  // repeated message.
  fireEvent(view(), 'error', { nativeEvent: { code: -2, description: '' } });
  // Sets ignore order and repetition, so this checks only which steps are recorded. The single
  // `stop` is checked separately.
  expect(new Set(trace.putAttribute.mock.calls.map(([step]) => step))).toEqual(
    new Set(['step_1_startlayout', 'step_2_onloadstart', 'step_3']),
  );
  expect(trace.stop).toHaveBeenCalledTimes(1);
});
