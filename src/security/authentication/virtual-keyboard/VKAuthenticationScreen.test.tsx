import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKProvider, storage, type SDKConfiguration } from '@zq/core';
import { cookies } from '@zq/platform';
import type { ComponentType } from 'react';
import { AccessibilityInfo, DeviceEventEmitter, Image, Keyboard } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { Routes, type RouteParameters } from '@/shared/navigation/routes';
import { untilSessionEnded } from '@/shared/session/session';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { vkAuthenticationTask } from '../tasks/vkAuthenticationTask';
import { VKAuthenticationScreen } from './VKAuthenticationScreen';

const SITE = 'https://bank.test';
const configuration = { zqSiteBaseUrl: SITE, oobSiteBaseUrl: SITE } as SDKConfiguration;
const Stack = createNativeStackNavigator();

/** Opens the sign-in screen by its procedure, as after a demand of the bank. */
const openSignIn = async () => {
  const connection = connectToBank();
  const stores = createRootStore();
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <StoresContext.Provider value={stores}>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <ModalContextProvider>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name={Routes.AppEntryLoading}>{() => null}</Stack.Screen>
                <Stack.Screen
                  name={Routes.VKAuthentication}
                  component={VKAuthenticationScreen as ComponentType<object>}
                />
              </Stack.Navigator>
            </ModalContextProvider>
          </NavigationContainer>
        </StoresContext.Provider>
      </SDKProvider>,
    ),
  );
  const procedure = { type_proc: 'authniv2', priorite: 1 };
  let outcome: Promise<unknown> = Promise.resolve();
  await act(async () => {
    outcome = vkAuthenticationTask(SITE).start({
      chgtnivauth: { cible: '300', courant: '0', list_proc: [procedure] },
      procedure,
      lastCanceledProcedureType: '',
    });
  });
  return { ...connection, stores, outcome };
};

const button = (name: string) => screen.getByRole('button', { name });
const number = () => screen.getByLabelText('Saisissez votre identifiant');
const next = () => button('Valider le code client');
const validate = () => button('Valider le code secret');

const goToKeypad = async (userId?: string) => {
  if (userId) {
    fireEvent.changeText(number(), userId);
  }
  fireEvent.press(next());
  await screen.findByText('Saisissez votre code secret');
};

/** Presses the keys that show the digits of a code on the bank's picture. */
const typeCode = async (bank: Awaited<ReturnType<typeof openSignIn>>['bank'], code: string) => {
  const keys = await screen.findAllByRole('button', { name: /^Ligne du (haut|bas), / });
  const pictures = screen.UNSAFE_getAllByType(Image).map(({ props }) => String(props.source.uri));
  const cryptogram = /cryptogramme=([^&]+)/.exec(pictures.join())?.[1] ?? '';
  const digits = bank.switches.keypad(cryptogram) ?? [];
  Array.from(code).forEach((digit) => fireEvent.press(keys[digits.indexOf(Number(digit))]));
};

beforeEach(() => storage.User.clearAll());

test('a customer signs in after a wrong code', async () => {
  const { bank, log, outcome, stores } = await openSignIn();
  expect(next()).toBeDisabled();
  fireEvent.changeText(number(), '1000a000');
  expect(number()).toHaveProp('value', '1000000');
  expect(next()).toBeDisabled();

  const giveFocus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  await goToKeypad('1000 0001');
  // The pressed button has disappeared, so the screen reader's focus moves to the keypad.
  expect(giveFocus).toHaveBeenCalledTimes(1);
  await typeCode(bank, '999999');
  fireEvent.press(validate());
  fireEvent.press(validate());
  await screen.findByText('Veuillez vérifier votre Code Client\net votre Code Secret.', { exact: false });
  fireEvent.press(button('Fermer'));
  await screen.findByRole('progressbar', { name: '0 chiffres sur 6 entrés' });

  await typeCode(bank, '123456');
  fireEvent.press(validate());
  expect(await act(() => outcome)).toMatchObject({ donnees: { code_etoile: '******01' } });
  expect(log('sec/vk/authent.json')).toHaveLength(2);
  expect(storage.User.getItem('connexionCount')).toBe(1);
  expect(stores.lastCnxStore.lastConnexionDate).toMatch(/^(1er|\d{1,2}) \p{L}+ \d{4}$/u);
});

test.each(['١٠٠٠٠٠٠١', '۱۰۰۰۰۰۰۱'])(
  'takes the customer number "%s" from another number pad',
  async (typed) => {
    await openSignIn();
    fireEvent.changeText(number(), typed);
    expect(number()).toHaveProp('value', '10000001');
  },
);

test('a code is not sent if the customer validates it after more than five minutes', async () => {
  const { bank, log } = await openSignIn();
  await goToKeypad('10000001');
  await typeCode(bank, '123456');
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 300_001);
  fireEvent.press(validate());
  expect(await screen.findByText(/^Attention, vous avez dépassé la durée maximale/)).toBeOnTheScreen();
  expect(log('sec/vk/authent.json')).toHaveLength(0);
  clock.mockRestore();
});

