/*
 * Opens the details in a real navigator with a real store and the sandbox bank, presses the button
 * for sending money, and checks where that leads. Each case combines an account format in the
 * bank's answer with a single right of the customer. The outcome is the current route followed by
 * the contents of the modals shown.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, themeWrapper, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { DetailsBeneficiaryScreen } from './DetailsBeneficiaryScreen';

const Empty = () => null;
/**
 * The target of a transfer needs no content, because the test only reads the name of the current
 * route.
 */
const Stack = makeStack(Routes.VupriDetailsBeneficiary, [
  { route: Routes.VupriDetailsBeneficiary, screen: DetailsBeneficiaryScreen },
  { route: Routes.SelectTransferSource, screen: Empty },
]);

afterEach(() => jest.restoreAllMocks());

const { VupriDetailsBeneficiary: HERE, SelectTransferSource: TRANSFER } = Routes;
/**
 * Fixes only the first sentence of the refusal, so the text after it can change.
 */
const REFUSAL = expect.stringMatching(/^Vous n'avez pas la possibilité d'accéder à cette fonction\./);

test.each([
  ['begins with the right to transfer money', 'S', 'VII', [TRANSFER]],
  ['does not begin without that right', 'S', 'VIE', [HERE, REFUSAL]],
  [
    'leads to the international one outside the SEPA zone',
    'H',
    'VIE',
    [HERE, expect.stringMatching(/virement international\.$/)],
  ],
  ['does not lead there without the right to international ones', 'H', 'VII', [HERE, REFUSAL]],
])('a transfer to a beneficiary %s', async (_, accountFormat, right, outcome) => {
  jest.spyOn(storage.User, 'getRights').mockReturnValue([right]);
  const modals: ModalSettings[] = [];
  // Collects the settings of the modals instead of drawing them.
  Modal.modalActionsRef = { show: (settings) => modals.push(settings) };
  const { bank, signIn, changeAnswer } = connectToBank();
  changeAnswer('detail-beneficiaires-authsec.json', { 'donnees.beneficiary.accountFormat': accountFormat });
  const [{ id }] = bank.world.beneficiaries.of(signIn('10000001'));
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer
          ref={ReactNavigationHelper.navigationRef}
          initialState={{ routes: [{ name: Routes.VupriDetailsBeneficiary, params: { codeAccount: id } }] }}
        >
          <Stack />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // The button exists only once the details have loaded, so finding it also waits for the bank's
  // answer.
  const send = await screen.findByRole('button', { name: "Envoyer de l'argent" });
  act(() => fireEvent.press(send));
  const messages = modals.map(({ modalChildren }) => modalChildren);
  // Compares the whole array, so `[TRANSFER]` also proves that no modal was shown, and `[HERE,
  // REFUSAL]` that exactly one was and the page stayed open.
  expect([ReactNavigationHelper.getCurrentRoute()?.name, ...messages]).toEqual(outcome);
});
