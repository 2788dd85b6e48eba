/*
 * Runs the recaps of payments and requests against a sandbox bank, with the app's stores, nested
 * navigators and modals. `start` prepares the bank, the customer and the root store, then renders
 * the navigators. `startPayment` and `startRequest` fill a store and open its recap. The tests
 * press buttons, delay, lose or refuse answers through the controls of the bank, and then compare
 * the logged requests, the balance and the open screens. A recurring concern is that an order runs
 * once, and that its late answer doesn't disturb what the customer has begun since.
 */
import { CommonActions, NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import {
  ReactNavigationHelper,
  RequestServiceBase,
  SDKProvider,
  storage,
  type SDKConfiguration,
} from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { makeRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { forgetCustomer } from '@/shared/session/session';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../sandbox/testing';
import { proxyIdOf } from '../../../sandbox/wero/people';
import { WeroRequestSuccessScreen } from './request/WeroRequestSuccessScreen';
import { WeroSummaryRequestScreen } from './request/WeroSummaryRequestScreen';
import { WeroSummaryScreen } from './send/WeroSummaryScreen';
import { WeroTransferSuccessScreen } from './send/WeroTransferSuccessScreen';
import type { RequestAccount, WeroPerson } from './services/records';
import type { WeroRequestStore } from './stores/WeroRequestStore';

const SITE = 'https://bank.test';
const CHECK = 'vupri-check-payment-wero.json';
const TOKEN = 'vupri-generate-token.json';
const ACCOUNTS = 'vupri-liste-comptes-wero.json';
const SAVE = 'vupri-save-payment-wero.json';
const CREATE = 'createDemande-authsec.json';

/**
 * One factory serves the three nested levels. Each navigator rendered from it keeps its own state.
 */
const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const Nothing = () => null;
/**
 * Records that the hub got focus. The first test uses it to prove that the success page opened
 * without passing through the hub.
 */
const visitHub = jest.fn();
/**
 * `visitHub` is a constant, so the effect runs once per focus and not again at each render.
 */
const Hub = () => {
  useFocusEffect(visitHub);
  return null;
};
/**
 * The recaps and the success pages are the real screens. The others render nothing, but their
 * names must exist for navigation to reach them.
 */
const screens = {
  TransfersHub: Nothing,
  WeroHub: Hub,
  WeroAmount: Nothing,
  WeroOperations: Nothing,
  WeroSummary: WeroSummaryScreen,
  WeroTransferSuccess: WeroTransferSuccessScreen,
  WeroSummaryRequest: WeroSummaryRequestScreen,
  WeroRequestSuccess: WeroRequestSuccessScreen,
};
const Transfers = () => (
  <Stack.Navigator>
    {Object.entries(screens).map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component as typeof Nothing} />
    ))}
  </Stack.Navigator>
);
/**
 * Adds the level between the main section and the transfers, which `transfers` relies on when it
 * walks down the state.
 */
const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name="Virements" component={Transfers} />
  </Stack.Navigator>
);

/**
 * Walks from the root through the main section and 'Virements' to the stack of transfers. It takes
 * the first route at each level, so it also works while a validation page lies over the main
 * section. The navigators must be mounted before the first call.
 */
const transfers = () => ReactNavigationHelper.navigationRef.getRootState()!.routes[0].state!.routes[0].state!;
const open = () => transfers().routes.map(({ name }) => name);
/**
 * Replaces the whole stack of transfers. The last name is the visible screen, so four names give
 * index 3. The target keeps the action in the nested stack. The routes carry no keys, so the
 * navigator makes new ones, and the screens mount afresh even under the same names.
 */
const openScreens = (...names: string[]) =>
  act(() =>
    ReactNavigationHelper.dispatch({
      ...CommonActions.reset({ index: names.length - 1, routes: names.map((name) => ({ name })) }),
      target: transfers().key,
    }),
  );

const anna: WeroPerson = {
  displayName: 'Anna Kéller',
  proxyValue: '0612345678',
  idTechniqueProxy: 'cHJveHk=',
  shareId: null,
};

/**
 * The bank, the signed-in customer and the store have to be ready before the screens are rendered.
 * The result merges the controls of the bank, such as `hold` and `fail`, with the customer and the
 * store.
 */
