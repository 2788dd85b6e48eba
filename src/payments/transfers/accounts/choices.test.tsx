/*
 * Runs the transfer wizard's screens against a sandbox bank, with a real root store and real
 * navigation. `start` signs a customer in and renders the stack; each test then opens steps,
 * presses buttons and compares the current route with the store. Whether a step is opened with
 * parameters matters throughout: even an empty object begins a new transfer on the source and
 * destination steps, while no parameters continue the current one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, formatDateFr, storage } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { UseCaseEntryType } from '@/payments/wero/WeroStore';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { ibanOf as ibanOfAccount } from '../../../../sandbox/accounts/rib';
import { connectToBank } from '../../../../sandbox/testing';
import { nextWorkingDay } from '../../../../sandbox/transfers/workingDays';
import { addDays, toFrenchDay, type Day } from '../../../../sandbox/world/days';
import { ReasonCreationScreen } from '../reason/ReasonCreationScreen';
import { ConfirmationScreen } from '../recap/ConfirmationScreen';
import { TransferTypeChoice } from '../rules/types';
import { PeriodicityCreationScreen } from '../schedule/PeriodicityCreationScreen';
import { StartDateCreationScreen } from '../schedule/StartDateCreationScreen';
import { TransferTypeScreen } from '../type/TransferTypeScreen';
import { DestinationScreen } from './DestinationScreen';
import { TransmitterScreen } from './TransmitterScreen';

/**
 * Stands for the steps that the tests only need to reach: their route name is checked, never their
 * content.
 */
const Empty = () => null;
const Transfers = makeStack(Routes.TransfersHub, [
  { route: Routes.TransfersHub, screen: Empty },
  { route: Routes.SelectTransferSource, screen: TransmitterScreen },
  { route: Routes.SelectTransferDestination, screen: DestinationScreen },
  { route: Routes.SelectTransferType, screen: TransferTypeScreen },
  { route: Routes.CreatePermanentTransferPeriodicity, screen: PeriodicityCreationScreen },
  { route: Routes.CreatePermanentTransferStartDate, screen: StartDateCreationScreen },
  { route: Routes.CreateTransferAmount, screen: Empty },
  { route: Routes.CreateTransferReason, screen: ReasonCreationScreen },
  { route: Routes.TransferConfirmation, screen: ConfirmationScreen },
  { route: Routes.WeroAmount, screen: Empty },
]);

/** Waits until the answers have arrived and are shown. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

/**
 * The connection's own fields, such as `bank`, `hold` and `leaveOut`, are spread into the result.
 * The returned `bank` is therefore a field of the connection, not the local constant.
 */
