/*
 * Tests the consent screens inside a real navigation stack, from a press to the consent that
 * `TagManagerSdk.saveConsent` receives and the screen that follows. Several tests replace
 * `getLocalConsent` with a promise that they settle themselves. That lets them fix the order in
 * which the stored consent arrives, the customer changes a switch, and the answers are saved.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { TagManagerSdk, type LocalConsent } from '@zq/analytics';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { analytics, crashlytics, sessionReplay } from '@zq/platform';
import { Text } from 'react-native';
import { AppEntryLoadingScreen } from '@/app/entry/AppEntryLoadingScreen';
import { createRootStore } from '@/app/store/RootStore';
import { registerScreens } from '@/links/redirect';
import { CmpMainScreen } from './CmpMainScreen';
import { CmpParameterScreen } from './CmpParameterScreen';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
/**
 * The spy records calls and still runs the real method.
 */
const saveConsent = jest.spyOn(TagManagerSdk, 'saveConsent');

/**
 * The container takes the shared `navigationRef`, so code that navigates through
 * `ReactNavigationHelper` moves this stack. `params` reach only the entry screen. The last two
 * screens show a plain text by which a test recognises where the customer has arrived.
 */
const open = (route: string, params?: object) =>
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <Stack.Navigator initialRouteName={route}>
          <Stack.Screen
            name="AppEntryLoading"
            component={AppEntryLoadingScreen as never}
            initialParams={params}
          />
          <Stack.Screen name="CmpMain" component={CmpMainScreen as never} />
          <Stack.Screen name="CmpParameters" component={CmpParameterScreen as never} />
          <Stack.Screen name="FirstAccessSection">{() => <Text>Bienvenue</Text>}</Stack.Screen>
          <Stack.Screen name="RIB">{() => <Text>Mon RIB</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const purpose = (name: string) => screen.getByRole('switch', { name });

beforeEach(() => {
  createRootStore();
  storage.Global.setItem('playOnboarding', false);
  // The spy lives as long as the file, so without this the counts would include calls from earlier
  // tests.
  saveConsent.mockClear();
});

// The search for updates starts a moment after the first screen. Its code can't load once the tests are over.
afterAll(() => new Promise((resolve) => setTimeout(resolve, 400)));

// Tests run without the SDK that stores the consent, so the question could come back for ever.
test('opens the requested place after an answer, even if the answer can’t be stored', async () => {
  // Ties the `DEB_idview` used below to the screen with the text "Mon RIB".
  registerScreens({ RIB: () => ({ screen: 'RIB' }) });
  open('AppEntryLoading', { debranchement: { DEB_idview: 'RIB' } });
  await screen.findByRole('button', { name: 'Tout accepter' });
  press('Tout accepter');
  expect(await screen.findByText('Mon RIB')).toBeOnTheScreen();
  expect(saveConsent).toHaveBeenCalledTimes(1);
});

test('keeps changes made before the stored consent is read, and saves both together', async () => {
  // A promise runs its executor at once, so `arrive` already holds the real `resolve` when the
  // screen opens. Until the test calls it, the consent counts as not read.
  let arrive = (_consent: LocalConsent) => {};
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  open('CmpParameters');
  expect(screen.getByRole('header', { name: "Cookies de mesure d'audience" })).toBeOnTheScreen();
  fireEvent(purpose('Cookies de partage sur les réseaux sociaux'), 'valueChange', true);
  fireEvent(purpose("Cookies de mesure d'audience"), 'valueChange', true);
  // On and then off again: the last change must win, and a refusal must replace the stored '1' as
  // much as an acceptance replaces a '0'.
  fireEvent(purpose("Cookies de mesure d'audience"), 'valueChange', false);
  press('Enregistrer');
  // The press is only remembered, since the stored answers are still on their way.
  expect(saveConsent).not.toHaveBeenCalled();

  arrive({
    PRIVACY_CAT_1: '1',
    PRIVACY_CAT_2: '1',
    PRIVACY_CAT_3: null,
    PRIVACY_CAT_4: '1',
    PRIVACY_CAT_4A: '0',
    PRIVACY_CAT_5: '0',
  });
  await waitFor(() => expect(saveConsent).toHaveBeenCalledTimes(1));
  // Category 5 turns from '0' to '1' and category 4 from '1' to '0' through the switches. The
  // unanswered category 3 turns from null to '0', and the others keep their stored values.
  expect(saveConsent).toHaveBeenCalledWith({
    PRIVACY_CAT_1: '1',
    PRIVACY_CAT_2: '1',
    PRIVACY_CAT_3: '0',
    PRIVACY_CAT_4: '0',
    PRIVACY_CAT_4A: '0',
    PRIVACY_CAT_5: '1',
  });
  expect(await screen.findByText('Bienvenue')).toBeOnTheScreen();
});

test('accepts only what the customer has chosen if the stored consent can’t be read', async () => {
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockRejectedValueOnce(new Error('no kit'));
  open('CmpParameters');
  fireEvent(purpose("Cookies de mesure d'audience"), 'valueChange', true);
  press('Enregistrer');
  await waitFor(() => expect(saveConsent).toHaveBeenCalledTimes(1));
  // Only category 4 comes from the customer. The '1' of categories 2 and 4A comes from
  // `defaultPrivacy`, which stands in when reading fails.
  expect(saveConsent).toHaveBeenCalledWith({
    PRIVACY_CAT_1: '0',
    PRIVACY_CAT_2: '1',
    PRIVACY_CAT_3: '0',
    PRIVACY_CAT_4: '1',
    PRIVACY_CAT_4A: '1',
    PRIVACY_CAT_5: '0',
  });
});

test('stops following a customer who has refused, even if the consent is read after the screen closed', async () => {
  const optOut = jest.spyOn(sessionReplay, 'optOut');
  const users = [jest.spyOn(analytics, 'setUserId'), jest.spyOn(crashlytics, 'setUserId')];
  let arrive = (_consent: LocalConsent) => {};
  // Unlike `mockReturnValueOnce`, this gives the same pending promise to each call, however often
  // the consent is read.
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const { unmount } = open('AppEntryLoading');
  unmount();
  // Forgets earlier calls, so that the count below covers only what happens after the consent
  // arrives.
  optOut.mockClear();
  expect(users.flatMap((setUserId) => setUserId.mock.calls)).toEqual([]);
  arrive({ PRIVACY_CAT_4: '0' } as LocalConsent);
  await waitFor(() => expect(optOut).toHaveBeenCalledTimes(1));
  // `flatMap` lines up the calls by spy, not by time: analytics gets null, crashlytics an empty
  // string, once each.
  expect(users.flatMap((setUserId) => setUserId.mock.calls)).toEqual([[null], ['']]);
});
