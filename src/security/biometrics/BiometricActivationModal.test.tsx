/*
 * Checks when the invitation to use biometrics appears, by rendering the modal's component on a
 * home page inside a real navigator. Each test stores the number of sign-ins and earlier answers
 * first, opens the page, moves the fake clock past the pause and then looks for the question. The
 * storage outlives a render, so what one step leaves there can affect the next.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { AnalyticsContextProvider } from '@zq/analytics';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { BiometricActivationModal } from './BiometricActivationModal';

const Stack = createNativeStackNavigator();

// The invitation waits on a timer, so the tests move the clock themselves instead of really
// waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const openHome = async (type = 'ANDROID_BIOMETRIC') => {
  globalThis.__platform!.biometricSensor = { type, answer: 'recognised' };
  render(
    themeWrapper(
      <AnalyticsContextProvider value={{ trackScreen: {}, trackClick: {} }}>
        <ModalContextProvider>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name="Home">{() => <BiometricActivationModal />}</Stack.Screen>
              <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </ModalContextProvider>
      </AnalyticsContextProvider>,
    ),
  );
  // Lets pending promises settle, such as the sensor's answer. The pause starts after that answer,
  // so moving the clock earlier would miss it.
  await act(async () => {});
};

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const isInvited = () => screen.queryByText(/Souhaitez-vous utiliser/) !== null;

// Without an answer, 4 sign-ins bring the invitation but 3 don't, and 0 doesn't count as a turn.
// After "not now" the longer period of 5 applies: 4 is no longer a turn, but 10 is. A refusal
// stops it even at 10.
test.each([
  [0, {}, false],
  [3, {}, false],
  [4, {}, true],
  [4, { biometricModalNotNowPressed: true }, false],
  [10, { biometricModalNotNowPressed: true }, true],
  [10, { biometricModalDisable: true }, false],
])('after %i sign-ins and the answers %j, a customer is invited: %s', async (count, answers, expected) => {
  // Several rows share the same count, so answers and turns kept from an earlier row would change
  // the result.
  storage.User.clearAll();
  Object.entries({ connexionCount: count, ...answers }).forEach(([key, value]) =>
    storage.User.setItem(key as 'connexionCount', value as number),
  );
  await openHome();
  await wait(250);
  expect(isInvited()).toBe(expected);
});

test('shows no invitation over another screen, and none for an unknown sensor', async () => {
  // A stored `true` would suppress the invitation, as the last row of the table above shows.
  storage.User.setItem('biometricModalDisable', false);
  storage.User.setItem('connexionCount', 2);
  await openHome();
  await wait(200);
  // Leaves after 200 ms of the 250 ms pause, which cancels the timer. Even 1000 ms later nothing
  // shows, and coming back starts a whole new pause.
  act(() => ReactNavigationHelper.navigate('Elsewhere'));
  await wait(1000);
  expect(isInvited()).toBe(false);
  act(() => ReactNavigationHelper.back());
  await wait(250);
  expect(isInvited()).toBe(true);

  screen.unmount();
  // 4 sign-ins would bring an invitation for a known sensor, so the unknown type is what prevents
  // it here.
  storage.User.setItem('connexionCount', 4);
  await openHome('IRIS');
  await wait(250);
  expect(isInvited()).toBe(false);
});

// The second 6 is the same sign-in seen by a newly mounted page, so it stays quiet. 8 is a new
// turn and invites again.
test('invites a customer once for each sign-in, even if the home page opens anew', async () => {
  const seen = [];
  for (const count of [6, 6, 8]) {
    storage.User.setItem('connexionCount', count);
    await openHome();
    await wait(250);
    seen.push(isInvited());
    screen.unmount();
  }
  expect(seen).toEqual([true, false, true]);
});
