import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Deferred, ReactNavigationHelper } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { SingleChange } from './SingleChange';
import { useChange, useIsWaiting } from './useChange';

const Stack = createNativeStackNavigator();
const { navigate, back, navigationRef, getCurrentRoute } = ReactNavigationHelper;

/** A form over another step of the same thing. */
const openForm = () => {
  const change = new SingleChange();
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
  const other = getCurrentRoute()?.key ?? '';
  act(() => navigate('Form'));
  return { form, answer, forget, isOtherWaiting: () => change.isAwaitedAt(other) };
};

test.each([
  ['has done', 'at once', [true, true], [1, 1]],
  ['has refused', 'once its form is closed', [true, false], [0, 1]],
  ['never got, for its customer gave up a sign-in,', 'not at all', [true, undefined], [0, 0]],
  ['was never sent', 'not at all', [false, undefined], [0, 0]],
])(
  'a change that the bank %s has all asked for anew %s',
  async (_, _when, [isSent = false, isDone], forgotten) => {
    const { form, answer, forget, isOtherWaiting } = openForm();
    await act(async () => void form.press(isSent));
    expect([isOtherWaiting(), form.isWaiting]).toEqual([isSent, false]);
    await act(async () => answer.resolve(isDone));
    const counts = [forget.mock.calls.length];
    expect(isOtherWaiting()).toBe(false);
    await act(async () => back());
    expect([...counts, forget.mock.calls.length]).toEqual(forgotten);
  },
);

test('a form that a browser opens again while its change is on its way waits as well', async () => {
  const { form, answer } = openForm();
  const places = navigationRef.getRootState();
  await act(async () => void form.press(true));
  await act(async () => back());
  await act(async () => navigationRef.resetRoot(places));
  expect(form.isWaiting).toBe(true);
  await act(async () => answer.resolve(true));
  expect(form.isWaiting).toBe(false);
});
