/*
 * Renders the detail page in a real navigator with a fresh root store, against a simulated bank.
 * No list is loaded beforehand, so the page has to find the account from the operation's id and
 * fetch the list itself. `open` signs a customer in, builds such an id, renders and waits; the
 * tests then look at the screen, at the route's parameters or at the bank's log of requests.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ToastMessage, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { OperationDetail } from './OperationDetail';

/**
 * Name under which the bank logs requests for the list; counting its entries shows how many
 * batches were loaded.
 */
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const Stack = createNativeStackNavigator();

/**
 * Variations of the opened operation: a number that replaces the real one, the size of a batch,
 * and the last past operation instead of the first.
 */
type Choice = { givenNumber?: string; operationsPerBatch?: number; isLast?: boolean };

/** Opens an operation before anything else is loaded, as a page of the bank does. */
const open = async (
  customerNumber: string,
  more: object = {},
  { givenNumber, operationsPerBatch, isLast }: Choice = {},
) => {
  const bank = connectToBank({ operationsPerBatch });
  const [account] = bank.signIn(customerNumber).accounts;
  // Leaves out operations of today and those that contain purchases.
  const past = account.operations.filter((one) => one.day < bank.bank.world.today && !one.purchases);
  const { number, day } = past.at(isLast ? -1 : 0)!;
  // Joins number, day and account with slashes, the day turned round without hyphens: 2026-03-12
  // becomes 12032026. The page reads the account from the last part, as no `idPrestaTech` is
  // given.
  const idOpe = `${givenNumber ?? number}/${day.split('-').toReversed().join('')}/${account.technicalId}`;
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Stack.Navigator>
            <Stack.Screen
              name={Routes.OneOperationDetail}
              component={OperationDetail as never}
              initialParams={{ idOpe, ...more }}
            />
          </Stack.Navigator>
        </NavigationContainer>
        <ToastMessage />
      </StoresContext.Provider>,
    ),
  );
  await settle();
  return bank;
};

/**
 * Waits 100 ms of real time inside `act`, so that answers and the renders they cause are done
 * before the test goes on.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

const NO_TAG = 'Aucun tag associé taguer cette opération';

it('loads the list of the account itself, and adds the tags from the tag page', async () => {
  await open('10000001', { notificationType: 'success', tagsAdded: [{ label: 'Vacances' }] });
  expect(await screen.findByRole('button', { name: /^Vacances modifier/ })).toBeOnTheScreen();
  expect(screen.getByText('Votre action a bien été prise en compte !')).toBeOnTheScreen();
  // The parameters must be cleared after use, or the same tags could be applied again later.
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toMatchObject({
    notificationType: null,
    tagsAdded: null,
  });
});

// Each inner array is one list of arguments, so the third case passes `[null]` and the fourth a
// label that is a number.
it.each([[undefined], ['Vacances'], [[null]], [[{ label: 3 }]]])(
  'ignores tags in another form: %j',
  async (tagsAdded) => {
    await open('10000001', { notificationType: 'success', tagsAdded });
    expect(await screen.findByRole('button', { name: NO_TAG })).toBeOnTheScreen();
    expect(screen.queryByText('Votre action a bien été prise en compte !')).toBeNull();
  },
);

it("offers to load the list again if it doesn't contain the operation", async () => {
  const bank = await open('10000001', {}, { givenNumber: '1' });
  expect(await screen.findByText("L'accès au service a échoué")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  await settle();
  // One request came from opening the page and one from the retry.
  expect(bank.log(BOOKED)).toHaveLength(2);
});

it.each([
  ['shows an operation that is older than the first batch', undefined, NO_TAG],
  ['offers to load the list again if not even the last batch contains it', '1', 'Réessayer'],
])('%s', async (_, givenNumber, name) => {
  // With batches of 60 and the last past operation, the page has to go on loading to find it.
  const bank = await open('10000002', {}, { givenNumber, operationsPerBatch: 60, isLast: true });
  expect(await screen.findByRole('button', { name })).toBeOnTheScreen();
  const { length } = bank.bank.world.customer('10000002')!.accounts[0].operations;
  const empty = givenNumber ? 1 : 0;
  // For 130 operations, three requests are expected. An unknown number costs one more, made after
  // the last batch.
  expect(bank.log(BOOKED)).toHaveLength(Math.ceil(length / 60) + empty);
});

it("allows ticks, but no other category, for an account of the bank's older system", async () => {
  await open('10000003');
  expect(await screen.findByText('Catégorie :')).toBeOnTheScreen();
  // The category is still shown, but as text: the edit buttons would have labels that start with
  // "modifier".
  expect(screen.queryByRole('button', { name: /^modifier/ })).toBeNull();
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  await settle();
  expect(screen.getByRole('switch')).toBeChecked();
});
