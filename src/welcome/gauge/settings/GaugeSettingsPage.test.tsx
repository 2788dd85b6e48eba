/*
 * Renders the whole settings page against a sandbox bank and checks what the customer sees when
 * answers fail, arrive late or lack data. The order of the setup matters: connect to the bank,
 * sign in, create the stores, then call `open`, with failures and changed answers arranged before
 * the page asks for them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { reducedMotion } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../../../sandbox/testing';
import type { Customer } from '../../../../sandbox/world/Customer';
import { GaugeSettingsPage } from './GaugeSettingsPage';

const Stack = createNativeStackNavigator();

beforeEach(() => jest.spyOn(reducedMotion, 'isAsked').mockReturnValue(true));

/**
 * The page needs a real navigator, because `useNavigation` and the focus hooks of the form throw
 * outside one.
 */
const open = () =>
  render(
    themeWrapper(
      <NavigationContainer>
        <ModalContextProvider>
          <Stack.Navigator>
            <Stack.Screen name="GaugeSettings" component={GaugeSettingsPage} />
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );

test('hides the failure as soon as the customer presses "Réessayer"', async () => {
  const { signIn, fail, hold } = connectToBank();
  signIn('10000001');
  createRootStore();
  // Fails once, so the retry can succeed.
  fail('perso/restit.json', { raison: 'err_tech', times: 1 });
  open();
  const retry = await screen.findByText('Réessayer');
  // Holding the accounts, which the refresh loads first, stops it midway. The earlier failure
  // still counts at that point, so the button would remain without `isRefreshing`.
  const release = hold('perso/comptes.json');
  await act(async () => fireEvent.press(retry));
  expect(screen.queryByText('Réessayer')).toBeNull();
  release();
  expect(await screen.findByText('Votre compte favori')).toBeOnTheScreen();
});

test.each([
  ['an account', 'donnees.comptes.0'],
  ['a card', 'donnees.comptes.0.cartes.0'],
])('leaves out %s that the bank writes as null', async (_, path) => {
  const { signIn, changeAnswer } = connectToBank();
  signIn('10000001');
  createRootStore();
  changeAnswer('perso/comptes.json', { [path]: null });
  open();
  expect(await screen.findByText('Votre compte favori')).toBeOnTheScreen();
});

// The third column alters the customer before the stores exist. The savings customer needs no
// change.
test.each([
  ['only has savings', '10000005', () => {}],
  ['has no product at all', '10000002', (customer: Customer) => (customer.accounts = [])],
])('tells a customer who %s that there is no account to choose', async (_, number, prepare) => {
  prepare(connectToBank().signIn(number));
  createRootStore();
  open();
  expect(await screen.findByText('Vous ne possédez aucun compte consultable')).toBeOnTheScreen();
});

test('keeps what the customer types while a slow transfer ends', async () => {
  const { signIn, hold } = connectToBank();
  signIn('10000001');
  const stores = createRootStore();
  open();
  const max = await screen.findByLabelText('Max EUR');
  fireEvent.changeText(max, '7777');
  // Never released, so the answer is still pending at the assertion. A page that went back to its
  // spinner would unmount the form and lose "7777".
  hold('liste-prestations-authsec.json');
  act(() => stores.resetAfterTransfer());
  expect(screen.getByLabelText('Max EUR')).toHaveProp('value', '7777');
});
