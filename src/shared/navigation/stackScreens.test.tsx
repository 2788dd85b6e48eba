/*
 * Drives small navigators made with makeStack through React Navigation's own actions and compares
 * the resulting routes, keys and params. The screens draw nothing, so only the test about messages
 * looks at rendered text. All tests share one navigationRef, so each renders its container before
 * it navigates. A root state that is saved and later passed to resetRoot stands for a browser's
 * arrow.
 */
import { CommonActions, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render, screen, within } from '@testing-library/react-native';
import { ModalContextProvider, showErrorModal } from '@zq/components';
import { ReactNavigationHelper, RequestServiceBase } from '@zq/core';
import { View } from 'react-native';
import { makeStack } from './stackScreens';

const Empty = () => null;
const Contact = makeStack('ContactHub', [
  { route: 'ContactHub', screen: Empty },
  { route: 'Aide', screen: Empty },
  { route: 'Emergency', screen: Empty },
]);
/**
 * The router takes a stack that starts at AppEntryLoading for the root, and a reset of it notes no
 * page as closed. A reset of Contact does.
 */
const Root = makeStack('AppEntryLoading', [
  { route: 'AppEntryLoading', screen: Empty },
  { route: 'Contact', screen: Contact },
  { route: 'Kwibo', screen: Empty },
  { route: 'UpdateApplication', screen: Empty },
]);

const Nested = makeStack('AppEntryLoading', [
  { route: 'AppEntryLoading', screen: Empty },
  { route: 'MainAppSection', screen: Root },
]);

const { navigate, dispatch, getCurrentRoute, navigationRef } = ReactNavigationHelper;

const renderRoot = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );

/** Opens the help from the hub. Returns the state to which a browser's arrow can lead back. */
const visitHelp = () => {
  renderRoot();
  act(() => navigate('Contact', { screen: 'ContactHub' }));
  act(() => navigate('Aide'));
  return navigationRef.getRootState();
};

test('returns to a screen that is already open, at every depth', () => {
  renderRoot();
  act(() => navigate('Contact', { screen: 'Aide', initial: false }));
  act(() => navigate('Contact', { screen: 'Emergency' }));
  act(() => navigate('Kwibo'));
  // Contact lies below Kwibo, and Aide below Emergency. Both stacks must pop, because
  // toMatchObject also compares the lengths of arrays and would fail on a leftover route.
  act(() => navigate('Contact', { screen: 'Aide', params: { id: 2 } }));

  expect(navigationRef.getRootState()).toMatchObject({
    routes: [
      { name: 'AppEntryLoading' },
      { name: 'Contact', state: { routes: [{ name: 'ContactHub' }, { name: 'Aide' }] } },
    ],
  });
  expect(getCurrentRoute()?.params).toEqual({ id: 2 });
});

test('on an iPhone, shows messages over the assistant and over the screens opened from it', () => {
  const Application = makeStack('AppEntryLoading', [
    { route: 'AppEntryLoading', screen: Empty },
    { route: 'KwiboWebViewPanel', screen: Empty },
    { route: 'VKAuthentication', screen: Empty },
  ]);
  render(
    <ModalContextProvider>
      <View testID="screens">
        <NavigationContainer ref={navigationRef}>
          <Application />
        </NavigationContainer>
      </View>
    </ModalContextProvider>,
  );
  // The provider draws its own message outside this view, so a match inside comes from a screen's
  // frame.
  const isOnScreen = () => within(screen.getByTestId('screens')).queryByText('Code erroné') !== null;

  act(() => showErrorModal({ message: 'Code erroné' }));
  expect(isOnScreen()).toBe(false);
  act(() => navigate('KwiboWebViewPanel'));
  expect(isOnScreen()).toBe(true);
  act(() => navigate('VKAuthentication'));
  // The panel and the sign-in above it both count as windows now, but only one may show the
  // message.
  expect(screen.getAllByText('Code erroné')).toHaveLength(1);
  expect(isOnScreen()).toBe(true);
});

test.each([
  ['navigate', (name: string, params: object) => navigate(name, params)],
  ['popTo', (name: string, params: object) => dispatch(StackActions.popTo(name, params))],
])('`%s` reaches a place again, even if it gets the same object a second time', (_, open) => {
  // Both calls get this one object. The router passes on fresh copies, the innermost with empty
  // params; otherwise the second call would leave Aide in front.
  const hub = { screen: 'Contact', params: { screen: 'ContactHub' } };
  render(
    <NavigationContainer ref={navigationRef}>
      <Nested />
    </NavigationContainer>,
  );
  act(() => open('MainAppSection', hub));
  act(() => navigate('Aide'));
  expect(getCurrentRoute()?.name).toBe('Aide');
  act(() => open('MainAppSection', hub));
  expect(getCurrentRoute()?.name).toBe('ContactHub');
});

