/*
 * Runs the screen of an account's operations with its real stores and navigation against a
 * simulated bank. Each test calls `open`, which connects a new bank, signs a customer in, lets the
 * test alter the bank and only then renders. The tests next act as the customer or as another page
 * would, wait for the answers with `settle`, and check both the screen and the bank's log of
 * requests. The log matters as much as the screen, because a superfluous or missing request often
 * leaves no visible trace.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ToastMessage, formatEuros, setMaxFontSizeMultiplier, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, formatDisplayDateFr } from '@zq/core';
import { BackHandler, Platform } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { StoresContext, rootStore } from '@/shared/store/access';
import { sumOf } from '../../../sandbox/operations/Operation';
import { connectToBank } from '../../../sandbox/testing';
import { HeaderSearchOperations } from './HeaderSearchOperations';
import { openOperationsSearch } from './search/openOperationsSearch';
import { TabsListOperations } from './TabsListOperations';

// Nothing has a size without a screen. The list needs one to render its rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  // These sizes have to agree with the scroll event in `scrollToEnd`, which also reports a window
  // of 400 by 900. At 60 per row, 15 rows fill the window.
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 60 }),
}));

/**
 * The names of the services serve as keys: the same string finds the requests in the bank's log,
 * makes a service fail or holds its answers back.
 */
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const LIST = 'liste-prestations-authsec.json';
const FUTURE = 'liste-operations-futures-sans-cdd-non-debitees-authsec.json';

const Stack = createNativeStackNavigator();

/**
 * The bank's batch size. The test that scrolls through older operations derives the expected
 * number of requests from it, so both have to use this constant.
 */
const BATCH = 40;
type Bank = ReturnType<typeof connectToBank>;

/**
 * Opens the screen for the account with this label and returns once the first answers are in.
 * `prepare` can change what the bank holds or how it answers. With `isFamilyNamed` false, the
 * route lacks `typePrestation`, and the screen has to manage without it.
 */