const start = async () => {
  jest.spyOn(storage.User, 'getRights').mockReturnValue(['VII']);
  const bank = connectToBank();
  const customer = bank.signIn('10000001');
  const root = createRootStore();
  render(
    themeWrapper(
      <StoresContext.Provider value={root}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Transfers />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // Without `params` the route gets none, which `useFocusNavigationId` treats differently from
  // `{}`.
  const open = async (route: RouteName, params?: object) => {
    act(() => ReactNavigationHelper.navigate(route, params));
    await settle();
  };
  const back = async () => {
    act(() => ReactNavigationHelper.back());
    await settle();
  };
  return { ...bank, customer, root, store: root.vupriStore, open, back };
};

const shown = () => ReactNavigationHelper.getCurrentRoute()?.name;

/**
 * `getByRole` throws unless exactly one button matches, so the pattern has to be specific to one
 * entry on the current screen.
 */
const press = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

/**
 * Looks in the world of the customer that `start` signs in. An unknown name throws here, before
 * the test goes on.
 */
const ibanOf = (bank: Awaited<ReturnType<typeof start>>['bank'], name: string) => {
  const customer = bank.world.customer('10000001')!;
  return bank.world.beneficiaries.of(customer).find((known) => known.name === name)!.iban;
};

test('begins no transfer without the right to it, even if a link has opened the first step', async () => {
  const { store, open } = await start();
  // Replaces the value that `start` has mocked. The list is still shown, so the refusal comes when
  // an account is pressed.
  jest.spyOn(storage.User, 'getRights').mockReturnValue(['VIE']);
  const messages: unknown[] = [];
  // Collects what the modal would show, so that the message can be compared as a value.
  Modal.modalActionsRef = { show: ({ modalChildren }) => messages.push(modalChildren) };
  await open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  expect([shown(), store.compteEmetteur]).toEqual([Routes.SelectTransferSource, null]);
  expect(messages).toEqual([expect.stringMatching(/^Vous n'avez pas la possibilité d'accéder/)]);
});

test('shows a balance that includes the operations of today', async () => {
  const { open } = await start();
  await open(Routes.SelectTransferSource);
  expect(screen.getByText('2 847,36 €')).toBeOnTheScreen();
});

// Covers the memory of used parameters in `useFocusNavigationId`: they name the payee once and
// must not put it back when the step gets the focus again.
test('keeps the beneficiary chosen last, not the one with whom the transfer was opened', async () => {
  const { bank, store, open, back } = await start();
  await open(Routes.SelectTransferSource, { iban: ibanOf(bank, 'Julien Moreau') });
  expect(store.beneficiaire?.libelleToDisplay).toBe('Julien');
  // The payee is already known from the IBAN, so choosing the payer skips the destination step and
  // leads to the amount.
  await press(/Compte joint/);
  expect(shown()).toBe(Routes.CreateTransferAmount);
  await open(Routes.SelectTransferDestination);
  await press(/Livret A/);
  await back();
  await back();
  await back();
  expect(shown()).toBe(Routes.TransfersHub);
  // Opened without parameters, the step runs the store's reset for the payee's id. The payee that
  // was chosen by hand has to survive it.
  await open(Routes.SelectTransferSource);
  expect(store.beneficiaire?.libelleToDisplay).toBe('Livret A');
});

// The parameters of a step name the other side: the source step receives the payee, the
// destination step the payer. The third column is the store field that they fill.
test.each([
  [Routes.SelectTransferSource, Routes.SelectTransferDestination, 'beneficiaire'],
  [Routes.SelectTransferDestination, Routes.SelectTransferSource, 'compteEmetteur'],
] as const)(
  'an account passed to %s doesn’t replace the one that the customer chooses later',
  async (asked, other, side) => {
    const { customer, store, open, back } = await start();
    await open(asked, { id: customer.accounts[0].id });
    expect(store[side]?.libelleToDisplay).toBe('Compte courant');
    await press(/Compte joint/);
    await open(other);
    await press(/Livret A/);
    // Returns to the step that got the id. Its focus effect sees the same parameters object again
    // and must leave Livret A in place.
    while (shown() !== asked) {
      await back();
    }
    expect(store[side]?.libelleToDisplay).toBe('Livret A');
    expect(store.amount).toBeNull();
  },
);

test.each([Routes.SelectTransferSource, Routes.SelectTransferDestination])(
  '%s starts a new transfer only if it is opened from outside the wizard',
  async (step) => {
    const { store, open, back } = await start();
    await open(Routes.SelectTransferSource, {});
    await press(/Compte joint/);
    await press(/Livret A/);
    const chosen = () =>
      [store.compteEmetteur, store.beneficiaire].map((account) => account?.libelleToDisplay);
    // No parameters: the step belongs to the current transfer, and both accounts stay.
    await open(step);
    expect(chosen()).toEqual(['Compte joint', 'Livret A']);
    await back();
    // A new empty object is enough to call `beginTransfer`, which clears both sides, so each label
    // is read from nothing and gives `undefined`.
    await open(step, {});
    expect(chosen()).toEqual([undefined, undefined]);
  },
);

test('the recap leads to the step that is missing, or to the hub if the transfer is over', async () => {
  const { store, open } = await start();
  await open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  await press(/Livret A/);
  // The type is left out on purpose. An empty reason counts as given: the recap asks for the type
  // alone, and opens once it is chosen.
  act(() => {
    store.editAmount('12');
    store.editReason('');
  });
  await open(Routes.TransferConfirmation);
  expect(shown()).toBe(Routes.SelectTransferType);
  await press(/^Virement classique/);
  expect(shown()).toBe(Routes.TransferConfirmation);
  // Emptied while the recap is on screen, the store has no transfer left to complete, so the recap
  // leaves for the hub by itself.
  act(() => store.resetTransferWizard());
  await settle();
  expect(shown()).toBe(Routes.TransfersHub);
});

/** Opens the recap of a transfer whose payer and payee are chosen. */
const openRecap = async ({ store, open }: Awaited<ReturnType<typeof start>>) => {
  // The amount and the reason are set before the type is chosen, because the type step leads to
  // whatever is still missing. With no amount, it would open the amount step instead of the recap.
  act(() => {
    store.editAmount('12');
    store.editReason('');
  });
  await open(Routes.SelectTransferType);
  await press(/^Virement classique/);
};

// `counts` holds the number of notices on the destination step, then of results on the recap. With
// names compared it is [0, 1], otherwise [1, 0].
test.each([
  ['compares the name of the payee', false, [0, 1]],
  ['says that the bank compares no names, and shows no result', true, [1, 0]],
])('%s', async (_, vopDisabled, counts) => {
  const wizard = await start();
  // Changed before the first step opens, since that is when the accounts are asked for.
  wizard.changeAnswer('vupri-liste-comptes.json', { 'donnees.vopDisabled': vopDisabled });
  await wizard.open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  // Read now because the notice belongs to this step, and the next press leaves it.
  // `queryAllByText` gives an empty array where `getAllByText` would throw.
  const notices = screen.queryAllByText(/n'assure pas de contrôle de concordance/);
  fireEvent.changeText(screen.getByPlaceholderText(/Raison sociale/), 'Julien');
  await press(/^Julien/);
  await openRecap(wizard);
  const results = screen.queryAllByText(/^Le nom du bénéficiaire associé à cet IBAN/);
  expect([notices.length, results.length]).toEqual(counts);
});

test('a transfer from a minor’s account waits for the parent’s attestation', async () => {
  const wizard = await start();
  await wizard.open(Routes.SelectTransferSource);
  await press(/Compte courant Léo/);
  await press(/Compte joint/);
  await openRecap(wizard);
  const validate = screen.getByRole('button', { name: 'Valider le virement' });
  expect(validate).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: /atteste pouvoir effectuer ce virement seul/ }));
  expect(validate).toBeEnabled();
});

