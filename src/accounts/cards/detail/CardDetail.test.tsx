/*
 * Renders the list and the page of a card in a real navigation stack, connected to the bank of the
 * sandbox. A test signs a customer in, adjusts the bank's record of a card if needed, and then
 * calls open, so the first answer already contains the adjustment. The cases cover missing data,
 * ceilings, screen readers, slow documents, options, cards waiting on Apple devices, and cards
 * replaced while the application is running.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { Deferred, ReactNavigationHelper } from '@zq/core';
import { files } from '@zq/platform';
import { TurboModuleRegistry } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { aliasOf, cardsOf, toCardDetail, toCeilings } from '../../../../sandbox/cards/records';
import { connectToBank } from '../../../../sandbox/testing';
import { CardList } from '../list/CardList';
import { CardDetail } from './CardDetail';

// This message needs the authenticator, which only the whole application starts.
jest.mock('@/security/vigilo/prompts/OOBPendingTransactionsModal', () => ({
  OOBPendingTransactionsModal: () => null,
}));

const Stack = createNativeStackNavigator();
/**
 * This customer has several cards, which the tests of the list and of the replaced card rely on.
 */
const CAMILLE = '10000001';

/**
 * Waits until the button appears, so it can be called while the page is still loading.
 */
const pressButton = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/**
 * Keeps the names of the fields and empties their values: { a: 1, b: { c: 2 } } becomes { a: null,
 * b: null }.
 */
const nothing = (record: object) => Object.fromEntries(Object.keys(record).map((name) => [name, null]));

/**
 * Starts on the page of the given card, or on the list without one. The navigation ref lets
 * ReactNavigationHelper act on this container, and "Elsewhere" is an empty screen to leave for.
 * The stores are returned so that a test can clear one of them.
 */
const open = (carte?: object) => {
  const stores = createRootStore();
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <ModalContextProvider>
          <Stack.Navigator initialRouteName={carte ? 'CardDetail' : 'CardList'}>
            <Stack.Screen name="CardList" component={CardList} />
            <Stack.Screen name="CardDetail" component={CardDetail as never} initialParams={{ carte }} />
            <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
  return stores;
};

test('still offers to lock or block a card, whatever the bank leaves out', async () => {
  const customer = connectToBank().signIn(CAMILLE);
  const [held] = cardsOf(customer);
  const carte = { aliasCarte: aliasOf(held.card) };
  // The withdrawal amount must follow the spread, or null would overwrite it. It is a 0 without a
  // currency or a formatted text.
  held.card.terms = {
    detail: nothing(toCardDetail(held, customer.name)),
    ceilings: { ...nothing(toCeilings(held)), montantRetraitInterBancaire: { valeurMontant: 0 } },
  };
  open(carte);
  for (const name of [
    'Augmenter le plafond de paiement',
    'Modifier le plafond de retrait',
    'Vérrouiller la carte',
    'Mettre la carte en opposition',
  ]) {
    expect(await screen.findByRole('button', { name })).toBeOnTheScreen();
  }
  // Comes after the buttons have been awaited. On a page that is still loading, the check would
  // pass without proving anything.
  expect(screen.queryByText(/undefined|null|NaN|Dont :|Non souscrit/)).toBeNull();
});

// The amounts of the first card fit together: 1 340,00 used and 3 660,00 left make up its ceiling
// of 5 000,00.
test.each([
  [
    'Carte Premier',
    'Débit différé',
    ['5 000,00 €', 'Utilisé : 1 340,00 €', 'Restant : 3 660,00 €', '1 600,00 €'],
  ],
  ['Carte Classique', 'Débit immédiat', ['2 000,00 €', '700,00 €']],
])(
  'shows when the payments with the %s are debited ("%s"), and its ceilings',
  async (label, debit, ceilings) => {
    const held = cardsOf(connectToBank().signIn(CAMILLE)).find(({ card }) => card.label === label)!;
    open({ aliasCarte: aliasOf(held.card) });
    for (const text of [debit, ...ceilings]) {
      expect(await screen.findByText(text)).toBeOnTheScreen();
    }
  },
);

