/*
 * Drives `useChange` and `useIsWaiting` through a real stack navigator, because both depend on the
 * route key and on the moment the form unmounts. `openForm` shows the form above another screen
 * and hands out a `Deferred` as the bank's answer, so a test decides when the change ends. The
 * tests then look at the lock from both steps and count the calls of `forget`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Deferred, ReactNavigationHelper } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { ChangeLock } from './ChangeLock';
import { useChange, useIsWaiting } from './useChange';

const Stack = createNativeStackNavigator();
const { navigate, back, navigationRef, getCurrentRoute } = ReactNavigationHelper;

/** Opens a form above another step that changes the same record. */
const openForm = () => {
  const change = new ChangeLock();
  const forget = jest.fn();
  const answer = new Deferred<boolean | undefined>();
  const form = { press: (_isSent: boolean) => Promise.resolve(), isWaiting: false };
  const Form = observer(() => {
    const isWaiting = useIsWaiting(change);
    const [press] = useChange(change, forget, async (_, noteSent, isSent: boolean) => {
      if (isSent) {
        noteSent();
      }
      return answer.promise;
    });
    // Each render writes its newest values into the same object, so a test that has destructured
    // `form` still reads the current `isWaiting`.
    Object.assign(form, { press, isWaiting });
    return null;
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Must be read before `navigate`, since afterwards the current route is the form.
  const other = getCurrentRoute()?.key ?? '';
  act(() => navigate('Form'));
  return { form, answer, forget, isOtherWaiting: () => change.isAwaitedAt(other) };
};

// The last column holds the calls of `forget` before and after the form closes. A refusal gives
// [0, 1], because the call is put off until the form unmounts. A success gives [1, 1], so closing
// doesn't clear the record a second time.
test.each([
  ['after a change', 'at once', [true, true], [1, 1]],
  ['after a refusal', 'when the form closes', [true, false], [0, 1]],
  ['if the customer gave up a sign-in', 'never', [true, undefined], [0, 0]],
  ['if no change was sent', 'never', [false, undefined], [0, 0]],
])('clears the record %s: %s', async (_, _when, [isSent = false, isDone], forgotten) => {
  const { form, answer, forget, isOtherWaiting } = openForm();
  // `void` keeps `act` from waiting for the change, which stays pending until `answer` is resolved
  // below.
  await act(async () => void form.press(isSent));
  expect([isOtherWaiting(), form.isWaiting]).toEqual([isSent, false]);
  await act(async () => answer.resolve(isDone));
  const counts = [forget.mock.calls.length];
  expect(isOtherWaiting()).toBe(false);
  await act(async () => back());
  expect([...counts, forget.mock.calls.length]).toEqual(forgotten);
});

test('makes a form wait for its own change if a browser opens the form again meanwhile', async () => {
  const { form, answer } = openForm();
  // The saved state contains the route keys, so `resetRoot` brings the form back under the same
  // key that started the change.
  const places = navigationRef.getRootState();
  await act(async () => void form.press(true));
  await act(async () => back());
  await act(async () => navigationRef.resetRoot(places));
  expect(form.isWaiting).toBe(true);
  await act(async () => answer.resolve(true));
  expect(form.isWaiting).toBe(false);
});
