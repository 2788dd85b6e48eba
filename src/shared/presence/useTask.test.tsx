/*
 * Checks when `useTask` still tells its work that the answer is wanted. `openForm` renders a small
 * stack and hands out what the hook last returned. The test then presses twice, moves the customer
 * and only afterwards resolves the answer, so the move always falls within the running work.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Deferred, ReactNavigationHelper, RequestServiceBase } from '@zq/core';
import { useEffect } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { useTask } from './useTask';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const { navigate, back, navigationRef } = ReactNavigationHelper;

/**
 * Opens a screen whose press asks the bank for something. The bank answers once the test resolves `answer`.
 */
const openForm = () => {
  // Shared by all presses, so a second run of the work would add a second outcome.
  const answer = new Deferred<string>();
  const outcomes: [string, boolean][] = [];
  // The effect in `Form` fills this same object, so a test that has taken it from the result still
  // reads current values.
  const form: { press: (name: string) => Promise<void>; isBusy: boolean } = {
    press: () => Promise.resolve(),
    isBusy: false,
  };
  const Form = () => {
    const [press, isBusy] = useTask(async (isWanted, name: string) => {
      // The answer is awaited before `isWanted()` is called, so the check sees where the customer
      // is after the move.
      outcomes.push([`${name} ${await answer.promise}`, isWanted()]);
    });
    // Without a dependency list this runs after every render, which brings a changed `isBusy` to
    // the test.
    useEffect(() => {
      Object.assign(form, { press, isBusy });
    });
    return null;
  };
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="Hub">
        <Stack.Screen name="Hub" component={Empty} />
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Next" component={Empty} />
        <Stack.Screen name={Routes.VKAuthentication} component={Empty} />
        <Stack.Screen name={OobRoutes.VALIDATE_TRANSACTION} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // `Hub` stays below `Form`, which gives `back()` a screen to return to.
  act(() => navigate('Form'));
  return { form, outcomes, answer };
};

// The two approval rows open the same route. Only `onTransactionRefused` marks the approval as one
// that the work needs.
test.each([
  ['is wanted while the customer waits', () => {}, true],
  ['is wanted during the sign-in that it needs', () => navigate(Routes.VKAuthentication), true],
  [
    'is wanted during the approval that it needs',
    () => navigate(OobRoutes.VALIDATE_TRANSACTION, { onTransactionRefused: () => {} }),
    true,
  ],
  [
    'is not wanted once the customer has another approval to give',
    () => navigate(OobRoutes.VALIDATE_TRANSACTION),
    false,
  ],
  ['is not wanted once the customer has gone back', () => back(), false],
  ['is not wanted once the customer has gone on', () => navigate('Next'), false],
  ['is not wanted once another customer is there', () => RequestServiceBase.abortAll(), false],
])('the answer to the first of two presses %s', async (_, move, isWanted) => {
  const { form, outcomes, answer } = openForm();
  // Both presses come before a new render could show `isBusy`, so the hook must hold off the
  // second one by itself.
  act(() => {
    void form.press('first');
    void form.press('second');
  });
  expect(form.isBusy).toBe(true);
  act(move);
  await act(async () => answer.resolve('done'));
  expect(outcomes).toEqual([['first done', isWanted]]);
});