const start = ({ isVigiloActive = true } = {}) => {
  jest.spyOn(OobSDKWrapper, 'isCurrentProfileActivated').mockResolvedValue(isVigiloActive);
  const connection = connectToBank();
  const customer = connection.signIn('10000001');
  connection.signBy('VK');
  const root = makeRootStore();
  provideRootStore(root);
  render(
    themeWrapper(
      <SDKProvider config={{ zqSiteBaseUrl: SITE, oobSiteBaseUrl: SITE } as SDKConfiguration}>
        <ModalContextProvider>
          <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name="MainAppSection" component={Tabs} />
              <Stack.Screen name={OobRoutes.VALIDATE_TRANSACTION} component={Nothing} />
            </Stack.Navigator>
          </NavigationContainer>
        </ModalContextProvider>
      </SDKProvider>,
    ),
  );
  return { ...connection, customer, root };
};

/** Opens the recap of a payment of 12,50 € to Anna. */
const startPayment = async (settings?: Parameters<typeof start>[0]) => {
  const context = start(settings);
  const [account] = context.customer.accounts;
  // The store is filled before the recap opens, because a recap whose choices are cleared opens
  // the hub. The empty callback replaces the navigation, so `openScreens` alone sets the stack.
  act(() =>
    context.root.weroTransferStore.setItems(
      {
        amount: '12.50',
        beneficiary: { ...anna, idTechniqueProxy: proxyIdOf('0612345678') },
        transmitter: {
          idTechniqueEmetteurWero: account.technicalId,
          identifiantPrestation: account.id,
          libelleCompte: 'Compte courant',
          solde: { valeurMontant: 1234, codeDecimalisation: 2, codeDevise: 'EUR' },
        },
      },
      () => {},
    ),
  );
  openScreens('TransfersHub', 'WeroHub', 'WeroAmount', 'WeroSummary');
  // Lets promises that the mounted screens have started settle within `act`.
  await act(async () => undefined);
  return { ...context, account };
};

/**
 * `getByRole` throws unless exactly one button has the name. So a press also checks that the
 * button is there, and `waitFor` can repeat it until it is.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Signs by handing the input straight to the store, once the store says that the keypad is
 * visible.
 */
const signWithCode = async ({ root, bank }: ReturnType<typeof start>) => {
  const { vkSignatureStore } = root.signatureStore;
  await waitFor(() => expect(vkSignatureStore.isVKVisible).toBe(true));
  const { cryptogram, grid, digits } = bank.world.keypads.draw();
  // The grid has ten entries for each place of the code, in the order of `digits`. If 3 stands at
  // index 7 of `digits`, the third character of '123456' takes entry 2 * 10 + 7 = 27.
  const codes = Array.from('123456', (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]);
  act(() => {
    vkSignatureStore.hideModal();
    vkSignatureStore.handleVkSignUserInputs(cryptogram, codes);
  });
};

/** Returns the fields of the first request to a service, in their order. */
const fieldsOf = ({ log }: ReturnType<typeof start>, path: string) => Object.entries(log(path)[0].parameters);

