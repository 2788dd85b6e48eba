/*
 * Renders the profile screens with real navigation and profile storage, and replaces the answers
 * of the approval SDK. Each test chooses such an answer, opens one screen, presses texts as a
 * customer would, and then checks the recorded analytics, the route reached or the stored
 * profiles. The tests share the state that `beforeEach` rebuilds: two profiles, "Identifiant 1"
 * and "Baptiste", of which the second is in use.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsContextProvider } from '@zq/analytics';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKProvider, storage, type SDKConfiguration } from '@zq/core';
import {
  clearAllStorage,
  createProfile,
  getAllProfiles,
  getCurrentProfile,
  resetCurrentProfile,
  setupProfiles,
  switchToProfile,
} from '@zq/multi-profile';
import { OobSDKWrapper, type OobProfile } from '@zq/oob-sdk';
import type { ComponentType } from 'react';
import { createRootStore } from '@/app/store/RootStore';
import { analyticsConstant } from '@/shared/analytics';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { connectToBank } from '../../../sandbox/testing';
import { AddProfileScreen } from './AddProfileScreen';
import { DeleteProfileScreen } from './DeleteProfileScreen';
import { getDefaultLabel } from './ProfileLabelInput';
import { ProfilesScreen } from './ProfilesScreen';

const SITE = 'https://bank.test';
const configuration = { zqSiteBaseUrl: SITE, appType: 'PRI' } as SDKConfiguration;
const Stack = createNativeStackNavigator();

let reports: string[];
/** Adds every call of the application's analytics to `reports`. */
const record = (catalogue: object) =>
  Object.fromEntries(
    Object.keys(catalogue).map((name) => [
      name,
      (...values: string[]) => reports.push([name, ...values].join(' ')),
    ]),
  );
/**
 * Takes its names from the application's own catalogue. For example,
 * `trackScreen.profileList('autres', '2')` is recorded as "profileList autres 2".
 */
const analytics = {
  trackScreen: record(analyticsConstant.trackScreen),
  trackClick: record(analyticsConstant.trackClick),
};

/**
 * The route name matters, because `ProfilesScreen` derives its place name from it. The empty
 * AppEntryLoading screen gives the navigation after a choice somewhere to arrive.
 */
const open = (route: RouteName, Screen: ComponentType<never>, emplacement?: string) =>
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <AnalyticsContextProvider value={analytics}>
          <ModalContextProvider>
            <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
              <Stack.Navigator>
                <Stack.Screen
                  name={route}
                  component={Screen as ComponentType}
                  initialParams={{ emplacement }}
                />
                <Stack.Screen name={Routes.AppEntryLoading}>{() => null}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </ModalContextProvider>
        </AnalyticsContextProvider>
      </SDKProvider>,
    ),
  );

/** Presses the element in front, which is the last one to render. */
const press = async (name: string) => {
  const found = await screen.findAllByText(name);
  await act(async () => fireEvent.press(found.at(-1)!));
};
/**
 * Without an argument the answer holds no list, which `getEnrolments` treats as nobody enrolled.
 */
const sdkProfiles = (sdkProfileList?: Partial<OobProfile>[]) =>
  jest.spyOn(OobSDKWrapper, 'getProfiles').mockResolvedValue({
    sdkReturnCode: '00',
    sdkReturnLabel: 'OK',
    sdkProfileList: sdkProfileList as OobProfile[],
  });

// The order matters. Storage is emptied before `setupProfiles`, so nothing remains from the
// previous test. The seaId of Camille is written before the setup, and so belongs to the first
// profile, "Identifiant 1". The seaId of Baptiste is written after the switch to his profile; any
// earlier, it would replace that of Camille.
beforeEach(async () => {
  reports = [];
  connectToBank();
  createRootStore();
  clearAllStorage();
  resetCurrentProfile();
  storage.User.clearAll();
  storage.User.setItem('seaId', 'sea of Camille');
  sdkProfiles();
  await setupProfiles(SITE);
  await switchToProfile(createProfile('Baptiste'), SITE);
  storage.User.setItem('seaId', 'sea of Baptiste');
});

// A free lower number isn't reused: with "Identifiant 1" and "Identifiant  3", the new name ends
// in 4, not 2. The names given by default have two spaces before the number, unlike "Identifiant
// 1", and the comparison is exact.
test.each([
  ['loading', 'Identifiant par défaut'],
  [[], 'Identifiant  2'],
  [['Identifiant 1'], 'Identifiant  2'],
  [['Identifiant 1', 'Identifiant  3', 'Identifiant  4'], 'Identifiant  5'],
  [['Identifiant 1', 'Identifiant  3'], 'Identifiant  4'],
] as const)('with the profiles %j, a new one is called "%s"', (labels, expected) => {
  const profiles = labels === 'loading' ? labels : labels.map((label) => ({ localId: label, label }));
  expect(getDefaultLabel(profiles)).toBe(expected);
});

