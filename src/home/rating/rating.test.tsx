/*
 * Exercises the path from the store's flag to the dialog: `AppRating` mounts the lazily loaded
 * code, a draw reads the remote settings, the storage and `Math.random`, and the system's dialog
 * or the bank's own may appear. The values set before each test make the draw succeed on Android
 * with the bank's dialog, so a case changes only what it is about. Those changes must come before
 * `succeed`, because the draw happens on mounting.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { storage } from '@zq/core';
import { ZQDeviceInfo, inAppReview } from '@zq/platform';
import { Linking, Platform } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { remoteConfig } from '@/shared/remote-config';
import { AppRating } from './AppRating';

const { Global } = storage;
const DAY = 86_400_000;
const TITLE = 'Satisfait de votre expérience, notez sur le Play Store !';

/**
 * The mocks read this object at each call, so a test can still change an entry after they are
 * installed.
 */
let settings: Record<string, boolean | number>;
let show: jest.SpyInstance;

beforeEach(() => {
  // A draw time or a refusal left by one test would otherwise decide the next one.
  Global.clearAll();
  settings = {
    rate_application_enabled: true,
    rate_number_of_days_delay: 90,
    rate_inapp_android_enabled: false,
  };
  jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => settings[key] as boolean);
  jest.spyOn(remoteConfig, 'getNumber').mockImplementation((key) => settings[key] as number);
  jest.spyOn(inAppReview, 'isAvailable').mockReturnValue(true);
  show = jest.spyOn(inAppReview, 'show').mockResolvedValue();
  // Just below the share of 0.2, so the draw succeeds. With 0.2 itself it fails, since the hook
  // compares with `>=`.
  jest.spyOn(Math, 'random').mockReturnValue(0.19);
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => jest.restoreAllMocks());

/** Reports that something has gone well. Returns the store. */
const succeed = async () => {
  const root = createRootStore();
  const { appRatingStore } = root;
  render(
    themeWrapper(
      <ModalContextProvider>
        <AppRating />
      </ModalContextProvider>,
    ),
  );
  act(appRatingStore.setAppRatingActive);
  // The code that asks for a rating loads only now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  return appRatingStore;
};

/**
 * Only a successful draw writes the time. One planted 90 days ago is older than a day, so it
 * doesn't count as a new draw.
 */
const wasDrawn = () => Global.getItem('lastAppReviewRequest', 0) > Date.now() - DAY;

// The last value says whether the draw itself succeeds. After a refusal it does, and only the
// dialog is left out. The 5 seconds keep the age just under 90 days while the code loads.
test.each<[string, () => void, boolean]>([
  ['if the bank has switched it off', () => (settings.rate_application_enabled = false), false],
  ['if chance decides against it', () => jest.spyOn(Math, 'random').mockReturnValue(0.2), false],
  [
    'exactly 90 days after the last time',
    () => Global.setItem('lastAppReviewRequest', Date.now() - 90 * DAY + 5_000),
    false,
  ],
  ['after "Ne plus demander"', () => Global.setItem('canRequestAppReview', false), true],
])('asks nobody %s', async (_case, prepare, isDrawn) => {
  prepare();
  await succeed();
  expect(screen.queryByText(TITLE)).toBeNull();
  expect(show).not.toHaveBeenCalled();
  expect(wasDrawn()).toBe(isDrawn);
});

// The offset is added to the present time. The first gives an age of about 90.04 days, just over
// the limit of 90. The second gives an age of -1000 days, which would count as too soon without
// the check of the clock.
test.each([
  ['an hour after 90 days', -90 * DAY - DAY / 24],
  ['if the phone’s clock was years ahead the last time', 1000 * DAY],
])('asks again %s, and stores a press on "Ne plus demander"', async (_, sinceThen) => {
  Global.setItem('lastAppReviewRequest', Date.now() + sinceThen);
  const store = await succeed();
  expect(screen.getByText(TITLE)).toBeOnTheScreen();
  expect(wasDrawn()).toBe(true);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Ne plus demander' }));
  await waitFor(() => expect(store.isAppRatingActive).toBe(false));
  expect(Global.getItem('canRequestAppReview')).toBe(false);
});

test('"Noter votre Appli" opens the store, or its website if the device has no store', async () => {
  jest.replaceProperty(ZQDeviceInfo, 'APP_ID', 'com.bank.app');
  // The first call fails and later ones succeed, which forces the step from the store link to the
  // website.
  const openURL = jest
    .spyOn(Linking, 'openURL')
    .mockRejectedValueOnce(new Error('no store'))
    .mockResolvedValue(true);
  const store = await succeed();
  fireEvent.press(screen.getByRole('button', { name: 'Noter votre Appli' }));
  await waitFor(() => expect(store.isAppRatingActive).toBe(false));
  expect(openURL.mock.calls.flat()).toEqual([
    'market://details?id=com.bank.app',
    'https://play.google.com/store/apps/details?id=com.bank.app&launch=true',
  ]);
});

test.each(['ios', 'android'] as const)(
  'opens the dialog of %s even after "Ne plus demander"',
  async (system) => {
    jest.replaceProperty(Platform, 'OS', system);
    // Stays false for iOS, which shows that its dialog doesn't depend on this switch.
    settings.rate_inapp_android_enabled = system === 'android';
    Global.setItem('canRequestAppReview', false);
    await succeed();
    expect(show).toHaveBeenCalledTimes(1);
    expect(screen.queryByText(TITLE)).toBeNull();
  },
);
