/*
 * Renders the home page against a simulated bank and checks what a customer perceives: roles,
 * labels and texts. Each test calls `open`, which signs a customer in, lets the test alter that
 * customer's data or hold an answer, and then mounts the page with a new root store. The
 * navigation container is a real one, so a press can be checked by the route it leads to.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKProvider, storage, type SDKConfiguration } from '@zq/core';
import { clearTimers } from 'mobx-react-lite';
import { NativeModules } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../sandbox/testing';
import { Accueil } from './Accueil';
import { HeaderWithTopTabBar } from './header/HeaderWithTopTabBar';

const Stack = createNativeStackNavigator();

// `mobx-react-lite` looks every ten seconds for components that were drawn but never shown. Its timer would
// keep the test process running.
afterAll(clearTimers);

type Connection = ReturnType<typeof connectToBank>;
/**
 * Receives the customer to alter their data, and the connection to control its answers.
 */
type Change = (customer: ReturnType<Connection['signIn']>, connection: Connection) => void;

const open = (customerNumber: string, change: Change = () => {}) => {
  // The saved widget order lives in this storage, so without the clearing one test could decide
  // which widgets the next one shows.
  storage.User.clearAll();
  const connection = connectToBank();
  // Runs before the render, so the first requests of the page already meet the altered data or the
  // held answer.
  change(connection.signIn(customerNumber), connection);
  render(
    themeWrapper(
      <SDKProvider config={{} as SDKConfiguration}>
        <StoresContext.Provider value={createRootStore()}>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <ModalContextProvider>
              <Stack.Navigator>
                <Stack.Screen
                  name={Routes.HomeHub}
                  component={Accueil}
                  options={{ header: () => <HeaderWithTopTabBar /> }}
                />
                <Stack.Screen name={Routes.MainAppSection}>{() => null}</Stack.Screen>
              </Stack.Navigator>
            </ModalContextProvider>
          </NavigationContainer>
        </StoresContext.Provider>
      </SDKProvider>,
    ),
  );
};

test('lists the accounts by the role of the customer, and opens one after a press', async () => {
  open('10000001');
  // Waits for the accounts. Once this button is there, the checks below can use `getBy` queries,
  // which don't wait.
  const joint = await screen.findByRole('button', { name: /Compte joint/ });
  expect(joint).toHaveTextContent(/1 234,50 €/);
  // The balance includes the operations of today.
  expect(screen.getByRole('button', { name: /^Compte courant(?! Léo)/ })).toHaveTextContent(/2 847,36 €/);
  expect(screen.getByRole('button', { name: /Henri Moreau/ })).toHaveTextContent(/- 126,40 €/);
  // The headers come in the order of the screen. Just the first two are compared, because the
  // widgets further down add their own.
  const headers = screen.getAllByRole('header').map(({ props }) => props.accessibilityLabel);
  expect(headers.slice(0, 2)).toEqual(['Mes comptes courants', 'Par procuration']);
  expect(screen.getByText('Consultation bientôt\ndisponible')).toBeOnTheScreen();

  fireEvent.press(joint);
  // `MainAppSection` draws nothing here, so the target inside it shows only in the params.
  // `initial: false` keeps the first screen of the nested navigator below the target, so the
  // customer can go back to it.
  expect(ReactNavigationHelper.getCurrentRoute()).toMatchObject({
    name: 'MainAppSection',
    params: { screen: 'Accueil', params: { screen: 'OperationsDetail', initial: false } },
  });
});

test('shows what is special about an account and its cards', async () => {
  open('10000002', ({ accounts: [account] }) => {
    Object.assign(account.terms, { state: 'SUSPENDU', suspendedSince: '2025-03-14', ceiling: 128_434 });
    // Fields that both cards share. Each card replaces the label and the number, and adds its own
    // state.
    const card = { label: 'Visa', number: '4970 0000 0000 0001', productGroup: 'CARTE_CBV' };
    account.cards.push(
      { ...card, label: 'Visa perdue', number: '4970 0000 0000 0002', state: 'OPPOSITION' },
      { ...card, label: 'Visa à venir', number: '4970 0000 0000 0003', state: 'INDISPONIBLE' },
    );
  });
  const account = await screen.findByRole('button', { name: /Compte courant/ });
  expect(account).toHaveTextContent(
    /Votre compte courant a été suspendu depuis le 14 mars 2025 car inactif depuis plus de 12 mois/,
  );
  // The ceiling of 128,434 set above yields 50.00%, so the balance comes to half of it, 64,217 in
  // the same unit.
  expect(screen.getByLabelText('solde actuel 50.00% du plafond')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /Visa perdue/ })).toHaveTextContent(/0002.*Opposée/);
  const coming = screen.getByRole('button', { name: /Visa à venir/ });
  expect(coming).toBeDisabled();
  // The texts of nested elements are joined without a separator, hence the run-on words. No card
  // number stands between them.
  expect(coming).toHaveTextContent('Visa à venirDébit immédiatIndisponible');
});

test('shows a light clock on the red header while the accounts load', async () => {
  // Set up before the page is drawn, so that the spy also sees the first change of the status bar.
  const setStyle = jest.spyOn(NativeModules.StatusBarManager, 'setStyle');
  // Gets its real value inside `open`, which calls the change synchronously, so it can be used as
  // soon as `open` returns.
  let release = () => {};
  open('10000001', (_customer, { hold }) => {
    release = hold('/liste-prestations-authsec.json');
  });
  await waitFor(() => expect(setStyle.mock.lastCall?.[0]).toBe('light-content'));
  release();
  expect(await screen.findByRole('button', { name: /Compte joint/ })).toBeOnTheScreen();
  // Checked again after loading, because the page that replaces the loading screen could have set
  // another style.
  expect(setStyle.mock.lastCall?.[0]).toBe('light-content');
});

test('tells a customer without a current account that they have none', async () => {
  open('10000005');
  expect(await screen.findByText('Vous ne disposez d’aucun compte courant')).toBeOnTheScreen();
});

test('shows a damaged account as a failure of its widget only', async () => {
  // React reports errors that a boundary catches through `console.error`. The mock keeps this
  // expected one out of the test output.
  const reports = jest.spyOn(console, 'error').mockImplementation();
  open('10000001', ({ accounts: [account] }) => {
    Object.assign(account.terms, { label: { texte: 'Compte joint' } });
  });
  expect(await screen.findByText("L'accès au service a échoué")).toBeOnTheScreen();
  // Another widget is still drawn, so the error stayed within the boundary around its own row.
  expect(await screen.findByRole('header', { name: 'Épargner' })).toBeOnTheScreen();
  reports.mockRestore();
});

test('loads the accounts again after a failure', async () => {
  open('10000004');
  fireEvent.press(await screen.findByRole('button', { name: 'Fermer' }));
  // Accepts one or more retry buttons and takes the first. The last check finds no failure left on
  // the screen, so one press is enough for them all.
  const [retry] = await screen.findAllByRole('button', { name: 'Réessayer' });
  fireEvent.press(retry);
  expect(await screen.findByRole('button', { name: /Compte courant/ })).toHaveTextContent(/915,08 €/);
  expect(screen.queryByText("L'accès au service a échoué")).toBeNull();
});