const open = async (
  customerNumber: string,
  label: string,
  prepare: (bank: Bank) => void = () => {},
  isFamilyNamed = true,
) => {
  const bank = connectToBank({ operationsPerBatch: BATCH });
  const account = bank.signIn(customerNumber).accounts.find(({ terms }) => terms.label === label);
  // A misspelt label stops the test here with a clear message, not later with a text that can't be
  // found.
  if (!account) {
    throw new Error(`No account is called ${label}`);
  }
  // Has to come before the render, which sends the first requests. A failure or an extra card set
  // up later would miss them.
  prepare(bank);
  // Uses the id by which the home page names an account before the sign-in.
  const parameters = {
    idTechnique: account.mobileId,
    typePrestation: isFamilyNamed ? account.terms.family : undefined,
  };
  // A new root store per call keeps operations and searches of one test out of the next. The
  // header sits inside the provider too, as the search field and the list share the same stores.
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Stack.Navigator>
            <Stack.Screen
              name={Routes.OperationsDetail}
              component={TabsListOperations as never}
              initialParams={parameters}
              options={{ header: (props) => <HeaderSearchOperations {...props} /> }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  await settle();
  return { bank, account };
};

/** Waits until answers have arrived and are on screen. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

/** Scrolls below the end of any list. */
const scrollToEnd = () =>
  fireEvent.scroll(screen.getByLabelText(/votre solde indicatif/), {
    nativeEvent: {
      contentOffset: { x: 0, y: 100_000 },
      contentSize: { width: 400, height: 100_900 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });

/**
 * Goes through the navigation helper instead of pressing the tab. A test that mocks `navigate`
 * therefore has to call this first.
 */
const show = (tab: RouteName) => {
  act(() => ReactNavigationHelper.navigate(tab));
  return settle();
};

/**
 * Counts each request for booked operations: first loads, further batches, searches, and those
 * that failed.
 */
const countOf = (bank: Bank) => bank.log(BOOKED).length;

it('shows the account, its balance and its operations day by day', async () => {
  const { account } = await open('10000001', 'Compte courant');
  expect(await screen.findByText('2 847,36 €')).toBeOnTheScreen();
  expect(screen.getByRole('header', { name: 'Compte courant' })).toBeOnTheScreen();
  // The label may occur on several operations, hence `getAllByText` below. The day has one header,
  // so `getByRole` also proves that it isn't repeated.
  const [newest] = account.operations;
  expect(screen.getAllByText(newest?.label ?? '')[0]).toBeOnTheScreen();
  expect(screen.getByRole('header', { name: formatDisplayDateFr(newest?.day ?? '') })).toBeOnTheScreen();
  expect(screen.getByText('45,00 €')).toBeOnTheScreen();
  expect(screen.getByText('- 186,50 €')).toBeOnTheScreen();
});

it('updates the list of accounts if the operations come with a new balance', async () => {
  const { bank, account } = await open('10000001', 'Compte courant');
  await screen.findByText('2 847,36 €');
  const { accountsStore, operationsStore, vupriStore } = rootStore();
  // Loads this list first, so that its absence at the end shows that it was dropped and not that
  // it was never there.
  await vupriStore.fetchAccountsVuPri();
  expect(vupriStore.listAccountsVuPri).toBeTruthy();
  const [, joint] = accountsStore.allAccounts ?? [];
  // The starting point: the list of accounts has been requested once. The second request expected
  // below can then only come from the changed balance.
  expect([joint?.soldes?.soldeTotal, bank.log(LIST).length]).toEqual([1234.5, 1]);

  // Amounts are in cents: 2 847,36 € less 47,36 € gives the 2 800,00 € expected below. Only the
  // bank knows of this operation until the screen loads again.
  account.book({ ...account.operations[0], amount: -4_736 });
  // Another screen chooses its account. This one then chooses its own again and reloads it.
  act(() => operationsStore.setActivePrestation(joint?.idTechnique ?? ''));
  await settle();
  expect(await screen.findByText('2 800,00 €')).toBeOnTheScreen();
  // The new balance has to reach the list of accounts as well, or the home page would contradict
  // this screen. That takes a second request for the list, and the other list of accounts is
  // emptied.
  expect(accountsStore.allAccounts?.[0]?.soldes?.soldeTotal).toBe(2800);
  expect(bank.log(LIST)).toHaveLength(2);
  expect(vupriStore.listAccountsVuPri).toBeFalsy();
});

it('says on an iPhone that a tab is one, and where it stands', async () => {
  await open('10000001', 'Compte courant');
  // Compares the whole array, so a further tab or another order fails as well.
  expect(screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel)).toEqual([
    'Solde indicatif, onglet, 1 sur 2',
    'À venir, onglet, 2 sur 2',
  ]);
});

it('keeps the title of a tab on one line in large text, because a second line would cover the balance', async () => {
  // Comes before the render, so the titles are drawn with the limit in place.
  setMaxFontSizeMultiplier();
  await open('10000001', 'Compte courant');
  expect(screen.getAllByText('Solde indicatif')[0]?.props).toMatchObject({
    numberOfLines: 1,
    maxFontSizeMultiplier: 2,
  });
});

it.each([
  ['home page', true],
  ["page of a card, which doesn't pass the account's family", false],
])('adds older operations until there are none, opened from the %s', async (_, isFamilyNamed) => {
  const { bank, account } = await open('10000002', 'Compte courant', undefined, isFamilyNamed);
  await screen.findByText('642,17 €');
  // The end is known only once a batch brings nothing new, hence the extra one. With 100
  // operations, three batches hold them all and a fourth request finds no more.
  const batches = Math.ceil(account.operations.length / BATCH) + 1;
  // Starts at 2 because `open` has loaded the first batch. The loop scrolls twice more than
  // needed: with four batches expected, it scrolls five times where three would do. The count
  // below thus also proves that requests stop at the end.
  for (let batch = 2; batch <= batches + 2; batch++) {
    scrollToEnd();
    await settle();
  }
  expect(countOf(bank)).toBe(batches);
  expect(screen.getByText('VERSEMENT INITIAL')).toBeOnTheScreen();
});

it('shows accepted ticks, even if the answer does not name them', async () => {
  // Set before the screen opens, because the switch that the test presses depends on this setting.
  await remoteConfig.setDefaults({ pointage_multiple_enabled: true });
  const showMessage = jest.spyOn(ToastMessage, 'show').mockImplementation(() => {});
  const { bank } = await open('10000001', 'Compte courant');
  // The bank accepts the change but returns no data. The ticks shown afterwards have to come from
  // what the customer selected.
  bank.changeAnswer('pointage-multiple-operation-compte-authsec.json', { donnees: null });
  // Both helpers query the screen at each call, since an element found earlier may be gone after
  // the mode has changed.
  const switchMode = () => fireEvent.press(screen.getByRole('switch'));
  // The first operation can't be ticked.
  const secondBox = () => screen.getAllByRole('checkbox')[1];

  switchMode();
  expect(secondBox()).not.toBeChecked();
  fireEvent.press(secondBox());
  fireEvent.press(screen.getByRole('button', { name: 'Valider la sélection (1)' }));
  await settle();
  expect(showMessage).toHaveBeenCalledWith({ type: 'success', text1: 'Votre action a été prise en compte' });
  // Accepting the selection has ended the mode, so the boxes have to be brought back before the
  // tick can be read.
  switchMode();
  expect(secondBox()).toBeChecked();
  showMessage.mockRestore();
});

it('requests no older operations of a savings book', async () => {
  const { bank } = await open('10000001', 'Livret A');
  await screen.findByText('18 420,15 €');
  scrollToEnd();
  await settle();
  // The one request is the first load. The same scroll on a current account would ask for the next
  // batch.
  expect(countOf(bank)).toBe(1);
});

it('tries again after a failure', async () => {
  // Fails only the first request, so the one sent by the button succeeds. Both are in the log,
  // which makes two.
  const { bank } = await open('10000001', 'Compte courant', (bank) =>
    bank.fail(BOOKED, { raison: 'err_tech', times: 1 }),
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Réessayer' }));
  await settle();
  expect(await screen.findByText('2 847,36 €')).toBeOnTheScreen();
  expect(countOf(bank)).toBe(2);
});

it('loads the future operations when their tab first opens', async () => {
  const { bank, account } = await open('10000001', 'Compte courant');
  await screen.findByText('2 847,36 €');
  // Checked before the tab opens. Otherwise an early load would pass unnoticed, since the tab
  // would look the same.
  expect(bank.log(FUTURE)).toHaveLength(0);

  await show(Routes.FutureOperations);
  const [next] = account.planned;
  expect(await screen.findByText(next?.label ?? '')).toBeOnTheScreen();
  expect(screen.getAllByText(formatEuros(next.amount / 100))[0]).toBeOnTheScreen();
  expect(screen.getByText('Encours cartes')).toBeOnTheScreen();

  // Leaving the tab and coming back has to reuse the answer, so the log still holds one request.
  await show(Routes.CurrentOperations);
  await show(Routes.FutureOperations);
  expect(bank.log(FUTURE)).toHaveLength(1);
});

it('takes the next debit of each deferred-debit card off the future balance', async () => {
  const { account } = await open('10000001', 'Compte courant', ({ bank }) => {
    // The copy differs only in its number, so both cards show the same debit of 412,80 €. A
    // balance that counted just one of them would be 412,80 € too high.
    const { cards } = bank.world.customer('10000001')!.accounts[0];
    cards.push({ ...cards[0], number: '4970 0000 0000 0002' });
  });
  await show(Routes.FutureOperations);
  expect(screen.getAllByText('- 412,80 €')).toHaveLength(2);
  // Works in cents and divides once at the end: the two debits make 82 560 cents, or 825,60 €.
  const balance = formatEuros((sumOf(account.planned) - 2 * 41_280) / 100);
  expect(screen.getByText(balance)).toBeOnTheScreen();
});

it('never shows the operations of one account under another, even after going back', async () => {
  const { bank } = await open('10000001', 'Compte courant');
  const joint = bank.bank.world.customer('10000001')?.accounts.find(({ terms }) => terms.joint);
  // Holds the answer back to make the moment between two accounts last. The title has to be the
  // new account's by then, while the old balance must be gone.
  const release = bank.hold(BOOKED);
  // Pushes a second screen on top of the first, which stays mounted. Both read the same store, so
  // going back has to choose the first account again.
  act(() => ReactNavigationHelper.push(Routes.OperationsDetail, { idTechnique: joint?.technicalId }));
  await settle();
  expect(screen.getByRole('header', { name: 'Compte joint' })).toBeOnTheScreen();
  expect(screen.queryByText('2 847,36 €')).toBeNull();

  release();
  expect(await screen.findByText('1 234,50 €')).toBeOnTheScreen();

  act(() => ReactNavigationHelper.back());
  // Comes right after going back, without `settle`, because the wrong balance could show just
  // until the first account has loaded again.
  expect(screen.queryByText('1 234,50 €')).toBeNull();
  await settle();
  expect(screen.getByText('2 847,36 €')).toBeOnTheScreen();
});

it('shows all operations of the next account, even if the customer was searching in the last one', async () => {
  const { bank, account } = await open('10000001', 'Compte courant');
  act(() => openOperationsSearch({ idTechnique: account.technicalId }, 'GARAGE ROUVRELLE'));
  await screen.findByText('Résultats');
  const joint = bank.bank.world.customer('10000001')?.accounts.find(({ terms }) => terms.joint);
  act(() => ReactNavigationHelper.navigate(Routes.OperationsDetail, { idTechnique: joint?.technicalId }));
  expect(await screen.findByText('1 234,50 €')).toBeOnTheScreen();
  // `cl200_libelleOperation` carries the label searched for. Without it, the bank returns all
  // operations. `setActivePrestation` ends the search here because operations of the previous
  // account had already been asked for.
  expect(bank.log(BOOKED).at(-1)?.parameters.cl200_libelleOperation).toBeUndefined();
});

it('searches at once for a label from another page, even if the tab "À venir" is open', async () => {
  const { bank, account } = await open('10000001', 'Compte courant');
  await screen.findByText('2 847,36 €');
  await show(Routes.FutureOperations);
  act(() =>
    openOperationsSearch(
      { idTechnique: account.technicalId, typePrestation: account.terms.family },
      'Carte Premier',
    ),
  );
  expect(await screen.findByText('Résultats')).toBeOnTheScreen();
  expect(screen.getByLabelText('Recherchez une opération')).toHaveProp('value', 'Carte Premier');
  expect(screen.queryByText('À venir')).toBeNull();
  // The exact list matters: one load without a label, then the search. A full load in between
  // would fail the test, even if the result on screen were right.
  expect(bank.log(BOOKED).map(({ parameters }) => parameters.cl200_libelleOperation)).toEqual([
    undefined,
    'Carte Premier',
  ]);
});

it('keeps the result of a search while a slow transfer ends', async () => {
  const { bank, account } = await open('10000001', 'Compte courant');
  act(() => openOperationsSearch({ idTechnique: account.technicalId }, 'GARAGE ROUVRELLE'));
  await screen.findByText('Résultats');
  // Resets the stores while the result is on screen, as happens when a transfer ends late.
  act(() => rootStore().resetAfterTransfer());
  await settle();
  // The three requests are the first load, the search, and the reload after the reset. The last
  // one has to search again, or the full list would replace the result.
  expect(bank.log(BOOKED)).toHaveLength(3);
  // The operation itself, and the total of the search.
  expect(screen.getAllByText('- 186,50 €')).toHaveLength(2);
});

it("ends the customer's own search with Android's back key, but not a search from another page", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Holds the listeners now registered. `remove` has to take them out again, or a listener from a
  // search that has ended would still answer the key.
  const listeners = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  /** Presses the back key. Returns true if the screen handled it. */
  const pressBack = () => {
    let isHeard = false;
    act(() => {
      // `some` stops at the first listener that returns true, so a handled press goes no further.
      // The result leaves `act` through the variable outside.
      isHeard = [...listeners].some((listener) => listener({} as never));
    });
    return isHeard;
  };

  const { bank, account } = await open('10000001', 'Compte courant');
  await screen.findByText('2 847,36 €');
  fireEvent.press(screen.getByRole('button', { name: 'Rechercher une opération' }));
  const field = screen.getByLabelText('Recherchez une opération');
  // Typed with a curly apostrophe, as phone keyboards insert it. The request has to carry the
  // straight one.
  fireEvent.changeText(field, 'l’ecole');
  fireEvent(field, 'submitEditing', { nativeEvent: { text: 'l’ecole' } });
  await settle();
  expect(bank.log(BOOKED).at(-1)?.parameters.cl200_libelleOperation).toBe("l'ecole");
  expect(pressBack()).toBe(true);
  await settle();
  expect(screen.getByRole('tab', { name: 'À venir' })).toBeOnTheScreen();
  expect(screen.getByText('2 847,36 €')).toBeOnTheScreen();
  // With the search over, the screen no longer claims the key, and false leaves it to the
  // navigation.
  expect(pressBack()).toBe(false);

  act(() => openOperationsSearch({ idTechnique: account.technicalId }, 'Carte Premier'));
  await settle();
  // The search is still open here, yet the key isn't handled, so it can lead back to the page that
  // started the search.
  expect(pressBack()).toBe(false);
});

it('opens the right planned operation, even if several have the same id', async () => {
  // Both operations get the same number and day, so their ids can't tell them apart. They differ
  // in label and in `isTransfer`, which decides the page that opens.
  const planned = { number: '1', day: '2030-01-15', amount: -1000 } as const;
  await open('10000001', 'Livret A', ({ bank }) =>
    bank.world
      .customer('10000001')
      ?.accounts.find(({ terms }) => terms.label === 'Livret A')
      ?.planned.push(
        { ...planned, label: 'PRLV ASSURANCE', isTransfer: false },
        { ...planned, label: 'VIR LOYER', isTransfer: true },
      ),
  );
  await screen.findByText('18 420,15 €');
  await show(Routes.FutureOperations);
  // Mocked only now, because `show` above needs the real `navigate` to reach the tab.
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation(() => {});
  fireEvent.press(await screen.findByText('VIR LOYER'));
  expect(JSON.stringify(navigate.mock.calls)).toContain(Routes.UnifiedTransfersFollow);
  fireEvent.press(screen.getByText('PRLV ASSURANCE'));
  // Looks at the last call alone. The full list still contains the call for the transfer.
  expect(JSON.stringify(navigate.mock.lastCall)).toContain(Routes.Prelevements);
  // Gives the real `navigate` back, which the next test needs to change tabs.
  navigate.mockRestore();
});

it('shows a message if no operation is planned', async () => {
  // This savings book has no planned operation of its own. Those added in the previous test went
  // to another bank.
  await open('10000001', 'Livret A');
  await screen.findByText('18 420,15 €');
  await show(Routes.FutureOperations);
  expect(await screen.findByText("Vous n'avez pas d'opération à venir identifiée")).toBeOnTheScreen();
});
