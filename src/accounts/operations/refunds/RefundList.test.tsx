/*
 * Checks that `RefundList` groups refunds by calendar day, with an answer fetched through a real
 * store and two refunds booked at 20:15 and 08:00 on the same date.
 */
import { render, screen } from '@testing-library/react-native';
import { createRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { RefundList } from './RefundList';

test('shows one date for the refunds of a day, even if the bank adds their time', async () => {
  const bank = connectToBank();
  const [account] = bank.signIn('10000001').accounts;
  const refunds = ['2027-01-02T20:15:00', '2027-01-02T08:00:00'].map((dateComptable) => ({
    dateComptable,
    libelle: 'COMMISSION',
    montant: 8.5,
  }));
  // Has to precede the fetch below, which puts this answer into the store.
  bank.changeAnswer('liste-operations-regularisees-authsec.json', { 'donnees.operations': refunds });
  const stores = createRootStore();
  await stores.operationsStore.fetchRefundOperations(account.mobileId);
  render(<RefundList />, {
    wrapper: ({ children }) => <StoresContext.Provider value={stores}>{children}</StoresContext.Provider>,
  });
  expect(screen.getAllByText('COMMISSION')).toHaveLength(2);
  // `getByText` throws on more than one match, so this also fails if each time of day gets a
  // heading of its own.
  expect(screen.getByText('2 janvier 2027')).toBeOnTheScreen();
});
