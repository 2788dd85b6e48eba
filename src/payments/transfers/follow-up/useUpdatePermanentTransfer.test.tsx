/*
 * Runs the hook that changes a permanent transfer against a sandbox bank and within a real
 * navigation stack. `start` prepares the connection, the store and a record of the modals, then
 * renders the hook. The tests trigger a change and compare the logged requests and recorded modals
 * with what they expect.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import { Modal, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { PropsWithChildren } from 'react';
import { makeRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import type { OrderDetail } from '../services/records';
import { useUpdatePermanentTransfer } from './useUpdatePermanentTransfer';

const Stack = createNativeStackNavigator();
const { navigate, navigationRef } = ReactNavigationHelper;

/**
 * The hook reads its route and navigation, so it has to render within a screen. The two empty
 * screens are places to go while a request is under way.
 */
const Step = ({ children }: PropsWithChildren) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name="Step">{() => children}</Stack.Screen>
      <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
      <Stack.Screen name={Routes.VKAuthentication}>{() => null}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const start = () => {
  const connection = connectToBank();
  connection.signIn('10000001');
  // Has to come before the hook renders, because the hook takes its stores from here.
  provideRootStore(makeRootStore());
  const modals: ModalSettings[] = [];
  // Stands in for the component that shows modals, and only records their settings.
  Modal.modalActionsRef = { show: (settings) => modals.push(settings), closeAll: () => {} };
  const { result } = renderHook(() => useUpdatePermanentTransfer('A+/='), { wrapper: Step });
  // Reads `result.current` at the time of the call, so it uses the function from the latest
  // render.
  const change = (order: Partial<OrderDetail>) =>
    result.current.updatePermanentTransfer(order, { cl500_motif: 'Loyer' });
  return { ...connection, modals, change };
};

/**
 * The amount is 15050 with two decimals, so 150.50. It is sent as '150.5', because turning the
 * number into text drops the last zero. The letter 'Q' is sent as 'bimensuel'.
 */
const order: Partial<OrderDetail> = {
  periodicite: 'Q',
  nextDueDateRequested: '05/03/2027',
  montantVirement: { valeurMontant: 15_050, codeDecimalisation: 2 },
};

test.each<[string, Partial<OrderDetail>]>([
  ['the amount of the order is missing', { montantVirement: null }],
  ['the order has a rhythm that this version doesn’t know', { periodicite: 'J' }],
])('sends no change if %s', async (_, difference) => {
  const { change, log, modals } = start();
  await act(() => change({ ...order, ...difference }));
  // The change has to stop before the check, the first request to the bank, and still tell the
  // customer.
  expect(log('vupri-check-modification.json')).toEqual([]);
  expect(modals.map(({ uniqueID }) => uniqueID)).toEqual(['PRI_useOrderDetailModalInfo']);
});

test('sends all fields of the order with a change, and its days without a time', async () => {
  const { change, log } = start();
  await act(() =>
    change({
      ...order,
      nextDueDateRequested: '05/03/2027 00:00',
      lastExecutionDateToDisplay: '05/09/2027 00:00',
    }),
  );
  // The reason comes from the change and the other fields from the order. The order has no payment
  // reference, and `toEqual` ignores a key whose value is undefined.
  expect(log('vupri-check-modification.json')[0]?.parameters).toEqual({
    an200_idTransfer: 'A+/=',
    dt10_nextDueDate: '05/03/2027',
    dt10_endDate: '05/09/2027',
    cl200_periodicity: 'bimensuel',
    cl500_motif: 'Loyer',
    an200_amount: '150.5',
  });
});

test.each([
  ['shows why the bank refuses a change, even if a sign-in covers the step', Routes.VKAuthentication, 1],
  ['shows no refusal if the customer has left the step', 'Elsewhere', 0],
])('%s', async (_, place, messages) => {
  const { change, hold, log, modals } = start();
  // Holds the answer back, so that the customer has moved on before it arrives.
  const answer = hold('vupri-check-modification.json');
  await act(async () => {
    const changing = change(order);
    navigate(place);
    answer();
    await changing;
  });
  // Shows that the change was sent in both cases, so a missing message can't come from a missing
  // request.
  expect(log('vupri-check-modification.json')).toHaveLength(1);
  expect(modals).toHaveLength(messages);
});
