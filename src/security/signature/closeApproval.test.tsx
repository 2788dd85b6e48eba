/*
 * Tests how approvals open and close on a mounted native stack, reached through the
 * `navigationRef` of `ReactNavigationHelper`. Each test opens its own stack, changes it inside
 * `act`, then compares the names of the screens left. The requests under way are kept at module
 * level in `approvals`, so they outlast a single test.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { validateOobTransaction } from './approvals';
import { closeApproval } from './closeApproval';

const Stack = createNativeStackNavigator();
/**
 * The first name is also where the stack starts, as no initial route is set. One approval on top
 * therefore gives a length of 2.
 */
const names = ['Asking', OobRoutes.VALIDATE_TRANSACTION, 'Above'];

const approval = (params: object) => ({ name: OobRoutes.VALIDATE_TRANSACTION, params });
const asking = { name: 'Asking' };
const above = { name: 'Above' };

// Each row lists the routes from bottom to top, then the names that must remain once 'own' is
// closed.
test.each([
  ['closes the approval in front', [asking, approval({ transactionId: 'own' })], ['Asking']],
  [
    'removes the approval below another screen',
    [asking, approval({ transactionId: 'own' }), above],
    ['Asking', 'Above'],
  ],
  [
    'closes another approval that must be given first',
    [asking, approval({ transactionId: 'first', laterTransactionId: 'own' })],
    ['Asking'],
  ],
  [
    'keeps the approval of another operation open',
    [asking, approval({ transactionId: 'other' })],
    ['Asking', OobRoutes.VALIDATE_TRANSACTION],
  ],
])('%s', (_, routes, left) => {
  openStack();
  // Replaces the whole stack at once. With three routes the index is 2, so the last one is in
  // front.
  act(() => ReactNavigationHelper.dispatch(CommonActions.reset({ index: routes.length - 1, routes })));
  act(() => closeApproval('own'));
  expect(openScreens()).toEqual(left);
});

test('two requests for one approval open one screen and get the same outcome', async () => {
  openStack();
  let outcomes: Promise<string[]> | undefined;
  act(() => {
    // The second call comes before any answer, so it gets the promise that the first one left in
    // `underWay`.
    const ask = () => validateOobTransaction({ transactionId: 'own' });
    outcomes = Promise.all([ask(), ask()]);
  });
  expect(openScreens()).toEqual(['Asking', OobRoutes.VALIDATE_TRANSACTION]);
  const { params } = ReactNavigationHelper.getCurrentRoute()!;
  // Answers in place of the screen, through the callback that `askCustomer` put in the route
  // parameters.
  (params as { onBackPress: () => void }).onBackPress();
  expect(await outcomes).toEqual(['CANCELED', 'CANCELED']);

  // The first request has settled and left `underWay`, but its screen is still in the stack. The
  // new request must reuse that screen, so the length stays 2 instead of 3.
  act(() => void validateOobTransaction({ transactionId: 'own' }));
  expect(openScreens()).toHaveLength(2);
});

test('an approval closes when its caller aborts, and does not open after that', async () => {
  openStack();
  const caller = new AbortController();
  // Needs another transaction than 'own', whose last request in the test above is never answered
  // and would be shared here.
  const ask = () => validateOobTransaction({ transactionId: 'called for' }, caller.signal);
  let outcome: Promise<string> | undefined;
  act(() => {
    outcome = ask();
  });
  expect(openScreens()).toHaveLength(2);
  act(() => caller.abort());
  expect(await outcome).toBe('CANCELED');
  expect(openScreens()).toEqual(['Asking']);
  // The signal is already aborted, so the request returns before it opens a screen.
  expect(await ask()).toBe('CANCELED');
  expect(openScreens()).toEqual(['Asking']);
});

const openScreens = () => ReactNavigationHelper.navigationRef.getRootState()!.routes.map(({ name }) => name);

const openStack = () =>
  render(
    <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
