/*
 * Runs the path from a press to the wanted screen in a real navigation container. The press on
 * Home meets a demand of the bank, the queue starts the registered task, and the task opens a
 * sign-in screen. Its press ends the task, and then either the waiting navigation opens Accounts
 * or the sign-in just closes. The tests compare the routes that are left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ReactNavigationHelper, type ServerAnswer } from '@zq/core';
import { Text } from 'react-native';
import {
  AuthenticationNavigationStore,
  AuthenticationQueueManager,
  AuthenticationTaskManager,
  AuthNavigationHelper,
  buildAuthAndNavigationServiceConfigurer,
  useEndAuthenticationNavigation,
  useNavigateWithAuthentication,
} from '..';

const Stack = createNativeStackNavigator();
const signedIn = { commun: { statut: 'OK' }, donnees: {} } as ServerAnswer;
const demand = { cible: '300', courant: '0', list_proc: [{ type_proc: 'authniv2', priorite: 1 }] };
const meetDemand = () => AuthenticationQueueManager.handleChgNivAuth({ chgtnivauth: demand });

let store: AuthenticationNavigationStore;
/** True if the sign-in reaches the level that opens the accounts. */
let isLevelReached: boolean;
/** Aborts when the customer no longer waits for the accounts. */
let stay: AbortController;

/**
 * The check of the level first meets the demand, which waits for the sign-in, and only then
 * reports `isLevelReached`. So a sign-in can succeed and the level still be missed.
 */
const Home = () => {
  const navigate = useNavigateWithAuthentication(
    buildAuthAndNavigationServiceConfigurer({
      authInfoStore: { getAuthInfo: async () => (await meetDemand()) && isLevelReached },
      authenticationNavigationStore: store,
    }),
  );
  // `stay` is read at the press, so a test can put in a new controller without rendering again.
  return <Text onPress={() => navigate('Accounts', { from: 'home' }, stay.signal)}>My accounts</Text>;
};

const SignIn = () => {
  const end = useEndAuthenticationNavigation(store);
  return <Text onPress={() => end(signedIn)}>Sign in</Text>;
};

const Accounts = () => <Text>Accounts</Text>;

const routes = () =>
  ReactNavigationHelper.navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);
const routeNames = () => routes()?.map(([name]) => name);

beforeEach(() => {
  store = new AuthenticationNavigationStore();
  isLevelReached = true;
  stay = new AbortController();
  // The queue is static. A sign-in left over from an earlier test would still count as under way,
  // and a new demand would wait for it instead of opening a screen.
  AuthenticationQueueManager.clearRecovery();
  AuthenticationTaskManager.registerAuthenticationTask('authniv2', {
    type_proc: 'authniv2',
    isAvailable: async () => true,
    // The promise stays open until the screen calls `endAuthentication`, which it finds in its
    // route parameters.
    start: () =>
      new Promise((endAuthentication) => {
        AuthNavigationHelper.navigate('VKAuthentication', { endAuthentication });
      }),
  });
  render(
    <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Accounts" component={Accounts} />
        <Stack.Screen name="VKAuthentication" component={SignIn} />
        <Stack.Screen name="CsaAuthentication" component={SignIn} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

it('closes the sign-in if the customer no longer waits for the screen, and opens none later', async () => {
  const myAccounts = screen.getByText('My accounts');
  fireEvent.press(myAccounts);
  await screen.findByText('Sign in');
  act(() => stay.abort());
  expect(routeNames()).toEqual(['Home']);

  // The first controller stays aborted for good, so the second press needs a new one.
  stay = new AbortController();
  fireEvent.press(myAccounts);
  // The bank has demanded a sign-in, whose screen isn't open yet.
  await act(async () => stay.abort());
  expect(routeNames()).toEqual(['Home']);
});

it('replaces the sign-in screen with the screen that the customer wanted', async () => {
  fireEvent.press(screen.getByText('My accounts'));
  fireEvent.press(await screen.findByText('Sign in'));

  await screen.findByText('Accounts');
  expect(routes()).toEqual([
    ['Home', undefined],
    ['Accounts', { from: 'home' }],
  ]);
});

// The task succeeds, but `authenticate` returns false. No navigation follows, and
// `useEndAuthenticationNavigation` closes the sign-in itself.
it('leads back to the first page if the sign-in does not reach the level', async () => {
  isLevelReached = false;
  fireEvent.press(screen.getByText('My accounts'));
  fireEvent.press(await screen.findByText('Sign in'));

  await waitFor(() => expect(routes()).toEqual([['Home', undefined]]));
});

it('leads back to the page whose request needed the sign-in, even after an earlier navigation', async () => {
  fireEvent.press(screen.getByText('My accounts'));
  fireEvent.press(await screen.findByText('Sign in'));
  await screen.findByText('Accounts');

  // This demand doesn't go through `authenticate`, so `authenticationUnderWay` is null when the
  // sign-in ends, and the screen only closes. The action of the first navigation is still stored
  // but isn't dispatched again. There is no `await`, because the demand is met only after the
  // press below.
  void meetDemand();
  fireEvent.press(await screen.findByText('Sign in'));
  await waitFor(() => expect(routeNames()).toEqual(['Home', 'Accounts']));
});

// Home isn't a sign-in screen, so the first call pushes. The second finds a route in front whose
// name ends in `Authentication` and replaces it, which leaves two routes instead of three.
it('replaces the sign-in screen in front with the next one', async () => {
  act(() => AuthNavigationHelper.navigate('VKAuthentication'));
  act(() => AuthNavigationHelper.navigate('CsaAuthentication'));
  expect(routeNames()).toEqual(['Home', 'CsaAuthentication']);
});