test('shows a remembered number masked, and clears it once the bank refuses the device token', async () => {
  storage.User.setItem('codeEtoile', '******01');
  storage.User.setItem('rememberMe', true);
  storage.User.setItem('authToken', 'a token that the bank has forgotten');
  const { bank } = await openSignIn();
  expect(number()).toHaveProp('value', '******01');
  expect(screen.getByRole('switch', { name: 'Se souvenir de moi' })).toHaveProp('value', true);

  await goToKeypad();
  await typeCode(bank, '123456');
  fireEvent.press(validate());
  await waitFor(() => expect(number()).toHaveProp('value', ''));
  expect(storage.User.getItem('authToken')).toBeNull();
  expect(validate()).toBeDisabled();
});

test('shows no masked number without a device token, or once the customer switches it off', async () => {
  storage.User.setItem('codeEtoile', '******01');
  await openSignIn();
  expect(number()).toHaveProp('value', '');
  screen.unmount();

  storage.User.setItem('authToken', 'token');
  await openSignIn();
  expect(number()).toHaveProp('value', '******01');
  fireEvent(screen.getByRole('switch', { name: 'Se souvenir de moi' }), 'valueChange', false);
  expect(number()).toHaveProp('value', '');
});

test.each([null, 42])('a stored %s instead of the masked number leaves the field empty', async (left) => {
  storage.User.setItem('authToken', 'token');
  storage.User.setItem('codeEtoile', left as never);
  await openSignIn();
  expect(number()).toHaveProp('value', '');
});

test('the first digit that the customer types replaces a masked number', async () => {
  storage.User.setItem('codeEtoile', '******02');
  storage.User.setItem('authToken', 'token');
  await openSignIn();
  const kept = ['******021', '******0210', '100******02', '******102', '******0'].map((text) => {
    fireEvent.changeText(number(), text);
    return number().props.value as string;
  });
  expect(kept).toEqual(['1', '10', '100', '', '']);
});

test('a customer of the professional application gets a link to it', async () => {
  const { bank } = await openSignIn();
  await goToKeypad('90000003');
  await typeCode(bank, '123456');
  fireEvent.press(validate());
  expect(await screen.findByText('Etes-vous au bon endroit ?')).toBeOnTheScreen();
  expect(button("Télécharger Z'Idade ZQ PRO")).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Fermer' })).toBeNull();
});

test('the customer can go on to the secret code while the phone’s keyboard is open', async () => {
  const move = (event: string) => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } });
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => move('keyboardDidHide'));
  await openSignIn();
  fireEvent.changeText(number(), '10000001');
  act(() => move('keyboardDidShow'));
  await goToKeypad();
  expect(validate()).toBeOnTheScreen();
});

/** Presses the back button. The entry screen then replaces the sign-in, and ends its procedure. */
const pressBack = () => {
  fireEvent.press(button("Retour à l'écran précédent"));
  const { name, params } = ReactNavigationHelper.getCurrentRoute() ?? {};
  expect(name).toBe(Routes.AppEntryLoading);
  (params as RouteParameters['AppEntryLoading']).cleanUp?.();
};

test('the entry screen ends the procedure when the customer goes back, and is the only one open', async () => {
  const { outcome } = await openSignIn();
  pressBack();
  expect(await outcome).toBe('CANCELED');
  // The phone's back key would otherwise lead to the pages of a customer whose session has ended.
  expect(ReactNavigationHelper.navigationRef.getRootState()?.routes).toHaveLength(1);
});

test.each([
  ['the screen', pressBack],
  ['the browser', () => act(() => ReactNavigationHelper.back())],
])('a sign-in given up by the back button of %s leaves no session behind', async (_, goBack) => {
  const { bank, hold, log } = await openSignIn();
  await goToKeypad('10000001');
  await typeCode(bank, '123456');
  const release = hold('authent.json');
  fireEvent.press(validate());
  await waitFor(() => expect(log('authent.json')).toHaveLength(1));
  goBack();
  // The session from before this sign-in ends at once.
  await untilSessionEnded();
  const forget = jest.spyOn(cookies, 'remove');
  release();
  await waitFor(() => expect(forget).toHaveBeenCalled());
  expect(await cookies.read(SITE)).toEqual([]);
});

test('the browser’s back button ends the procedure, and the screen can’t be opened again', async () => {
  const { outcome } = await openSignIn();
  const { name = '', params } = ReactNavigationHelper.getCurrentRoute() ?? {};
  act(() => ReactNavigationHelper.back());
  expect(await outcome).toBe('CANCELED');
  act(() => ReactNavigationHelper.push(name, params));
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(Routes.AppEntryLoading);
});