test('a customer approves on this phone only if it is activated for them', async () => {
  sdkProfiles([
    { seaId: 'sea of Camille', status: 'ACTIVATED' },
    { seaId: 'sea of Baptiste', status: 'INITIALIZED' },
  ]);
  open(MultiProfileRoutes.PROFILE_LIST, ProfilesScreen);
  await waitFor(() => expect(reports).toHaveLength(1));
  await press('Identifiant 1');
  // The values after the place are the number of profiles, whether the pressed one was last used,
  // and whether it is enrolled. Baptiste was last used, hence "false"; the seaId of Camille has an
  // ACTIVATED entry, hence "true".
  expect(reports).toEqual(['profileList autres 2', 'profileTile autres 2 false true']);
  expect(ReactNavigationHelper.getCurrentRoute()).toMatchObject({
    name: Routes.AppEntryLoading,
    params: { profile: { localId: '0' } },
  });
});

test('customers can still choose their profile if the SDK fails', async () => {
  // `getEnrolments` catches this error and returns an empty list, so Baptiste is reported as last
  // used but not enrolled: "true false".
  jest.spyOn(OobSDKWrapper, 'getProfiles').mockRejectedValue(new Error('broken'));
  open(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE, ProfilesScreen);
  // The list reports its view a moment after it renders.
  await waitFor(() => expect(reports).toHaveLength(1));
  await press('Baptiste');
  expect(reports).toEqual(['profileList authentification 2', 'profileTile authentification 2 true false']);
});

describe('if the SDK never answers', () => {
  beforeEach(() => {
    jest.spyOn(OobSDKWrapper, 'getProfiles').mockReturnValue(new Promise(() => {}));
  });

  test('customers can choose their profile after two seconds', async () => {
    open(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE, ProfilesScreen);
    // The limit is far above the two seconds of `PATIENCE_MS`, so that a slow machine doesn't fail
    // the test.
    expect(await screen.findByText('Baptiste', {}, { timeout: 10_000 })).toBeTruthy();
  });

  test('nobody can delete a profile, because it may still approve payments', async () => {
    open(MultiProfileRoutes.DELETE_PROFILE, DeleteProfileScreen, 'autres');
    // Three seconds exceed `PATIENCE_MS`, so a list that gave up waiting would have shown by now.
    // Matching the name in the message makes sure that it is this search that failed.
    await expect(screen.findByText('Baptiste', {}, { timeout: 3_000 })).rejects.toThrow('Baptiste');
  });
});

test('reports each way in which the customer closes the question before a deletion', async () => {
  sdkProfiles([{ seaId: 'sea of Camille', status: 'ACTIVATED' }]);
  open(MultiProfileRoutes.DELETE_PROFILE, DeleteProfileScreen, 'autres');
  await press('Identifiant 1');
  await press('Supprimer');
  await press('Annuler');
  // On a busy machine, a panel closes slowly.
  const patience = { timeout: 10_000 };
  // The panel must be gone before the next press, because `press` takes the last match, which
  // could still be in the closing panel.
  await waitFor(() => expect(screen.queryByText(/désactiver le Vigilo/)).toBeNull(), patience);
  await press('Baptiste');
  await press('Supprimer');
  await press('Non');
  await waitFor(() => expect(screen.queryByText('Non')).toBeNull(), patience);
  // The order counts as well. After the view of the page, four reports come from the profile that
  // can't be deleted because it is enrolled, and four from the one whose deletion is declined with
  // "Non".
  expect(reports).toEqual([
    'deleteProfile autres 2',
    'deleteSelectedProfile autres 2',
    'popinUnableToDeleteProfileOOB autres 2 true false',
    'unableToDeleteProfile autres 2 false true',
    'crossCloseUnableToDeletePopin autres 2 false true',
    'deleteSelectedProfile autres 2',
    'popinConfirmDeleteProfile autres 2 false',
    'finalConfirmDeleteProfile autres 2 true false non',
    'crossCloseDeletePopin autres 2 false true',
  ]);
});

test('a second press while a profile is being added does not add another one', async () => {
  open(MultiProfileRoutes.ADD_PROFILE, AddProfileScreen, 'autres');
  fireEvent.changeText(await screen.findByPlaceholderText('Identifiant  3'), 'Karim');
  // Leaves time for the typed name to reach the state, since `useLabel` applies it only a frame
  // later.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  const add = screen.getByText('Ajouter');
  // Both presses share one `act`, so the second can come before the screen shows the button as
  // busy. The guard therefore has to work at once, as in `changeProfiles`, which sets its flag
  // before it first awaits.
  await act(async () => {
    fireEvent.press(add);
    fireEvent.press(add);
  });
  await waitFor(() => expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(Routes.AppEntryLoading));
  expect((await getAllProfiles(SITE)).map(({ label }) => label)).toEqual([
    'Identifiant 1',
    'Baptiste',
    'Karim',
  ]);
  // The new profile is now in use and starts with user storage of its own: the seaId of Baptiste
  // must not carry over.
  expect([getCurrentProfile()?.label, storage.User.getItem('seaId')]).toEqual(['Karim', null]);
});