test('with `beginsAnew`, navigating to an open page starts it again, and going back doesn’t', () => {
  const Pages = makeStack('AppEntryLoading', [
    { route: 'AppEntryLoading', screen: Empty },
    { route: 'Documents', screen: Empty, beginsAnew: true },
    { route: 'Kwibo', screen: Empty },
  ]);
  render(
    <NavigationContainer ref={navigationRef}>
      <Pages />
    </NavigationContainer>,
  );
  const key = () => getCurrentRoute()!.key;
  act(() => navigate('Documents', { url: '/a' }));
  const first = key();
  // Leaves the key as it is, but adds a param that must be gone once the page starts again.
  act(() => dispatch(CommonActions.setParams({ contextMenu: {} })));
  act(() => navigate('Kwibo'));
  act(() => ReactNavigationHelper.back());
  expect(key()).toBe(first);

  act(() => navigate('Kwibo'));
  act(() => navigate('Documents', { url: '/a' }));
  expect(key()).not.toBe(first);
  expect(getCurrentRoute()?.params).toEqual({ url: '/a' });
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});

test('a screen gets new parameters from callers outside its stack, and none from inside', () => {
  renderRoot();
  const place = { screen: 'Aide', initial: false };
  act(() => navigate('Contact', place));
  const { params } = getCurrentRoute()!;
  // The place has no params, so this object comes from the router's copy. Each call makes another,
  // hence the comparison by identity below.
  expect(params).toEqual({});
  act(() => navigate('Contact', place));
  expect(getCurrentRoute()?.params).not.toBe(params);
  // Contact handles this itself. Without a nested place nothing is copied, so the params are
  // undefined, not empty.
  act(() => navigate('Aide'));
  expect(getCurrentRoute()?.params).toBeUndefined();
});

test('a browser’s arrows bring back the pages of a customer until the session ends', () => {
  renderRoot();
  const startAnew = () => navigationRef.resetRoot({ routes: [{ name: 'AppEntryLoading' }] });
  act(() => navigate('Contact', { screen: 'Aide', params: { id: 2 } }));
  const visited = navigationRef.getRootState();

  act(startAnew);
  act(() => navigationRef.resetRoot(visited));
  expect(getCurrentRoute()).toMatchObject({ name: 'Aide', params: { id: 2 } });

  // The session ends. A page that is still open stays open, but a closed one doesn't come back.
  RequestServiceBase.abortAll();
  act(() => navigationRef.resetRoot(visited));
  expect(getCurrentRoute()?.name).toBe('Aide');
  act(startAnew);
  // The saved pages were closed after the session ended, so they count as a former customer's and
  // the root opens just its first screen.
  act(() => navigationRef.resetRoot(visited));
  expect(navigationRef.getRootState()).toMatchObject({ routes: [{ name: 'AppEntryLoading' }] });
});

test('a browser’s arrows don’t bring back steps that the application has closed', () => {
  const visited = visitHelp();
  // Going back isn't a reset, so Aide isn't noted as closed and can return.
  act(() => ReactNavigationHelper.back());
  act(() => navigationRef.resetRoot(visited));
  expect(getCurrentRoute()?.name).toBe('Aide');

  const { state } = navigationRef.getRootState()!.routes.at(-1)!;
  const hub = { ...state, index: 0, routes: state!.routes.slice(0, 1) };
  // The target directs the reset at Contact, not the root. The hub keeps its key and Aide's
  // disappears, so only Aide is noted as closed.
  act(() => dispatch({ ...CommonActions.reset(hub as never), target: state!.key }));
  act(() => navigationRef.resetRoot(visited));
  expect(getCurrentRoute()?.name).toBe('ContactHub');
});

test('a stack whose pages were all closed opens its first screen', () => {
  const visited = visitHelp();
  const { state } = navigationRef.getRootState()!.routes.at(-1)!;
  // This Aide has no key and becomes a new page, so the hub and the old Aide both count as closed.
  act(() =>
    dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name: 'Aide' }] }), target: state!.key }),
  );
  act(() => navigationRef.resetRoot(visited));
  expect(getCurrentRoute()?.name).toBe('ContactHub');
});

test('no link, sign-in or expired session closes the screen that asks for an update', () => {
  renderRoot();
  const startWith = (name: string) => dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  act(() => startWith('UpdateApplication'));
  // UpdateApplication in front makes the router return the state unchanged, whatever the action,
  // so all four attempts can share one rendering.
  for (const leave of [navigate, ReactNavigationHelper.push, ReactNavigationHelper.replace, startWith]) {
    act(() => leave('Kwibo'));
    expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'UpdateApplication' }]);
  }
});