test('asks for both accounts before a transfer is renewed if the former ones no longer exist', async () => {
  const { store, open } = await start();
  // No account matches these two values, so the type step can't resolve either side. It sends the
  // customer through both choices and then comes back, with the amount and the reason kept: the
  // number 150.5 is held as the text "150.5".
  await open(Routes.SelectTransferType, {
    paramsRenewViPon: {
      idPrestationEmetteur: 'FR00',
      idPrestationBeneficiaire: 'FR01',
      montantVirement: 150.5,
      motifVirement: 'Loyer',
    },
  });
  expect(shown()).toBe(Routes.SelectTransferSource);
  await press(/Compte joint/);
  expect(shown()).toBe(Routes.SelectTransferDestination);
  await press(/Livret A/);
  expect(shown()).toBe(Routes.SelectTransferType);
  expect([store.amount, store.reason]).toEqual(['150.5', 'Loyer']);
  expect(screen.getByRole('button', { name: /^Virement classique \(Gratuit\)/ })).toBeEnabled();
});

// Both accounts exist here, so the type step stays open. The amount 0 must become null and not
// "0", or the type step would take it as given and skip the question.
test('asks for the amount of a renewed transfer if the bank hasn’t given it', async () => {
  const { bank, customer, store, open } = await start();
  await open(Routes.SelectTransferType, {
    paramsRenewViPon: {
      idPrestationEmetteur: ibanOfAccount(customer.accounts[0]),
      idPrestationBeneficiaire: ibanOf(bank, 'Julien Moreau'),
      montantVirement: 0,
    },
  });
  await press(/^Virement classique/);
  expect([shown(), store.amount]).toEqual([Routes.CreateTransferAmount, null]);
});

test('offers types of transfer by the accounts, not by the type of the previous transfer', async () => {
  const { store, open } = await start();
  // Set before the wizard opens, as a leftover of an earlier transfer. The source step is opened
  // without parameters, so it doesn't call `beginTransfer`.
  store.setTransferTypeChoice(TransferTypeChoice.INSTANT);
  await open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  await press(/Fluvia/);
  await open(Routes.SelectTransferType);
  expect(
    screen.getByRole('button', { name: /compte Fluvia sera effectif sous un jour ouvré/ }),
  ).toBeEnabled();
  expect(screen.getByRole('button', { name: /^Virement différé/ })).toBeDisabled();
});

