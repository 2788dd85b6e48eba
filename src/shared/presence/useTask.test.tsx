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

/** A screen whose press asks the bank for something: gives what to press, and the answer that the bank keeps back. */
const openForm = () => {
  const answer = new Deferred<string>();
  const outcomes: [string, boolean][] = [];
  const form: { press: (name: string) => Promise<void>; isBusy: boolean } = {
    press: () => Promise.resolve(),
    isBusy: false,
  };
  const Form = () => {
    const [press, isBusy] = useTask(async (isWanted, name: string) => {
      outcomes.push([`${name} ${await answer.promise}`, isWanted()]);
    });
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
  act(() => navigate('Form'));
  return { form, outcomes, answer };
};

test.each([
  ['waits', () => {}, true],
  ['signs in for it', () => navigate(Routes.VKAuthentication), true],
  ['approves it', () => navigate(OobRoutes.VALIDATE_TRANSACTION, { onTransactionRefused: () => {} }), true],
  ['is called to approve something else', () => navigate(OobRoutes.VALIDATE_TRANSACTION), false],
  ['goes back', () => back(), false],
  ['goes on', () => navigate('Next'), false],
  ['gives way to another customer', () => RequestServiceBase.abortAll(), false],
])('who %s: is the answer still wanted?', async (_, move, isWanted) => {
  const { form, outcomes, answer } = openForm();
  act(() => {
    void form.press('first');
    void form.press('second');
  });
  expect(form.isBusy).toBe(true);
  act(move);
  await act(async () => answer.resolve('done'));
  expect(outcomes).toEqual([['first done', isWanted]]);
});
