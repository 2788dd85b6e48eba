/*
 * Opens the page of a past transfer against a sandbox bank and presses the renew button, once with
 * the right to transfer money and once without. Navigation and modals are replaced by recorders,
 * so the test can compare what would have opened with what would have been said.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, themeWrapper, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { OneOffTransferDetailScreen } from './OneOffTransferDetailScreen';

const Stack = makeStack(Routes.OneOffTransferDetail, [
  { route: Routes.OneOffTransferDetail, screen: OneOffTransferDetailScreen },
]);

// Undoes the spies on rights and navigation, so that one case doesn't affect the next.
afterEach(() => jest.restoreAllMocks());

// The right VII must lead to one navigation and no message. VIE alone must lead to none and to one
// message.
test.each([
  ['is renewed in the wizard', 'VII', 1, []],
  [
    'is not renewed without the right to transfer money',
    'VIE',
    0,
    [expect.stringMatching(/^Vous n'avez pas la possibilité d'accéder/)],
  ],
])('a past transfer %s', async (_, right, opened, messages) => {
  jest.spyOn(storage.User, 'getRights').mockReturnValue([right]);
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockReturnValue(undefined);
  const modals: ModalSettings[] = [];
  // Collects the settings of each modal instead of showing it.
  Modal.modalActionsRef = { show: (settings) => modals.push(settings) };
  const { bank, signIn } = connectToBank();
  // An order without a schedule is a one-off transfer, which is what this page displays.
  const order = bank.world.transfers.of(signIn('10000001')).find(({ schedule }) => !schedule);
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer
          initialState={{ routes: [{ name: Routes.OneOffTransferDetail, params: { refSI: order?.id } }] }}
        >
          <Stack />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // The order loads asynchronously, so the button has to be awaited before it can be pressed.
  fireEvent.press(await screen.findByRole('button', { name: 'Renouveler le virement' }));
  expect(navigate).toHaveBeenCalledTimes(opened);
  expect(modals.map(({ modalChildren }) => modalChildren)).toEqual(messages);
});