test('opens a Wero payment from the list of beneficiaries, and reports where it began', async () => {
  // Stored before the render so that the tile finds the customer enrolled. Otherwise it would aim
  // for the enrolment route, which this stack doesn't have.
  storage.User.setItem('isEpiEnrolledInThisDevice', true);
  const { root, open } = await start();
  await open(Routes.SelectTransferDestination);
  // The term matches the Wero entry by its second text, "Instantané, gratuit et sécurisé !", in
  // spite of the capital.
  fireEvent.changeText(screen.getByPlaceholderText(/Raison sociale/), 'instantané');
  await press(/^Envoyer de l’argent/);
  expect(shown()).toBe(Routes.WeroAmount);
  expect(root.weroStore.useCaseEntryTracking).toBe(UseCaseEntryType.EMMETTEUR_ENVOI);
});

test('a step leads back to the hub if its transfer is over', async () => {
  const { store, open } = await start();
  await open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  await open(Routes.CreateTransferReason);
  expect(shown()).toBe(Routes.CreateTransferReason);
  act(() => store.resetTransferWizard());
  // The amount step is `Empty` in this stack and can't redirect, so it is the reason step, opened
  // next, that leads to the hub.
  await open(Routes.CreateTransferAmount);
  await open(Routes.CreateTransferReason);
  expect(shown()).toBe(Routes.TransfersHub);
});

test.each([
  ['a permanent transfer is ordered on the bank’s day if the phone’s clock is a day behind', -1],
  ['a permanent transfer is ordered on the bank’s day if the phone’s clock is a day ahead', 1],
])('%s', async (_, shift) => {
  const { bank, store, open } = await start();
  // Taken before the mock is set: calling `Date.now` inside its own mock would never end.
  const { now } = Date;
  // Moves the phone's clock by one day, 86,400,000 ms, back or forward according to `shift`.
  jest.spyOn(Date, 'now').mockImplementation(() => now() + shift * 86_400_000);
  await open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  await press(/Livret A/);
  await open(Routes.SelectTransferType);
  await press(/^Virement permanent/);
  // Brings back the real clock, and also removes the rights mocked by `start`, so no step that
  // needs a right can follow.
  jest.restoreAllMocks();
  expect(formatDateFr(store.debitDate!)).toBe(toFrenchDay(bank.world.today));
});

// `missing` is the path left out of the bank's answer, and `first` computes the expected day from
// the bank's today. In the first row the search for a working day starts tomorrow: if today is a
// Friday, at Saturday.
test.each<[string, string | undefined, (today: Day) => Day]>([
  [
    'a permanent transfer begins on the first possible day, once the accounts are loaded',
    undefined,
    (today) => nextWorkingDay(addDays(today, 1)),
  ],
  ['a permanent transfer begins today if the bank names no first day', 'donnees.viperData', (today) => today],
])('%s', async (_, missing, first) => {
  const { bank, store, open, hold, leaveOut } = await start();
  await open(Routes.SelectTransferSource);
  await press(/Compte joint/);
  await press(/Livret A/);
  // Puts a date in the store that must not simply be kept, then clears the accounts so that the
  // next step has to load them again.
  act(() => {
    store.setTransferTypeChoice(TransferTypeChoice.PERMANENT);
    store.editAmount('12');
    store.editDebitDate(new Date());
    store.forgetAccounts();
  });
  if (missing) {
    leaveOut('vupri-liste-comptes.json', missing);
  }
  // Keeps the bank's answer back until `release`, which makes the time before the accounts arrive
  // observable: the step is open, but offers no date.
  const release = hold('vupri-liste-comptes.json');
  await open(Routes.CreatePermanentTransferPeriodicity);
  await press(/^Tous les mois$/);
  expect(shown()).toBe(Routes.CreatePermanentTransferStartDate);
  expect(screen.queryByRole('button', { name: /^Sélectionner la date/ })).toBeNull();
  release();
  await settle();
  const name = `Sélectionner la date de début, ${toFrenchDay(first(bank.world.today))}`;
  expect(screen.getByRole('button', { name })).toBeVisible();

  // An earlier payment that ends now clears the accounts, so they are loaded again.
  hold('vupri-liste-comptes.json');
  // This answer is never released. The date button has to stay while the accounts are missing for
  // the second time.
  act(() => store.forgetAccounts());
  await settle();
  expect(screen.getByRole('button', { name })).toBeVisible();
});