/**
 * For checks that nothing more happens, where there is no change to wait for. It gives late work
 * 50 ms of real time.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('makes the payment of the recap once, even if the customer presses twice', async () => {
  const context = await startPayment();
  const { account, hold, log } = context;
  storage.User.setItem('deviceUniqueId', 'stored by an earlier version');
  const before = account.balance;
  // Holding the token keeps the payment under way, so the recap can be looked at between the
  // presses and the signature.
  const release = hold(TOKEN);
  press('Continuer');
  press('Continuer');
  // While the payment is under way, its choices can't change.
  expect(screen.queryByRole('button', { name: /cliquez pour modifier/ })).toBeNull();
  expect(screen.getByText('12,5 €')).toBeOnTheScreen();
  act(release);
  await signWithCode(context);
  await screen.findByText('Paiement envoyé');
  // Balances count hundredths, so 12.50 € is 1250.
  expect(account.balance).toBe(before - 1250);
  // One entry for each service: the second press started no request.
  expect([CHECK, TOKEN, SAVE].map((path) => log(path).length)).toEqual([1, 1, 1]);
  // The amount was entered as '12.50' and goes out as '12.5'. The device field must carry the
  // identifier stored above, not a new one.
  expect(Object.fromEntries(fieldsOf(context, CHECK))).toEqual({
    b64e200_idCompteEmetteur: account.technicalId,
    b64e200_idProxy: proxyIdOf('0612345678'),
    an200_proxy: '0612345678',
    an200_montant: '12.5',
    cl200_devise: 'EUR',
    b64e200_displayName: 'QW5uYSBLw6lsbGVy',
    an200_deviceID: 'stored by an earlier version',
    an200_deviceModel: expect.any(String),
    an200_appID: expect.any(String),
  });

  // A visit to the hub clears the choices, but the success page still reports them.
  expect(visitHub).not.toHaveBeenCalled();
  // The amount and the recap are gone from the stack, so the way back from the success page can't
  // reach a paid recap.
  expect(open()).toEqual(['TransfersHub', 'WeroHub', 'WeroTransferSuccess']);
  press('Retour à l’accueil Wero');
  await waitFor(() => expect(context.root.weroTransferStore.amount).toBeNull());
});

test.each([
  ['gets lost', false],
  ['gets lost and the bank refuses the repeated request', true],
])('opens the list of operations if the answer to a payment %s', async (_, isLineBroken) => {
  const context = await startPayment();
  const before = context.account.balance;
  // The bank makes the payment, but its answer doesn't arrive. That is why the balance falls
  // although the customer is told that the outcome is uncertain.
  context.loseAnswer(SAVE, { times: 1, isLineBroken });
  press('Continuer');
  await signWithCode(context);
  expect(await screen.findByText(/peut-être été prise en compte/)).toBeOnTheScreen();
  // The list of operations replaces the steps of the payment, so the customer can look it up
  // instead of repeating it from the recap.
  expect(open()).toEqual(['TransfersHub', 'WeroHub', 'WeroOperations']);
  expect(context.account.balance).toBe(before - 1250);
  expect(context.root.weroTransferStore.nextTransferScreen).toBe('WeroAmount');
});

test.each([
  ['check', CHECK],
  ['save', SAVE],
])('keeps the recap after a refused %s, and pays at the next try', async (_, path) => {
  const context = await startPayment();
  const before = context.account.balance;
  context.fail(path, { raison: 'err_funct_1', action: 'Solde <b>insuffisant</b>.', times: 1 });
  press('Continuer');
  // The check comes before the signature, so a refusal there asks for no code at the first try. A
  // refused save comes after it.
  if (path === SAVE) {
    await signWithCode(context);
  }
  // A string has to match the whole text of an element. So this finds the word only if the markup
  // made it a separate piece of text.
  expect(await screen.findByText('insuffisant')).toBeOnTheScreen();
  press('Fermer');
  await waitFor(() => press('Continuer'));
  await signWithCode(context);
  await screen.findByText('Paiement envoyé');
  expect(context.account.balance).toBe(before - 1250);
});

test('pays once if the customer leaves a slow payment and comes back', async () => {
  const context = await startPayment();
  const before = context.account.balance;
  const release = context.hold(SAVE);
  press('Continuer');
  await signWithCode(context);
  await waitFor(() => expect(context.log(SAVE)).toHaveLength(1));
  // The first reset unmounts the recap, and the second mounts a new one. A press there must not
  // start another payment while the store still has one running.
  openScreens('TransfersHub', 'WeroHub', 'WeroAmount');
  openScreens('TransfersHub', 'WeroHub', 'WeroAmount', 'WeroSummary');
  press('Continuer');
  await settle();
  expect(context.log(CHECK)).toHaveLength(1);
  act(release);
  await screen.findByText('Paiement envoyé');
  expect(context.account.balance).toBe(before - 1250);
});

const NEXT = { amount: '20', beneficiary: { displayName: 'Bruno' } };

/** Pays, and begins the next payment before the bank answers. */
const payAndGoOn = async (context: Awaited<ReturnType<typeof startPayment>>, next: object = NEXT) => {
  const { weroTransferStore: store } = context.root;
  const release = context.hold(SAVE);
  press('Continuer');
  await signWithCode(context);
  await waitFor(() => expect(context.log(SAVE)).toHaveLength(1));
  // Clears and refills the store while the save is held, so the answer meets choices that belong
  // to another payment.
  act(() => {
    store.clear();
    store.setItems(next, () => {});
  });
  release();
  await waitFor(() => expect(store.sending.isRunning).toBe(false));
};

