/*
 * Renders the whole gauge in a real navigator and checks what a customer can see, press and swipe
 * to. `open` prepares the stored preferences, a fake source for the last operations and the
 * gauge's properties, then returns the mocks and a way to change properties later. Only the
 * `navigate` handed to the gauge is a mock, so the tests can compare the complete target of a
 * navigation. The swipes go through `swipeTo`, which matters because the operations are loaded at
 * the first swipe and not when the gauge opens.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { DataStore, Either, storage } from '@zq/core';
import { useState } from 'react';
import { Dimensions, ScrollView } from 'react-native';
import type { LastOperationsAnswer } from '@/accounts/operations/records';
import type { RootStore } from '@/app/store/RootStore';
import { AnalyticsService } from '@/shared/analytics';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { GaugeContentState } from '../GaugeContentState';
import type { Preference } from '../preferences';
import { Gauge, type GaugeProps } from './Gauge';

const trackScreen = jest.spyOn(AnalyticsService, 'trackScreen').mockResolvedValue();
const trackClick = jest.spyOn(AnalyticsService, 'trackClick').mockResolvedValue();

/**
 * Amounts are in cents: `euros(-4550)` appears as "- 45,50 €".
 */
const euros = (valeur: number) => ({ valeur, posDecimale: 2, devise: 'EUR' });

/** Not in order, and more than the three that the gauge shows. */
const operations = [
  { date: '20261227', montant: euros(-4550) },
  { date: '20261230', montant: euros(-1230) },
  { date: '20261201', montant: euros(-99900) },
  { date: 20261229, montant: euros(123450) },
];

const open = async (
  given: Partial<GaugeProps> = {},
  preferences: Preference[] = [],
  donnees: unknown = { data: { operations } },
) => {
  // Writes all three preferences, including those that are off, so none is left over from an
  // earlier test. This has to happen before the gauge is rendered.
  for (const name of ['isEncoursVisible', 'isEncoursCBVisible', 'hasLastOperations'] as const) {
    storage.User.setItem(name, preferences.includes(name));
  }
  // Answers with success unless a test queues another result. `DataStore` calls it, so its call
  // count tells how often the operations were really requested.
  const ask = jest.fn(async () => Either.right({ donnees } as LastOperationsAnswer));
  const navigate = jest.fn();
  const properties: GaugeProps = {
    navigation: { navigate } as never,
    progressValue: 0.5,
    solde: 2847.36,
    devise: 'EUR',
    contentState: GaugeContentState.CONFIGURED,
    isGaugeAmountVisible: true,
    refreshData: jest.fn(),
    idPrestaTech: 'compte+1/=',
    ...given,
  };
  // `Page` assigns this while rendering, so it is set by the time `change` can be called. Each
  // change replaces the one before and is laid over the original properties, not added to earlier
  // changes.
  let draw: (changes: Partial<GaugeProps>) => void;
  const Page = () => {
    const [changes, setChanges] = useState<Partial<GaugeProps>>({});
    draw = setChanges;
    return <Gauge {...properties} {...changes} />;
  };
  const Pages = makeStack('GaugeHome', [{ route: 'GaugeHome', screen: Page }]);
  render(
    themeWrapper(
      <StoresContext.Provider value={{ lastOperationsStore: new DataStore(ask) } as unknown as RootStore}>
        <NavigationContainer>
          <Pages />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // Lets promises and effects from the first render finish, so that the tests start from a settled
  // screen.
  await act(async () => {});
  return { ask, navigate, change: (changes: Partial<GaugeProps>) => act(async () => draw(changes)) };
};

/**
 * Simulates the scroll position of a page: in a window 400 wide, page 2 lies at x = 800. The query
 * accepts exactly one `ScrollView`, so a second one on the screen would break these tests.
 */
const swipeTo = (page: number) =>
  act(async () => {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: page * Dimensions.get('window').width, y: 0 } },
    });
  });

/**
 * Formatted amounts contain no-break spaces. They become ordinary ones here, so the expected texts
 * can be typed normally. Each match must have a plain string as its child.
 */
const textsOf = (pattern: RegExp) =>
  screen.getAllByText(pattern).map(({ props }) => props.children.replaceAll('\u00A0', ' '));

/**
 * `EyeButton` only has this role outside the web, which is where these tests run.
 */
const eye = (name: string) => screen.getByRole('togglebutton', { name });
const hidden = 'Le montant est actuellement masqué. Appuyez pour voir les opérations';
const shown = 'Solde du compte : 2847.36 EUR. Appuyez pour voir les opérations';

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the mocked results, so the two analytics spies go on
  // answering.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('hides the balance until the customer asks for it, and again after each reload', async () => {
  const { change } = await open();
  expect(screen.getByRole('button', { name: hidden })).toBeOnTheScreen();
  // The balance is kept from screen readers even when it is visible. Without
  // `includeHiddenElements` the query would find nothing in either case, and the check for null
  // would prove nothing.
  const balance = () => screen.queryByText(/847,36/, { includeHiddenElements: true });
  expect(balance()).toBeNull();

  fireEvent.press(eye('Afficher le solde'));
  expect(screen.getByRole('button', { name: shown })).toBeOnTheScreen();
  expect(balance()).not.toBeNull();
  fireEvent.press(eye('Masquer le solde'));
  expect(trackClick.mock.calls.map(([, , values]) => values)).toEqual([
    { displayAmount: 'afficher-solde' },
    { displayAmount: 'masquer-solde' },
  ]);

  // Shows the balance once more before the reload, so that the hidden state at the end can only
  // come from the reload.
  fireEvent.press(eye('Afficher le solde'));
  await change({ contentState: GaugeContentState.LOADING });
  expect(screen.queryByRole('button')).toBeNull();
  await change({ contentState: GaugeContentState.CONFIGURED });
  expect(screen.getByRole('button', { name: hidden })).toBeOnTheScreen();
});

