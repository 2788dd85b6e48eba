/*
 * Runs list entries against a real root store and checks the text they show and the data that a
 * press loads. The second test keeps one store for two presses and changes the order at the
 * simulated bank in between, so an answer kept from the first press would make it fail.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RemoteData, ReactNavigationHelper } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { noteCustomer } from '@/shared/session/session';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { OrdersListItem } from './OrdersListItem';

/**
 * Waits 50 ms of real time inside `act`, so that the load started by a press can end and its
 * updates are applied.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('shows an order whose amount comes as a number', () => {
  render(
    <StoresContext.Provider value={makeRootStore()}>
      <OrdersListItem item={{ refSI: 'A', montantToDisplay: 150.5 }} />
    </StoresContext.Provider>,
  );
  expect(screen.getByText('150,50 €')).toBeOnTheScreen();
});

test('an order is read again each time it is opened from the list: it can have changed on the bank’s site', async () => {
  // Replaces navigation with a no-op, so that a press is judged by the store alone.
  jest.spyOn(ReactNavigationHelper, 'navigate').mockReturnValue(undefined);
  const { bank, signIn, changeOrder } = connectToBank();
  const [order] = bank.world.transfers.of(signIn('10000001'));
  noteCustomer();
  const root = makeRootStore();
  const item = {
    refSI: order.id,
    type: 'SCT',
    montantToDisplay: '',
    dateToDisplay: '',
    statut: order.status,
  };
  const press = async () => {
    render(
      <StoresContext.Provider value={root}>
        <OrdersListItem item={item} />
      </StoresContext.Provider>,
    );
    fireEvent.press(screen.getByRole('button'));
    await settle();
    const detail = root.permanentTransferStore.orders.of(order.id).detail.peekData();
    return detail && RemoteData.isSuccess(detail) && detail.value.donnees.montantToDisplay;
  };
  expect(await press()).toBe('150,50 EUR');
  // The amount is in cents: 80 000 reads back as 800,00 EUR.
  changeOrder('10000001', order.reason, { amount: 80_000 });
  expect(await press()).toBe('800,00 EUR');
});