test.each([
  ['was made', () => {}, /^Votre paiement de 12,5 € à Anna Kéller a été envoyé\.$/],
  [
    'was refused',
    ({ fail }) => fail(SAVE, { raison: 'err_funct_1', action: 'Solde <b>insuffisant</b>.' }),
    /^Votre paiement de 12,5 € à Anna Kéller n'a pas été envoyé\.$/,
  ],
  [
    'got no answer',
    ({ loseAnswer }) => loseAnswer(SAVE, { isLineBroken: true }),
    /^Votre paiement de 12,5 € à Anna Kéller a peut-être été envoyé\./,
  ],
] satisfies [string, (context: ReturnType<typeof start>) => void, RegExp][])(
  'says that the earlier payment %s, and keeps the next one that was begun',
  async (_, prepare, message) => {
    const context = await startPayment();
    prepare(context);
    // The next payment has an amount but no payee. So a message that names Anna and 12,5 € can't
    // come from the current content of the store.
    await payAndGoOn(context, { amount: '20' });
    expect(await screen.findByText(message)).toBeOnTheScreen();
    expect(open()).toEqual(['TransfersHub', 'WeroHub', 'WeroAmount', 'WeroSummary']);
    expect(context.root.weroTransferStore.amount).toBe('20');
  },
);

test('says that a payment was made after the customer left it, and closes its recap', async () => {
  const context = await startPayment();
  const release = context.hold(SAVE);
  press('Continuer');
  await signWithCode(context);
  await waitFor(() => expect(context.log(SAVE)).toHaveLength(1));
  // Puts a second amount page over the recap, so the payment ends while its recap is open but
  // hidden.
  openScreens('TransfersHub', 'WeroHub', 'WeroAmount', 'WeroSummary', 'WeroAmount');
  act(release);
  expect(await screen.findByText('Votre paiement de 12,5 € à Anna Kéller a été envoyé.')).toBeOnTheScreen();
  expect(open().at(-1)).toBe('WeroAmount');
  // Going back must end at the hub, not at the recap of the finished payment.
  act(() => ReactNavigationHelper.back());
  await waitFor(() => expect(open()).toEqual(['TransfersHub', 'WeroHub']));
});

test.each<[string, boolean, (context: ReturnType<typeof start>) => void]>([
  ['loads the open list of operations again when a payment is made', false, () => {}],
  [
    'keeps the open list of operations while the customer approves an operation of that page',
    true,
    () => ReactNavigationHelper.navigate(OobRoutes.VALIDATE_TRANSACTION, { onTransactionRefused: () => {} }),
  ],
  [
    'keeps the open list of operations while the customer signs an operation of that page by code',
    true,
    ({ root }) => void root.signatureStore.startSign({ action_level: '50' }, true),
  ],
])('%s', async (_, isKept, sign) => {
  const context = await startPayment();
  const release = context.hold(SAVE);
  press('Continuer');
  await signWithCode(context);
  await waitFor(() => expect(context.log(SAVE)).toHaveLength(1));
  openScreens('TransfersHub', 'WeroHub', 'WeroOperations');
  act(() => sign(context));
  // A page that is opened anew gets a new key, so comparing the keys tells a reload from a page
  // that was left in place.
  const { key } = transfers().routes[2];
  act(release);
  await screen.findByText('Votre paiement de 12,5 € à Anna Kéller a été envoyé.');
  expect(open()).toEqual(['TransfersHub', 'WeroHub', 'WeroOperations']);
  expect(transfers().routes[2].key === key).toBe(isKept);
});

test('keeps the recap of the next payment open when the earlier one is made', async () => {
  const context = await startPayment();
  const { account, root } = context;
  const before = account.balance;
  await payAndGoOn(context);
  // The answer has been handled by now, so a late navigation gets time to show up before the recap
  // is checked.
  await settle();
  expect(account.balance).toBe(before - 1250);
  expect(screen.getByText('Bruno')).toBeOnTheScreen();
  expect(screen.getByText('Votre paiement de 12,5 € à Anna Kéller a été envoyé.')).toBeOnTheScreen();
  expect(screen.queryByText('Paiement envoyé')).toBeNull();
  expect(root.weroTransferStore.amount).toBe('20');
});

test.each<[string, (context: ReturnType<typeof start>) => void]>([
  ['changed', ({ root }) => act(() => root.weroTransferStore.setAmount('100'))],
  ['left', () => openScreens('TransfersHub', 'WeroHub')],
  ['covered', () => openScreens('TransfersHub', 'WeroSummary', 'WeroAmount')],
])('signs nothing if the recap was %s while the bank was slow', async (_, change) => {
  const context = await startPayment();
  const release = context.hold(TOKEN);
  press('Continuer');
  await waitFor(() => expect(context.log(TOKEN)).toHaveLength(1));
  // The change falls between the press and the answer with the token. From then on, neither the
  // start of a signature nor the save may reach the bank.
  change(context);
  act(release);
  await waitFor(() => expect(context.root.weroTransferStore.sending.isRunning).toBe(false));
  expect([context.log('sign_info.json'), context.log(SAVE)]).toEqual([[], []]);
});

