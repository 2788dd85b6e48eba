import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Modal, type ModalSettings } from '@zq/components';
import type { PropsWithChildren } from 'react';
import { makeRootStore } from '@/app/store/RootStore';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import type { OrderDetail } from '../services/records';
import { useUpdatePermanentTransfer } from './useUpdatePermanentTransfer';

const Screen = ({ children }: PropsWithChildren) => (
  <NavigationContext value={{ isFocused: () => true } as never}>{children}</NavigationContext>
);

const start = () => {
  const connection = connectToBank();
  connection.signIn('10000001');
  provideRootStore(makeRootStore());
  const modals: ModalSettings[] = [];
  Modal.modalActionsRef = { show: (settings) => modals.push(settings), closeAll: () => {} };
  const { result } = renderHook(useUpdatePermanentTransfer, { wrapper: Screen });
  const change = (order: Partial<OrderDetail>) =>
    act(() => result.current.updatePermanentTransfer(order as OrderDetail, { cl500_motif: 'Loyer' }));
  return { ...connection, modals, change };
};

const order: Partial<OrderDetail> = {
  refSI: 'A+/=',
  periodicite: 'Q',
  nextDueDateRequested: '05/03/2027',
  montantVirement: { valeurMontant: 15_050, codeDecimalisation: 2 },
};

test('an order whose amount the bank has not told is not changed to nothing', async () => {
  const { change, log, modals } = start();
  await change({ ...order, montantVirement: null });
  expect(log('vupri-check-modification.json')).toEqual([]);
  expect(modals.map(({ uniqueID }) => uniqueID)).toEqual(['PRI_useOrderDetailModalInfo']);
});

test('the whole order goes along with a change, also when the day of its next payment was forgotten', async () => {
  const { change, log } = start();
  await change(order);
  expect(log('vupri-check-modification.json')[0]?.parameters).toEqual({
    an200_idTransfer: 'A+/=',
    dt10_nextDueDate: '05/03/2027',
    cl200_periodicity: 'bimensuel',
    cl500_motif: 'Loyer',
    an200_amount: '150.5',
  });
});
