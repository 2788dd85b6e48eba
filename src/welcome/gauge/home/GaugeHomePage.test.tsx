/*
 * Tests GaugeHomePage inside a real stack navigator and root store, against a sandbox bank that
 * logs its requests and can hold or fail them. Each test calls show, which signs a customer in,
 * sets up faults and renders the page. A further visit is simulated by leaving for the help screen
 * and coming back. The results are read from the request log, the stores, the screen or spies on
 * the reporting services.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, RemoteData, storage } from '@zq/core';
import { crashlytics, engagement, reducedMotion } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { AnalyticsService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { noteCustomer } from '@/shared/session/session';
import { gaugeAccountsOf } from '../../../../sandbox/gauge/Gauge';
import { connectToBank } from '../../../../sandbox/testing';
import { GaugeHomePage } from './GaugeHomePage';

// Renders nothing, so that the prompt cannot add content or requests to what the tests compare
// exactly.
jest.mock('@/security/vigilo/prompts/PendingTransactionsPrompt', () => ({
  PendingTransactionsPrompt: () => null,
}));

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

const CAMILLE = '10000001';

/**
 * Runs prepare after the sign-in but before the render, because the page starts to load as soon as
 * it is mounted. A fault set later could miss the first request.
 */
const show = (prepare?: (connection: ReturnType<typeof connectToBank>) => void) => {
  const connection = connectToBank();
  const stores = createRootStore();
  const customer = connection.signIn(CAMILLE);
  prepare?.(connection);
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <ModalContextProvider>
          <Stack.Navigator>
            <Stack.Screen name={Routes.GaugeHome} component={GaugeHomePage as never} />
            <Stack.Screen name={Routes.HelpUrgency}>{() => null}</Stack.Screen>
            <Stack.Screen name={Routes.AppEntryLoading}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
  // A function rather than a list, so that waitFor reads the current log at each attempt. Keeps
  // just the last segment of each path.
  const requests = () => connection.bank.log.read().map(({ path }) => path.split('/').at(-1));
  return { stores, customer, requests, fail: connection.fail };
};

/**
 * Waits for the toggle of the balance and rejects if it does not appear, so it also serves to wait
 * for the end of the loading.
 */
const showsBalance = () => screen.findByRole('togglebutton', { name: 'Afficher le solde' });

/**
 * The page stays mounted under the help screen, so coming back runs its focus effects without a
 * new mount. Each step has its own act, so that the page really loses the focus before it gets it
 * back.
 */
const lookForHelp = () => {
  act(() => ReactNavigationHelper.navigate(Routes.HelpUrgency));
  act(() => ReactNavigationHelper.back());
};

// The restore must come first, since it would also undo the spy on reducedMotion.
beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(reducedMotion, 'isAsked').mockReturnValue(true);
});

test('loads the gauge and then the alerts at each visit, and again after a reset', async () => {
  const load = ['meteo2.json', 'ident-nouvellesalertes.json'];
  const { stores, requests } = show();
  // The comparison is exact, so a doubled request or alerts asked before the gauge would fail
  // here.
  await waitFor(() => expect(requests()).toEqual(load));
  lookForHelp();
  await waitFor(() => expect(requests()).toEqual([...load, ...load]));
  // Resets the stores while the page is on screen. The third load must start without any
  // navigation.
  act(() => stores.reset());
  await waitFor(() => expect(requests()).toEqual([...load, ...load, ...load]));
  expect(await showsBalance()).toBeOnTheScreen();
});

test('interrupts the gauge while the customer opens their accounts, and loads it again if they are still there', async () => {
  // Replaced by the function that lets the held answer through. Until it is called, the gauge
  // request stays open.
  let release = () => {};
  noteCustomer();
  const { stores, requests } = show(({ hold }) => {
    release = hold('meteo2.json');
  });
  await waitFor(() => expect(requests()).toEqual(['meteo2.json']));
  // Starts a level check while the gauge is still loading. The second meteo2.json in the log is
  // the gauge being asked again after it.
  await act(() => stores.authInfoStore.getAuthInfo('300'));
  await waitFor(() => expect(requests()).toEqual(['meteo2.json', 'auth_info.json', 'meteo2.json']));
  // An interrupted load must not look like a failed one.
  expect(screen.queryByText('Le chargement de la jauge a échoué')).toBeNull();
  release();
  expect(await showsBalance()).toBeOnTheScreen();
});