test('sends no payment whose amount changed while the customer signed it', async () => {
  const context = await startPayment();
  const { root, log } = context;
  press('Continuer');
  await waitFor(() => expect(root.signatureStore.vkSignatureStore.isVKVisible).toBe(true));
  // Changes the amount while the keypad is open. The code is still entered, but the signature was
  // begun for 12.50 €, so nothing may be saved for 100.
  act(() => root.weroTransferStore.setAmount('100'));
  await signWithCode(context);
  await waitFor(() => expect(root.weroTransferStore.sending.isRunning).toBe(false));
  expect(log(SAVE)).toEqual([]);
});

test('names the message of a payment, because phones would keep "Ajouter un message"', async () => {
  const { root } = await startPayment();
  expect(screen.getByRole('button', { name: 'Ajouter un message' })).toBeOnTheScreen();
  act(() =>
    root.weroTransferStore.setItems({ weroMessage: { reaction: '🎁', motif: 'Bon anniversaire' } }, () => {}),
  );
  expect(screen.getByText('Bon anniversaire')).toBeOnTheScreen();
  // The accessible name joins both parts of the message: '🎁' and 'Bon anniversaire' give '🎁, Bon
  // anniversaire'.
  expect(screen.getByLabelText('🎁, Bon anniversaire')).toBeOnTheScreen();
});

test('hides the phone number of a payee who keeps it secret', async () => {
  const { root } = await startPayment();
  expect(screen.getByText(/0612345678/)).toBeOnTheScreen();
  act(() => root.weroTransferStore.setBeneficiary({ ...anna, contactNimbra: true }));
  expect(screen.getByText('Anna Kéller')).toBeOnTheScreen();
  // Searches the whole rendered tree, including the labels for screen readers, which a query for
  // text would miss.
  expect(JSON.stringify(screen.toJSON())).not.toContain('0612345678');
});

test.each([
  ['check', CHECK],
  ['token', TOKEN],
  ['start of the signature', 'sign_info.json'],
])('shows one message if the %s fails, even if another order has ended meanwhile', async (_, path) => {
  const showOwnMessage = jest.fn();
  // This general handler must stay unused, or the customer would get a second message besides the
  // one that the test closes.
  RequestServiceBase.setErrorHandler(showOwnMessage);
  const { fail, hold, log } = await startPayment();
  for (const [place, hasOtherEnded] of [false, true].entries()) {
    fail(path, { status: 503, times: 1 });
    const release = hold(path);
    press('Continuer');
    // The log grows over both rounds: one request after the first press, two after the second.
    await waitFor(() => expect(log(path)).toHaveLength(place + 1));
    if (hasOtherEnded) {
      // Runs while the request is held. The failure that follows must still be shown, although
      // earlier reads are now silenced.
      RequestServiceBase.silenceEarlierReads();
    }
    act(release);
    expect(await screen.findByText(/Le service est momentanément indisponible/)).toBeOnTheScreen();
    press('Fermer');
    // The old message has to be gone, or the next round would find it and pass without a new one.
    await waitFor(() => expect(screen.queryByText(/momentanément indisponible/)).toBeNull());
  }
  expect(showOwnMessage).not.toHaveBeenCalled();
});

test('reads the accounts again after a refused check, even if the customer has left the recap', async () => {
  const { root, fail, hold, log } = await startPayment();
  const loadAccounts = () =>
    root.weroListAccountsDataStore.getData({ an200_deviceID: '1', an200_appID: '1', an200_isBack: false });
  await act(async () => loadAccounts());
  await waitFor(() => expect(log(ACCOUNTS)).toHaveLength(1));
  fail(CHECK, { raison: 'err_funct_1', times: 1 });
  const release = hold(CHECK);
  press('Continuer');
  await waitFor(() => expect(log(CHECK)).toHaveLength(1));
  // Covers the recap before the refusal arrives, so the test fails if the accounts are dropped
  // only while the recap has focus.
  act(() => ReactNavigationHelper.navigate(OobRoutes.VALIDATE_TRANSACTION, {}));
  act(release);
  await settle();
  await act(async () => loadAccounts());
  // A second request shows that the refusal made the loaded list outdated.
  await waitFor(() => expect(log(ACCOUNTS)).toHaveLength(2));
});

