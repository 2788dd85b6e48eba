/*
 * Runs the biometrics settings as a customer would, with the real screens, stores and navigation,
 * and a simulated bank and phone. `open` signs in and renders the stack from a given step, so each
 * test stores its starting state and replaces the phone's answers before calling it. The tests
 * cover a phone without a registered face, a failed deletion and a failed consent.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsContextProvider } from '@zq/analytics';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKProvider, storage, type SDKConfiguration } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { biometrics } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../sandbox/testing';
import { BiometricStackConfig } from './screens';

const SITE = 'https://bank.test';

/**
 * Shows the given route as the first screen, on a phone with Face ID whose profile counts as
 * activated, so the prompt for the Vigilo doesn't get in the way.
 */
const open = (route: (typeof BiometricRoutes)[keyof typeof BiometricRoutes]) => {
  connectToBank().signIn('10000001');
  globalThis.__platform!.biometricSensor = { type: 'IOS_FACEID', answer: 'recognised' };
  jest.spyOn(OobSDKWrapper, 'isCurrentProfileActivated').mockResolvedValue(true);
  const Stack = makeStack(route, BiometricStackConfig);
  render(
    themeWrapper(
      <SDKProvider config={{ zqSiteBaseUrl: SITE, oobSiteBaseUrl: SITE } as SDKConfiguration}>
        <StoresContext value={createRootStore()}>
          <AnalyticsContextProvider value={{ trackScreen: {}, trackClick: {} }}>
            <ModalContextProvider>
              <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
                <Stack />
              </NavigationContainer>
            </ModalContextProvider>
          </AnalyticsContextProvider>
        </StoresContext>
      </SDKProvider>,
    ),
  );
};

const isOn = (toggle: { props: { value?: boolean } }) => toggle.props.value;

// Gives the phone its normal answers back, so a rejection set up in one test doesn't reach the
// next.
afterEach(() => jest.restoreAllMocks());

test('the switch stays off until the phone knows a face, and then leads to the conditions', async () => {
  // Without a stored token the switch starts off.
  storage.User.removeItem('tokenBioMetaData');
  const enrolled = jest.spyOn(biometrics, 'biometryRegistred').mockResolvedValue(false);
  open(BiometricRoutes.BIOMETRIC_ENTRY);
  const toggle = await screen.findByRole('switch', { name: 'Biométrie' });
  fireEvent(toggle, 'valueChange', true);
  expect(await screen.findByText(/par Face ID, vous devez le configurer/)).toBeOnTheScreen();
  // `hidden` lets the query find the switch while the open message covers it for accessibility.
  expect(isOn(screen.getByRole('switch', { name: 'Biométrie', hidden: true }))).toBe(false);

  // The same screen stays open, so this shows that the phone is asked again at each attempt: after
  // a face is registered, the second try reaches the conditions.
  enrolled.mockResolvedValue(true);
  fireEvent.press(screen.getByRole('button', { name: 'Fermer' }));
  fireEvent(toggle, 'valueChange', true);
  expect(await screen.findByRole('button', { name: 'Accepter' })).toBeOnTheScreen();
});

test('biometrics are off at once, even if the phone fails to delete its token', async () => {
  // The token's presence makes the switch start on, so it has to be stored before the screen
  // opens.
  storage.User.setItem('tokenBioMetaData', '{}');
  storage.User.setItem('jetonPDC', 'proof');
  // The phone's refusal must not keep biometrics on. The switch goes off, and both the token's
  // data and the proof of consent disappear from storage.
  jest.spyOn(biometrics, 'deleteTokenByProfileId').mockRejectedValue(new Error('locked'));
  open(BiometricRoutes.BIOMETRIC_ENTRY);
  const toggle = await screen.findByRole('switch', { name: 'Biométrie' });
  expect(isOn(toggle)).toBe(true);
  fireEvent(toggle, 'valueChange', false);
  await waitFor(() => expect(isOn(toggle)).toBe(false));
  expect([storage.User.getItem('tokenBioMetaData'), storage.User.getItem('jetonPDC')]).toEqual([null, null]);
});

test('shows an error if the phone can’t describe its faces, and the customer can try again', async () => {
  // The consent is described before its transaction is requested, so this failure comes before
  // there is anything to sign.
  jest.spyOn(biometrics, 'getBioHashDatabase').mockRejectedValue(new Error('locked'));
  open(BiometricRoutes.BIOMETRIC_CONDITIONS_OF_USE);
  const accept = await screen.findByRole('button', { name: 'Accepter' });
  fireEvent.press(accept);
  expect(await screen.findByText('Service momentanément indisponible')).toBeOnTheScreen();
  // The disabled state can sit in either property, depending on how the button renders, and
  // undefined also counts as enabled. The button must be free again for a second try.
  expect(accept.props.accessibilityState?.disabled ?? accept.props['aria-disabled']).not.toBe(true);
});
