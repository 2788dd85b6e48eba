/*
 * Checks when the message about a waiting payment appears, as the application moves between
 * foreground and background. `open` replaces the source of application states with its own set of
 * listeners, enrols a phone at a simulated bank and mounts the component on two pages of a real
 * navigator. The tests then play states through `enter` and look at the message, or count the
 * requests that reached the bank.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKProvider, storage, type SDKConfiguration } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { AppState, type AppStateStatus } from 'react-native';
import { configurePushNotification } from '@/app/push/configurePushNotification';
import { connectToBank } from '../../../../sandbox/testing';
import { OOBPendingTransactionsModal } from './OOBPendingTransactionsModal';

const CAMILLE = '10000001';
const QUESTION = '/eipengine/rest/oobDevice/profiles';
const Stack = createNativeStackNavigator();

/** Shows the accounts to a customer who approves with this phone. Nothing waits for them yet. */
const open = async () => {
  // Holds the listeners that are subscribed at the moment. `remove` has to take them out again, or
  // unmounted components would still hear of later states.
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const bank = connectToBank();
  const seaId = bank.enrolPhone(CAMILLE);
  storage.User.setItem('seaId', seaId);
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
  await OobSDKWrapper.checkSDK();
  // This comes after `checkSDK`, so that the page doesn't start with anything the check has left
  // in the cache.
  OobSDKWrapper.invalidateCache();
  configurePushNotification();
  render(
    themeWrapper(
      <SDKProvider config={{ appType: 'PRI' } as SDKConfiguration}>
        <ModalContextProvider>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name="accounts" component={OOBPendingTransactionsModal} />
              <Stack.Screen name="cards" component={OOBPendingTransactionsModal} />
              <Stack.Screen name="elsewhere">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </ModalContextProvider>
      </SDKProvider>,
    ),
  );
  // The requests of the first display end here, so they don't count as part of what a test does
  // next.
  await settle();
  return {
    ...bank,
    countQuestions: () => bank.log().filter(({ path }) => path === QUESTION).length,
    enter: async (...states: AppStateStatus[]) => {
      for (const state of states) {
        // The property changes before the listeners run, so that code which reads
        // `AppState.currentState` sees the same state as the event. The listeners are copied
        // first, so one that is added during the round doesn't get this state.
        Object.assign(AppState, { currentState: state });
        act(() => [...listeners].forEach((listener) => listener(state)));
      }
      await settle();
    },
  };
};

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

const openCards = async () => {
  act(() => ReactNavigationHelper.navigate('cards'));
  await settle();
};

test.each([
  ['offers a payment that has come while the application was in the background', true],
  ['offers that payment even if the page itself has only opened in the background', false],
])('%s', async (_, isOpenBefore) => {
  const { askForApproval, countQuestions, enter } = await open();
  // In the first case the cards are open before the application leaves the foreground. In the
  // second they open while it is in the background, so they never see it leave.
  if (isOpenBefore) {
    await openCards();
  }
  await enter('inactive', 'background');
  if (!isOpenBefore) {
    await openCards();
  }
  askForApproval(CAMILLE, 'cardPayment');
  // Counting starts after the page has opened and the payment has come, so the difference covers
  // only the return to the foreground.
  const before = countQuestions();
  await enter('active');
  expect(screen.getByText('Vous avez une opération en attente de validation')).toBeOnTheScreen();
  // The accounts stay mounted below the cards, so two copies of the component hear of the return.
  // Together they may ask only once.
  expect(countQuestions() - before).toBe(1);
});

test('doesn’t offer a payment that was approved on another screen before the list of payments arrived', async () => {
  const { answerOnPhone, askForApproval, enter, hold } = await open();
  await enter('background');
  askForApproval(CAMILLE, 'cardPayment');
  // The hold must be in place before the return, because the return is what requests the list.
  const release = hold('/oobDevice/transactions');
  await enter('active');
  act(() => ReactNavigationHelper.navigate('elsewhere'));
  await settle();
  // The list arrives while another page is open and still contains the payment. The approval
  // follows only afterwards, so a message based on this list would be out of date when the
  // customer comes back.
  release();
  await settle();
  answerOnPhone(CAMILLE, true);
  OobSDKWrapper.invalidateCache();
  act(() => ReactNavigationHelper.back());
  await settle();
  expect(screen.queryByText('Vous avez une opération en attente de validation')).toBeNull();
});

test('closes its message at the return if the payment has ended in the background', async () => {
  const { answerOnPhone, askForApproval, enter } = await open();
  await enter('background');
  askForApproval(CAMILLE, 'cardPayment');
  await enter('active');
  expect(screen.getByText('Vous avez une opération en attente de validation')).toBeOnTheScreen();
  await enter('background');
  // The approval happens while the message is still open behind the scenes, so only the check at
  // the next return can close it.
  answerOnPhone(CAMILLE, true);
  await enter('active');
  await waitFor(() =>
    expect(screen.queryByText('Vous avez une opération en attente de validation')).toBeNull(),
  );
});

test("asks nothing after an iPhone's own message, such as the one for a face", async () => {
  const { countQuestions, enter } = await open();
  const before = countQuestions();
  // No "background" lies between the two states, unlike in the tests above. Opening the cards
  // afterwards shows that the question isn't merely put off until the next page.
  await enter('inactive', 'active');
  await openCards();
  expect(countQuestions()).toBe(before);
});
