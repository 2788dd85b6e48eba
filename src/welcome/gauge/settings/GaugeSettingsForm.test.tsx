/*
 * Drives the settings form as a customer would, through its buttons, switches and fields, and
 * checks what it hands to `onSaveSettings`, stores on the device and reports to the analytics.
 * `open` renders the form in a real navigation stack with a modal host, because the choices open
 * in modals and one test leaves the screen and returns. `choose` and `toggle` act on the form, and
 * `save` presses the button and returns the settings received.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { AnalyticsService } from '@/shared/analytics';
import { makeStack } from '@/shared/navigation/stackScreens';
import type { GaugeSettings } from '../records';
import { GaugeSettingsForm } from './GaugeSettingsForm';
import { useFavourite } from './useFavourite';

/**
 * The technical number contains +, / and =, so a change to these characters on the way would show
 * up in the comparisons. `card(2)` gives `carte+2/=`.
 */
const card = (rank: number) => ({
  numeroCarte: `4970 0000 0000 000${rank}`,
  numeroCarteTech: `carte+${rank}/=`,
  libelleCarte: `Carte ${rank}`,
});

/**
 * Without cards the list is empty, not missing. The last test covers a null list.
 */
const account = (rank: number, ...cartes: ReturnType<typeof card>[]) => ({
  idPrestation: `0000000000${rank}`,
  idPrestationTech: `compte+${rank}/=`,
  libellePrestation: `Compte ${rank}`,
  cartes,
});

/**
 * Two cards, one card and none: the card selector is then usable, disabled or absent.
 */
const accounts = [account(1, card(1), card(2)), account(2, card(3)), account(3)];

/**
 * Holds the second card of the first account, so that a form that merely took the first card would
 * fail the test.
 */
const stored: GaugeSettings = {
  ...account(1),
  ...card(2),
  restitPerso: 1,
  seuilBas: { valeur: 0 },
  seuilHaut: { valeur: 1000 },
};

const trackScreen = jest.spyOn(AnalyticsService, 'trackScreen').mockResolvedValue();
const trackClick = jest.spyOn(AnalyticsService, 'trackClick').mockResolvedValue();

const Elsewhere = () => null;

/**
 * Each call renders a new form with its own mock, so the tests don't see each other's saves.
 */
const open = (settings: GaugeSettings = stored) => {
  const onSaveSettings = jest.fn();
  const Form = () => (
    <GaugeSettingsForm
      gaugeSettings={settings}
      abmAccounts={accounts}
      soldesById={{}}
      loading={false}
      onSaveSettings={onSaveSettings}
    />
  );
  // The second route only gives the customer somewhere to go and come back from.
  const Others = makeStack('GaugeSettings', [
    { route: 'GaugeSettings', screen: Form },
    { route: 'RIB', screen: Elsewhere },
  ]);
  render(
    themeWrapper(
      <ModalContextProvider>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Others />
        </NavigationContainer>
      </ModalContextProvider>,
    ),
  );
  return {
    save: () => {
      fireEvent.press(screen.getByRole('button', { name: 'Enregistrer les modifications' }));
      // Undefined if nothing has been saved yet. If the form refuses a save after an accepted one,
      // this still returns the earlier settings.
      return onSaveSettings.mock.lastCall?.[0];
    },
  };
};

// `choose` runs the timers to their end, so that the modal has finished its work before the next
// step.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const choose = (opener: RegExp, name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name: opener }));
  fireEvent.press(screen.getByRole('radio', { name }));
  act(() => jest.runAllTimers());
};

/**
 * The event carries no value, so the form must derive the new state from the current one.
 */
const toggle = (name: string) => fireEvent(screen.getByRole('switch', { name }), 'valueChange');

/**
 * The third argument of `trackClick` holds the details of the event.
 */
const lastEvent = () => trackClick.mock.lastCall?.[2];

test('selects the stored card of the stored account, and the first card of any other', () => {
  const { save } = open();
  const unchanged = {
    codeAction: 'UPD',
    idPrestationTech: 'compte+1/=',
    numeroCarteTech: 'carte+2/=',
    seuilBas: 0,
    seuilHaut: 1000,
    etatPerso: 1,
  };
  expect(save()).toEqual(unchanged);

  choose(/^Votre compte favori/, /Compte 2/);
  // The account has a single card, so there is nothing to choose.
  expect(screen.getByTestId('CardsModalSelector')).toBeDisabled();
  expect(save()).toEqual({ ...unchanged, idPrestationTech: 'compte+2/=', numeroCarteTech: 'carte+3/=' });

  choose(/^Votre compte favori/, /Compte 3/);
  expect(screen.queryByTestId('CardsModalSelector')).toBeNull();
  expect(save()).toEqual({ ...unchanged, idPrestationTech: 'compte+3/=', numeroCarteTech: '' });

  // Returning to the first account and picking its first card shows that the stored card isn't
  // forced on the customer.
  choose(/^Votre compte favori/, /Compte 1/);
  choose(/^Votre carte favorite/, /Carte 1/);
  expect(save()).toEqual({ ...unchanged, numeroCarteTech: 'carte+1/=' });
});