test('opens the hub if the choices of the open recap are cleared', async () => {
  const { root } = await startPayment();
  act(() => root.weroTransferStore.clear());
  await waitFor(() => expect(open()).toEqual(['TransfersHub', 'WeroHub']));
});

test('proposes to activate Vigilo to a customer without it, and checks no payment', async () => {
  const { log } = await startPayment({ isVigiloActive: false });
  press('Continuer');
  expect(await screen.findByText(/Vous ne disposez pas de Vigilo/)).toBeOnTheScreen();
  press('Fermer');
  // Closing the proposal also closes the recap and leads back to the amount.
  await waitFor(() => expect(open()).toEqual(['TransfersHub', 'WeroHub', 'WeroAmount']));
  expect(log(CHECK)).toEqual([]);
});

test('proposes to activate Vigilo again after the bank has withdrawn the phone', async () => {
  const { log, refuseSignature } = await startPayment();
  // Set after the recap has opened, so the first press still gets through the check, and it is the
  // signature that is refused.
  jest.spyOn(OobSDKWrapper, 'isCurrentProfileActivated').mockResolvedValue(false);
  refuseSignature('oob_non_enrole');
  press('Continuer');
  expect(await screen.findByText("Cette action nécessite l'activation d'un Vigilo.")).toBeOnTheScreen();
  press('Fermer');
  press('Continuer');
  expect(await screen.findByRole('button', { name: 'Activer le Vigilo' })).toBeOnTheScreen();
  // The second press stops at the proposal, before another check, so the count stays at one.
  expect(log(CHECK)).toHaveLength(1);
});

/** Opens the recap of a request for 12,50 €. The choices name a payer or ask for a QR code. */
const startRequest = async (
  choices: Partial<WeroRequestStore> | ((context: ReturnType<typeof start>) => Partial<WeroRequestStore>),
) => {
  const context = start();
  // A function is needed for choices that come from the bank of this test, such as the identifier
  // that `bruno` reads.
  const items = typeof choices === 'function' ? choices(context) : choices;
  const { number: idCompte, label: libelle } = context.customer.accounts[0].terms;
  const beneficiary = { libelle, idCompte, idPrestation: '1234' } as RequestAccount;
  const fill = () =>
    context.root.weroRequestStore.setItems({ amount: '12.5', beneficiary, ...items }, () => {});
  act(fill);
  // This stack holds no hub, unlike that of a payment. The screens that the tests expect at the
  // end depend on it.
  openScreens('TransfersHub', 'WeroAmount', 'WeroSummaryRequest');
  await act(async () => undefined);
  return context;
};

/**
 * Makes a code in the sandbox bank and reads its identifier back, so the request names a code that
 * this bank knows.
 */
const bruno = ({ bank }: ReturnType<typeof start>): WeroPerson => {
  const customer = bank.world.customer('10000002')!;
  const code = bank.world.codes.make({ customer, account: customer.accounts[0] });
  return { displayName: 'Bruno', shareId: bank.world.codes.read(code)!.id };
};

test.each<[string, Parameters<typeof startRequest>[0], string[]]>([
  ['with a phone number', { transmitter: anna }, ['an200_idCompte', 'an200_proxyValue']],
  [
    'from a scanned QR code, with a message',
    (context) => ({ transmitter: bruno(context), weroMessage: { reaction: '🎁', motif: '' } }),
    ['an200_title', 'an200_message', 'an200_idCompte', 'an200_payerShareId'],
  ],
])('sends a single request to a payer %s', async (_, items, fields) => {
  const context = await startRequest(items);
  // Read before the request is sent, because the choices are cleared afterwards.
  const { transmitter } = context.root.weroRequestStore;
  press('valider la demande');
  press('valider la demande');
  expect(await screen.findByText("Demande d'argent envoyée")).toBeOnTheScreen();
  expect(context.log(CREATE)).toHaveLength(1);
  const sent = fieldsOf(context, CREATE);
  // Compares the names in their order: the fields of the case stand between the amount and the
  // device. A message with an empty text still sends both of its fields, whereas no message sends
  // neither.
  expect(sent.map(([name]) => name)).toEqual(['an200_montant', ...fields, 'an200_deviceId', 'an200_appId']);
  expect(Object.fromEntries(sent)).toMatchObject({
    an200_montant: '12.5',
    ...(transmitter?.shareId
      ? { an200_title: '🎁', an200_message: '', an200_payerShareId: transmitter.shareId }
      : { an200_proxyValue: '0612345678' }),
  });

  // The hub isn't open, so the steps stay. The way back reaches the cleared recap, which opens the hub.
  expect(open()).toEqual(['TransfersHub', 'WeroAmount', 'WeroSummaryRequest', 'WeroRequestSuccess']);
  act(() => ReactNavigationHelper.back());
  await waitFor(() => expect(open()).toEqual(['TransfersHub', 'WeroHub']));
});