test.each([
  ['the number of the account', 'Accéder aux détails du compte', 'Compte n° **** 4716'],
  ['why to declare a journey', "Déclarer un voyage à l'étranger", /^Vous partez à l'étranger/],
])('screen readers say %s, which the name of its button leaves out', async (_, name, hint) => {
  const [held] = cardsOf(connectToBank().signIn(CAMILLE));
  open({ aliasCarte: aliasOf(held.card) });
  // Repeats both the search and the comparison until they succeed, because the page first has to
  // load.
  await waitFor(() => expect(screen.getByRole('button', { name }).props.accessibilityHint).toMatch(hint));
});

test.each([
  ['opens a slow document', () => {}, 1],
  [
    'keeps a slow document closed if the customer has left the card',
    () => ReactNavigationHelper.navigate('Elsewhere'),
    0,
  ],
])('%s', async (_, move, times) => {
  const [held] = cardsOf(connectToBank().signIn(CAMILLE));
  // Keeps the download pending until the test resolves it, which leaves time to move to another
  // screen in between.
  const answer = new Deferred<Awaited<ReturnType<typeof files.download>>>();
  jest.spyOn(files, 'download').mockReturnValue(answer.promise);
  const show = jest.spyOn(files, 'openPdf').mockResolvedValue();
  // spyOn returns the existing spy if the method already has one, together with its earlier calls.
  // Without clearing, the document opened in the first case could count in the second.
  show.mockClear();
  open({ aliasCarte: aliasOf(held.card) });
  fireEvent.press(await screen.findByRole('button', { name: 'Conditions générales de ma carte' }));
  // The move has to finish before the download is answered. In the reverse order, the document
  // would open while the customer is still on the card.
  await act(async () => move());
  await act(async () => answer.resolve({ status: 200, headers: { 'content-type': 'application/pdf' } }));
  expect(show).toHaveBeenCalledTimes(times);
});

test('offers the three options that can be added to a card', async () => {
  const [held] = cardsOf(connectToBank().signIn(CAMILLE));
  open({ aliasCarte: aliasOf(held.card) });
  fireEvent.press(await screen.findByRole('button', { name: 'Souscrire une option pour ma carte' }));
  for (const option of ['Crypto Dynamique', 'Internationale', 'carte Collection']) {
    expect(await screen.findByText(new RegExp(`^Option ${option} :`))).toBeOnTheScreen();
  }
});

describe('a card that waits for its validation on Apple devices', () => {
  // Derives the identifiers from the name of the device, so that passes on two devices differ.
  const passOf = (deviceName: string) => ({
    deviceName,
    deviceAccountIdentifier: `account of ${deviceName}`,
    passSerialNumber: `pass of ${deviceName}`,
  });

  /** Opens a card that the customer has added to these devices. Returns the pages that it then opens. */
  const openOn = (...devices: string[]) => {
    const passes = devices.map(passOf);
    // Replaces whatever native module is requested through get, so the application reads these
    // passes instead of a real wallet.
    const wallet = { getPendingApplePassesInfo: async () => passes };
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(wallet as never);
    const customer = connectToBank().signIn(CAMILLE);
    const [held] = cardsOf(customer);
    const detail = toCardDetail(held, customer.name);
    // The bank names the waiting passes by the same account identifiers that the wallet reports.
    // This is how the two sides can be matched.
    const tokens = passes.map(({ deviceAccountIdentifier }) => deviceAccountIdentifier);
    held.card.terms = {
      detail: { ...detail, eligibilites: { ...detail.eligibilites, enrolement: { tokens } } },
    };
    open({ aliasCarte: aliasOf(held.card) });
    // The spy is set after the page has been opened, and it does nothing when called. So its calls
    // are the pages requested from then on, and the card stays on the screen.
    return jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation(() => {});
  };
  // The address sits two levels down in the parameters, and the device is encoded in it: "Apple
  // Watch" appears as "Apple%20Watch".
  const pageOf = (device: string) => [
    Routes.MainAppSection,
    expect.objectContaining({
      params: expect.objectContaining({
        params: { url: expect.stringContaining(`an200_device=${encodeURIComponent(device)}`) },
      }),
    }),
  ];
  // Gives navigate and the native modules back to the tests that follow, which need real
  // navigation.
  afterEach(() => jest.restoreAllMocks());

  test('continues at once if there is one', async () => {
    const opened = openOn('iPhone');
    await pressButton('Finaliser');
    expect(opened.mock.calls).toEqual([pageOf('iPhone')]);
  });

  test('continues on the chosen one if there are several', async () => {
    const opened = openOn('iPhone', 'Apple Watch');
    await pressButton('Finaliser');
    fireEvent.press(await screen.findByRole('radio', { name: 'Apple Watch' }));
    // Asks for the single checked radio button, so it would also fail if the first device were
    // still selected.
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Apple Watch');
    await pressButton('Confirmer');
    expect(opened.mock.calls).toEqual([pageOf('Apple Watch')]);
  });
});

/**
 * Read when the module loads, before a test puts a spy on navigate, so these two really change the
 * screen.
 */
const { navigate, back } = ReactNavigationHelper;
const replaced = { number: '4970 1111 2222 3333' };

describe('a card that the bank has replaced since the list was read', () => {
  test.each([
    ['a press on "Réessayer"', () => pressButton('Réessayer')],
    [
      'a look at another screen',
      async () => {
        await act(async () => navigate('Elsewhere'));
        await act(async () => back());
      },
    ],
  ])('shows the new one after %s, if it is the only card', async (_, goOn) => {
    // Turns on this one setting and answers false for every other.
    jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => key === 'new_cards_menu_enabled');
    const [{ card }] = cardsOf(connectToBank().signIn('10000002'));
    const { cardDetailStore } = open();
    // The old card must be on the screen before the bank replaces it. Otherwise the page would
    // load the new one straight away and never fail.
    await screen.findByRole('button', { name: 'Vérrouiller la carte' });
    Object.assign(card, replaced);
    // Clearing the store makes the page ask again for the card it knows, which the bank no longer
    // has. That produces the failure awaited next.
    await act(async () => cardDetailStore.clear());
    await screen.findByText('Momentanément indisponible');
    await goOn();
    expect(await screen.findByRole('button', { name: 'Vérrouiller la carte' })).toBeOnTheScreen();
  });

  test('opens from the list after going back, if there are several cards', async () => {
    const [{ card }] = cardsOf(connectToBank().signIn(CAMILLE));
    open();
    // The list has to be read before the replacement, so that the first press still asks for the
    // old card.
    await screen.findByRole('button', { name: /^Carte Premier/ });
    Object.assign(card, replaced);
    await pressButton(/^Carte Premier/);
    await screen.findByText('Momentanément indisponible');
    // Going back to the list is what brings in the new card. The second press has the same label
    // but now opens a page that loads.
    await act(async () => back());
    await pressButton(/^Carte Premier/);
    expect(await screen.findByRole('button', { name: 'Vérrouiller la carte' })).toBeOnTheScreen();
  });
});
