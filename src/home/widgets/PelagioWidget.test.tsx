/*
 * Runs `PelagioWidget` with real stores against a sandbox bank, whose answers the tests change or
 * make fail. `open` signs a customer in and renders the widget, but loads no accounts: each test
 * calls `loadAccounts` when its own setup is done. The tests then follow the widget through
 * waiting, failure and success.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import type { Navigation } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../sandbox/testing';
import { widgetConfiguration } from '../widgetConfiguration';
import { PelagioWidget } from './PelagioWidget';

const Stack = createNativeStackNavigator();
/**
 * The `!` holds because the configuration has a row for each widget type.
 */
const config = widgetConfiguration.find(({ type }) => type === 'PELAGIO')!;
/**
 * Part of the path of the request for the contracts, used both to make it fail and to find it in
 * the log.
 */
const HISTORY = 'restituerHistoriqueOperations.json';

const open = (bank: ReturnType<typeof connectToBank>) => {
  const customer = bank.signIn('10000003');
  const stores = createRootStore();
  render(
    themeWrapper(
      <StoresContext.Provider value={stores}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <ModalContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="HomeHub">
                {() => <PelagioWidget config={config} navigation={{} as Navigation} />}
              </Stack.Screen>
            </Stack.Navigator>
          </ModalContextProvider>
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // On the home page, the widget with the accounts loads them.
  const loadAccounts = () => act(() => stores.accountsStore.fetchAccounts(true));
  // Returned instead of called, so that a test can change the customer's data, or look at the
  // widget, before the accounts arrive.
  return { customer, loadAccounts };
};

/**
 * Gives null when the title is absent, where `getByRole` would throw, so tests can check for both
 * cases.
 */
const title = () => screen.queryByRole('header', { name: 'Pelagio' });

test('shows the gauge of a contract, and why the contract is suspended', async () => {
  const { customer, loadAccounts } = open(connectToBank());
  const { terms } = customer.accounts.find(({ terms }) => terms.page?.libelle.includes('PÉLAGIO'))!;
  // Changes the sandbox customer in place, so it must come before `loadAccounts`. The 50.00%
  // expected below means a balance of about half this ceiling, 128,450,000 in the same unit.
  Object.assign(terms, {
    ceiling: 256_900_000,
    state: 'SUSPENDU',
    suspendedSince: '2025-03-14',
  });
  await loadAccounts();
  const contract = await screen.findByRole('button', { name: /Vistela Patrimoine/ });
  expect(contract).toHaveTextContent(
    /a été suspendu depuis le 14 mars 2025 car inactif depuis plus de 12 mois/,
  );
  // A suspended contract gives the reason and no amount in euros.
  expect(contract).not.toHaveTextContent(/€/);
  expect(screen.getAllByLabelText('solde actuel 50.00% du plafond')).not.toEqual([]);
  expect(title()).toBeOnTheScreen();
});

test('asks for the contracts only once the accounts are there, and takes no room until then', async () => {
  const bank = connectToBank();
  // Only the first request for the accounts fails; the second `loadAccounts` below gets an answer.
  bank.fail('liste-prestations-authsec.json', { times: 1 });
  const { loadAccounts } = open(bank);
  await loadAccounts();
  expect(title()).toBeNull();
  // The log is read after the failed load has ended, so an empty result means that the widget
  // didn't ask for contracts without accounts.
  expect(bank.log().filter(({ path }) => path.includes(HISTORY))).toEqual([]);
  await loadAccounts();
  expect(await screen.findByRole('button', { name: /Vistela Patrimoine/ })).toBeOnTheScreen();
});

test('shows a failure without the title of the widget', async () => {
  const bank = connectToBank();
  // Fails once, so that the press on 'Réessayer' succeeds.
  bank.fail(HISTORY, { times: 1 });
  await open(bank).loadAccounts();
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  // Checked once the retry button is there. Earlier, a missing title could just mean that the
  // widget was still loading.
  expect(title()).toBeNull();
  fireEvent.press(retry);
  expect(await screen.findByRole('button', { name: /Vistela Patrimoine/ })).toBeOnTheScreen();
  expect(title()).toBeOnTheScreen();
});