// An unknown status is handled like a lost answer. In both cases the request may have gone
// through, so the list of operations opens and the choices are cleared.
test.each<[string, (context: ReturnType<typeof start>) => void]>([
  ['gets lost', ({ loseAnswer }) => loseAnswer(CREATE)],
  [
    'has a status that this version doesn’t know',
    ({ changeAnswer }) => changeAnswer(CREATE, { 'commun.statut': 'EN_ATTENTE' }),
  ],
])('opens the list of operations if the answer to a request %s', async (_, disturb) => {
  const context = await startRequest({ transmitter: anna });
  const { root } = context;
  disturb(context);
  press('valider la demande');
  expect(
    await screen.findByText(/actuellement indisponible.*votre demande ait déjà été envoyée/),
  ).toBeOnTheScreen();
  expect(open()).toEqual(['TransfersHub', 'WeroOperations']);
  expect(root.weroRequestStore.amount).toBeNull();
});

test('reads the accounts again after a refused request', async () => {
  const { root, fail, log } = await startRequest({ transmitter: anna });
  const loadAccounts = () =>
    root.weroListAccountsRequestDataStore.getData({ an200_deviceId: '1', an200_appId: '1' });
  await act(async () => loadAccounts());
  fail(CREATE, { raison: 'err_func_021', times: 1 });
  press('valider la demande');
  expect(await screen.findByRole('button', { name: 'Fermer' })).toBeOnTheScreen();
  await act(async () => loadAccounts());
  // The first entry is the load before the refusal. The second shows that the list wasn't kept
  // after it.
  await waitFor(() => expect(log('getListeComptesDemande-authsec.json')).toHaveLength(2));
});

test('says that a slow request was sent, and keeps the next one that was begun', async () => {
  const { hold, log, root } = await startRequest({ transmitter: anna });
  const { weroRequestStore } = root;
  const release = hold(CREATE);
  press('valider la demande');
  await waitFor(() => expect(log(CREATE)).toHaveLength(1));
  // Names another payer while the request is held. The message must still describe the request
  // that was sent, and the new choice must survive.
  act(() => weroRequestStore.setTransmitter({ displayName: 'Bruno', proxyValue: '0698765432' }));
  act(release);
  expect(await screen.findByText('Votre demande de 12,5 € à Anna Kéller a été envoyée.')).toBeOnTheScreen();
  expect(open()).toEqual(['TransfersHub', 'WeroAmount', 'WeroSummaryRequest']);
  expect(weroRequestStore.transmitter?.displayName).toBe('Bruno');
});

test('shows the next customer nothing about a request that was under way', async () => {
  const { hold, log, root } = await startRequest({ transmitter: anna });
  const release = hold(CREATE);
  press('valider la demande');
  await waitFor(() => expect(log(CREATE)).toHaveLength(1));
  // Ends the session while the answer is held, so the answer arrives when Anna's name must no
  // longer appear.
  act(() => forgetCustomer());
  release();
  await waitFor(() => expect(root.weroRequestStore.sending.isRunning).toBe(false));
  // The end of the request doesn't rule out a message that appears a little later, so the test
  // waits before it looks.
  await settle();
  expect(screen.queryByText(/Anna Kéller/)).toBeNull();
});

// `generateQrCode` takes the place of a payer here. The amount can still be changed, but no
// message is offered.
test('offers a QR code, but no message, for a request without a named payer', async () => {
  await startRequest({ generateQrCode: true });
  expect(screen.getByText('Je demande par QR code Wero')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '12.5 €, cliquez pour modifier' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Afficher le QR code Wero' })).toBeOnTheScreen();
  expect(screen.queryByText('Message')).toBeNull();
});
