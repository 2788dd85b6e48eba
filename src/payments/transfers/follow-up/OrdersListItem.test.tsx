import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RemoteData, ReactNavigationHelper } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { OrdersListItem } from './OrdersListItem';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('an order that was cancelled elsewhere since it was read is read anew, and any other one is not', async () => {
  jest.spyOn(ReactNavigationHelper, 'navigate').mockReturnValue(undefined);
  const { bank, signIn, log } = connectToBank();
  const [order] = bank.world.transfers.of(signIn('10000001'));
  const root = makeRootStore();
  const item = { refSI: order.id, type: 'SCT', montantToDisplay: '', dateToDisplay: '' };
  const press = async (statut: string) => {
    render(
      <StoresContext.Provider value={root}>
        <OrdersListItem item={{ ...item, statut }} />
      </StoresContext.Provider>,
    );
    fireEvent.press(screen.getByRole('button'));
    await settle();
    const detail = root.permanentTransferStore.orders.of(order.id).detail.peekData();
    return detail && RemoteData.isSuccess(detail) && detail.value.donnees.statut;
  };
  expect([await press('EN_COURS'), await press('EN_COURS')]).toEqual(['EN_COURS', 'EN_COURS']);
  expect(log('vupri-detail-ordre.json')).toHaveLength(1);
  order.status = 'ANNULE';
  expect(await press('ANNULE')).toBe('ANNULE');
});