test('opens the operations of the account after a press on the hidden balance', async () => {
  const { navigate } = await open();
  fireEvent.press(screen.getByRole('button', { name: hidden }));
  const account = {
    idTechnique: 'compte+1/=',
    idTechniquePourMobile: 'compte+1/=',
    typePrestation: 'COMPTE_A_VUE',
  };
  // The account appears twice, once for the nested screen and once spread beside it. `initial:
  // false` keeps the first screen of the tab underneath, so the customer can go back to it.
  expect(navigate.mock.calls).toEqual([
    [
      'MainAppSection',
      {
        screen: 'Accueil',
        params: {
          screen: 'OperationsDetail',
          initial: false,
          params: { screen: 'CurrentOperations', params: account, ...account },
        },
      },
    ],
  ]);
  expect(trackClick.mock.lastCall?.[0]).toBe('GaugeMyBalance');
});

test('loads the last operations once, at the first swipe to them, and shows the newest three', async () => {
  const { ask } = await open({}, ['hasLastOperations']);
  expect(ask).not.toHaveBeenCalled();
  // Leaves the page and returns to it, which must count as a new view in the analytics without a
  // second request.
  for (const page of [1, 2, 1]) {
    await swipeTo(page);
  }
  expect(ask).toHaveBeenCalledTimes(1);
  expect(trackScreen.mock.calls.flat()).toEqual(['GaugeSoldeActuel', 'GaugeParametrer', 'GaugeSoldeActuel']);
  // The first amount is the current balance. The operations of 30, 29 and 27 December follow, and
  // the one of 1 December is dropped as the fourth. The date given as a number has to sort among
  // those given as text.
  expect(textsOf(/€$/)).toEqual(['2 847,36 €', '- 12,30 €', '1 234,50 €', '- 45,50 €']);
});

test('shows what is still to come on the account and on its cards', async () => {
  const amounts = { encoursCompte: euros(-1000), encoursCarte: euros(-41280) };
  await open(amounts, ['isEncoursVisible', 'isEncoursCBVisible']);
  await swipeTo(1);
  // The pattern only lets amounts with a minus sign through, so the positive balance stays out of
  // the list.
  expect(textsOf(/^Opérations|^Encours|^- .*€$/)).toEqual([
    'Opérations en traitement',
    '- 10,00 €',
    'Encours CB',
    '- 412,80 €',
  ]);
});

// Each row gives another shape of `donnees`, with the text that must appear. In the last row, a
// record without an amount and a null stand before the one usable operation, which must still be
// shown.
test.each([
  ['reads operations outside of their record', { operations: operations.slice(0, 1) }, '- 45,50 €'],
  ['reads an empty list', { data: { operations: [] } }, 'Aucune opération'],
  ['reads an answer without data as an empty list', null, 'Aucune opération'],
  ['leaves out damaged operations', { operations: [{ date: 1 }, null, operations[0]] }, '- 45,50 €'],
])('%s', async (_, donnees, text) => {
  await open({}, ['hasLastOperations'], donnees);
  await swipeTo(1);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('loads the last operations again after a failure, below the amounts that are there', async () => {
  const { ask } = await open({ encoursCompte: euros(-1000) }, ['isEncoursVisible', 'hasLastOperations']);
  // Can be set after `open` because nothing has been requested yet. It applies to one call, so the
  // retry gets the normal answer again.
  ask.mockResolvedValueOnce(Either.left(new Error()) as never);
  await swipeTo(1);
  expect(screen.getByText('- 10,00 €')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Réessayer' })));
  expect(screen.getByText('- 12,30 €')).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(2);
});

test('shows "Indisponible" for amounts that the bank leaves out, and no line for an unknown balance', async () => {
  const { ask } = await open(
    { solde: undefined, devise: undefined, contentState: GaugeContentState.WITH_ERROR },
    ['isEncoursVisible', 'isEncoursCBVisible'],
  );
  await swipeTo(1);
  expect(screen.getAllByText('Indisponible')).toHaveLength(2);
  expect(screen.queryByText('Solde actuel')).toBeNull();
  // Without the preference for last operations, even the swipe must not cause a request.
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  [GaugeContentState.DISABLED, 'Activer'],
  [GaugeContentState.NOT_CONFIGURED, 'Paramétrer'],
])(
  'a gauge without a balance (state %s) only shows the button "%s", which opens the settings',
  async (contentState, label) => {
    const { navigate } = await open({ contentState, solde: undefined }, ['hasLastOperations']);
    // The last operations are switched on here, yet there must be no element labelled as a page,
    // because these states have no balance to page through.
    expect(screen.queryByLabelText(/^Page/)).toBeNull();
    fireEvent.press(screen.getByText(label));
    expect(navigate.mock.calls).toEqual([
      ['MainAppSection', { screen: 'Autres', params: { screen: 'GaugeSettings', initial: false } }],
    ]);
    // Comparing the whole list also proves that one press is reported exactly once.
    expect(trackClick.mock.calls).toEqual([
      ['GaugeParameter', undefined, { configurationPageJauge: 'false' }],
    ]);
  },
);