test('keeps the last operations for later visits, unless the account or balance changes or the gauge fails', async () => {
  const { stores, customer, fail } = show();
  await showsBalance();
  // Fills the store of the operations, makes another visit and tells whether that visit has
  // emptied the store, so that the operations must be asked again.
  const askedAtNextVisit = async () => {
    await act(async () => stores.lastOperationsStore.getData());
    lookForHelp();
    // The store can be judged only once the new gauge answer is there, because that answer shows
    // whether the account or balance has changed.
    await waitFor(() => expect(RemoteData.isPending(stores.gaugeStore.remoteGaugeInfos)).toBe(false));
    return !stores.lastOperationsStore.hasData();
  };
  expect(await askedAtNextVisit()).toBe(false);
  const [account] = customer.accounts;
  // Books a copy of an operation with the amount -1_000, which changes the balance. The first
  // visit afterwards drops the operations. The second finds the same balance as before and keeps
  // them.
  account.book({ ...account.operations[0], amount: -1_000 });
  expect(await askedAtNextVisit()).toBe(true);
  expect(await askedAtNextVisit()).toBe(false);
  customer.gauge!.account = gaugeAccountsOf(customer)[1].terms.number;
  expect(await askedAtNextVisit()).toBe(true);
  fail('meteo2.json', { raison: 'err_tech' });
  expect(await askedAtNextVisit()).toBe(true);
});

test('shows only the gauge as failed if its answer has no status, and loads it again after "Réessayer"', async () => {
  // With a token, "Réessayer" asks for the gauge again instead of leading to the start.
  storage.User.setItem('authToken', 'known');
  // The fault applies once, so the second request gets the normal answer.
  show(({ fail }) => fail('meteo2.json', { body: '{}', times: 1 }));
  expect(await screen.findByText('Le chargement de la jauge a échoué')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Accéder à mes comptes' })).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Réessayer'));
  expect(await showsBalance()).toBeOnTheScreen();
});

test('leads to the start after "Réessayer" if the device has lost its token', async () => {
  // Removed explicitly, because an earlier test may have left a token in the storage.
  storage.User.removeItem('authToken');
  show(({ fail }) => fail('meteo2.json', { raison: 'err_tech' }));
  fireEvent.press(await screen.findByText('Réessayer'));
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(Routes.AppEntryLoading);
});

test.each([
  ['a gauge', undefined, 'true', [{ attributes: { etat_jauge: 'CONFIGURED' } }], 0],
  ['a failure', { raison: 'err_tech' }, 'false', [], 1],
])(
  'reports %s to the analytics once it is there, and not before',
  async (_, fault, configurationPageJauge, told, errors) => {
    // The spies must exist before show, or they would miss calls made during the first render.
    const trackScreen = jest.spyOn(AnalyticsService, 'trackScreen');
    const saveUser = jest.spyOn(engagement, 'saveUser');
    const recordError = jest.spyOn(crashlytics, 'recordError');
    show(({ fail }) => fault && fail('meteo2.json', fault));
    await waitFor(() => expect(trackScreen).toHaveBeenCalled());
    expect(trackScreen.mock.calls).toEqual([['GaugeHomePage', { configurationPageJauge }]]);
    // Flattening turns one call with one argument into a list of that argument, and no call into
    // an empty list, as the table expects.
    expect(saveUser.mock.calls.flat()).toEqual(told);
    // Counts only the errors with this origin, since other code may record errors of its own.
    expect(recordError.mock.calls.filter(([, origin]) => origin === 'GaugeHomePage#useEffect')).toHaveLength(
      errors,
    );
  },
);

test('shows at the next visit what the customer has chosen on the signed-in pages', async () => {
  show();
  await showsBalance();
  act(() => ReactNavigationHelper.navigate(Routes.HelpUrgency));
  // Written while the page is in the background, as the signed-in pages would do. The page must
  // read it again when it regains the focus.
  storage.User.setItem('isGaugeAmountVisible', false);
  const tracked = jest.spyOn(AnalyticsService, 'trackScreen');
  act(() => ReactNavigationHelper.back());
  await waitFor(() => expect(tracked).toHaveBeenCalledTimes(2));
  expect(screen.queryByText('Afficher le solde')).toBeNull();
  // Restoring the mocks does not touch the storage, so the value would otherwise reach later
  // tests.
  storage.User.removeItem('isGaugeAmountVisible');
});

/**
 * The two layouts word the question differently, so the text reveals which one is on screen.
 */
const QUESTION = { GaugeV1: 'Posez-moi une question', GaugeV2: 'Poser une question...' };

test.each([
  [false, true, false, 'GaugeV1'],
  [false, false, true, null],
  [true, false, true, 'GaugeV2'],
  [true, true, false, null],
] as const)(
  'private bank: %s, assistant for other customers: %s, for the private bank: %s. It appears in %s',
  async (isPrivate, jauge_kwibo_enabled, display_kwibo_for_private_bank, layout) => {
    jest.spyOn(storage.User.utils, 'hasProfile').mockReturnValue(isPrivate);
    const flags: Record<string, boolean> = { jauge_kwibo_enabled, display_kwibo_for_private_bank };
    jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => flags[key]);
    jest.spyOn(remoteConfig, 'getString').mockReturnValue(JSON.stringify({ enabled_for_private_bank: true }));
    show();
    await showsBalance();
    // Checks both texts in each case. For "GaugeV1", its question must appear once and the other
    // not at all. For null, both must be absent.
    for (const [name, question] of Object.entries(QUESTION)) {
      expect(screen.queryAllByText(question)).toHaveLength(name === layout ? 1 : 0);
    }
  },
);