test('stores on the device what the gauge shows, and the amount of a card only if the account has one', () => {
  const { save } = open();
  toggle('Encours CB');
  toggle('Dernières opérations comptabilisées');
  save();
  expect(lastEvent()).toEqual({
    champsActives: 'affichageJauge|affichage-solde-compte|dernieres-operations|encours-carte',
  });
  const read = () => [
    storage.User.getItem('isGaugeAmountVisible'),
    storage.User.getItem('isEncoursVisible'),
    storage.User.getItem('isEncoursCBVisible'),
    storage.User.getItem('hasLastOperations'),
  ];
  // In the order of `read`: the balance is on from the start, the operations in progress stay off,
  // and the two switches pressed above are on.
  expect(read()).toEqual([true, false, true, true]);

  choose(/^Votre compte favori/, /Compte 3/);
  expect(screen.queryByRole('switch', { name: 'Encours CB' })).toBeNull();
  save();
  // The card amount was switched on above, but the third account has no card, so false is stored.
  // The other choices stay.
  expect(read()).toEqual([true, false, false, true]);
});

test('selects the stored account again if the gauge is hidden, and keeps the thresholds', () => {
  const { save } = open();
  choose(/^Votre compte favori/, /Compte 2/);
  fireEvent.changeText(screen.getByLabelText('Max EUR'), '2 000');
  // Forgets the report from the opening of the form, so that the check below sees only what the
  // switch triggers.
  trackScreen.mockClear();
  toggle("Afficher la jauge sur l'écran d'accueil");
  expect(trackScreen.mock.calls.map(([, values]) => values)).toMatchObject([{ affichageJauge: 'false' }]);
  expect(screen.queryByText('Votre compte favori')).toBeNull();
  // The account goes back from 2 to the stored 1, while the typed maximum of 2000 remains.
  expect(save()).toMatchObject({ idPrestationTech: 'compte+1/=', seuilHaut: 2000, etatPerso: 0 });
  // With the gauge hidden, the list of active fields is a single space, not an empty string.
  expect(lastEvent()).toEqual({ champsActives: ' ' });
});

test('keeps the chosen account while the customer visits another screen', () => {
  const { save } = open();
  choose(/^Votre compte favori/, /Compte 2/);
  fireEvent.changeText(screen.getByLabelText('Max EUR'), '2 000');
  // The form loses the focus here and regains it on the way back. Neither may reset the account or
  // the typed maximum.
  act(() => ReactNavigationHelper.navigate('RIB'));
  act(() => ReactNavigationHelper.back());
  expect(save()).toMatchObject({ idPrestationTech: 'compte+2/=', seuilHaut: 2000 });
});

test('asks for thresholds if the bank has none', () => {
  const { save } = open({ ...stored, seuilBas: undefined, seuilHaut: undefined });
  // The form refuses the save, so `onSaveSettings` has never been called.
  expect(save()).toBeUndefined();
  expect(screen.getByText('Veuillez saisir la borne Min')).toBeOnTheScreen();
  expect(screen.getByText('Veuillez saisir la borne Max')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Enregistrer les modifications' })).toBeDisabled();

  fireEvent.changeText(screen.getByLabelText('Min EUR'), '-50');
  fireEvent.changeText(screen.getByLabelText('Max EUR'), '100');
  // Settings without stored thresholds are saved as `ADD`, whereas the stored ones above give
  // `UPD`. A negative minimum is valid.
  expect(save()).toMatchObject({ codeAction: 'ADD', seuilBas: -50, seuilHaut: 100 });
});

test('takes thresholds with the digits of an Arabic keyboard', () => {
  const { save } = open();
  // The two fields use different sets of digits, Arabic and Persian. The maximum also has a space
  // between the thousands and the hundreds, and must still give 1200.
  fireEvent.changeText(screen.getByLabelText('Min EUR'), '-٥٠');
  fireEvent.changeText(screen.getByLabelText('Max EUR'), '۱ ۲۰۰');
  expect(save()).toMatchObject({ seuilBas: -50, seuilHaut: 1200 });
});

test('accepts an account without a list of cards', () => {
  // The stored account 1 isn't in this list, so the hook has to fall back on the only account
  // there, and on an empty card number.
  const { result } = renderHook(() => useFavourite(stored, [{ ...account(3), cartes: null }]));
  expect(result.current.favourite).toMatchObject({ libellePrestation: 'Compte 3', numeroCarteTech: '' });
});
