/*
 * Checks, on real nested stacks from makeStack, that going to a place already open returns to it
 * instead of stacking a copy. The assertions read the navigation state through the shared
 * navigationRef, so the screens can draw nothing. Each test mounts its own container on that ref,
 * and each navigation runs in its own act so that nested navigators are mounted before the next
 * step.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { makeStack } from './stackScreens';

const Empty = () => null;
const Contact = makeStack('ContactHub', [
  { route: 'ContactHub', screen: Empty },
  { route: 'Aide', screen: Empty },
  { route: 'Emergency', screen: Empty },
]);
const Root = makeStack('AppEntryLoading', [
  { route: 'AppEntryLoading', screen: Empty },
  { route: 'Contact', screen: Contact },
  { route: 'Kwibo', screen: Empty },
]);

const Nested = makeStack('AppEntryLoading', [
  { route: 'AppEntryLoading', screen: Empty },
  { route: 'MainAppSection', screen: Root },
]);

const { navigate, dispatch, getCurrentRoute, navigationRef } = ReactNavigationHelper;

test('a screen that is open already is returned to, at every depth', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
  // With initial false, ContactHub is put beneath Aide, which is why the expected inner stack has
  // two routes.
  act(() => navigate('Contact', { screen: 'Aide', initial: false }));
  act(() => navigate('Contact', { screen: 'Emergency' }));
  act(() => navigate('Kwibo'));
  // Must drop Kwibo from the outer stack and Emergency from the inner one.
  act(() => navigate('Contact', { screen: 'Aide', params: { id: 2 } }));

  // Arrays must match in length here, so a leftover Kwibo or a second Contact fails the test.
  expect(navigationRef.getRootState()).toMatchObject({
    routes: [
      { name: 'AppEntryLoading' },
      { name: 'Contact', state: { routes: [{ name: 'ContactHub' }, { name: 'Aide' }] } },
    ],
  });
  expect(getCurrentRoute()?.params).toEqual({ id: 2 });
});

test.each([
  ['navigates', (name: string, params: object) => navigate(name, params)],
  ['pops', (name: string, params: object) => dispatch(StackActions.popTo(name, params))],
])('whoever %s to the same place again, out of a table of places, gets there again', (_, open) => {
  // One object is shared by both calls on purpose: without the copies that the router makes, the
  // inner navigators would take the second call for parameters already followed and stay on Aide.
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
