/*
 * Runs a real deletion through the store against the sandbox bank, then renders the toast and
 * compares the alerts on screen with the expected texts. The cases cross the two values of
 * `confirms` with a deletion that works and one that the bank refuses.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { makeRootStore } from '@/app/store/RootStore';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { ToastMessage } from '../rules/texts';
import { BeneficiaryDeletionToast } from './BeneficiaryDeletionToast';

const DELETE = 'supprimer-beneficiaires-authsec.json';
/**
 * Despite the `ADD` in their names, these are the texts that the toast shows for deletions.
 */
const { FAILED_ADD_BENEFICIARY, SUCCESS_ADD_BENEFICIARY } = ToastMessage;
const Stack = createNativeStackNavigator();

test.each([
  ['the list confirms a deletion', { confirms: true, isRefused: false }, [SUCCESS_ADD_BENEFICIARY]],
  ['the page of another beneficiary confirms no deletion', { confirms: false, isRefused: false }, []],
  ['the list reports a failed deletion', { confirms: true, isRefused: true }, [FAILED_ADD_BENEFICIARY]],
  ['a beneficiary’s page reports it, too', { confirms: false, isRefused: true }, [FAILED_ADD_BENEFICIARY]],
])('%s', async (_, { confirms, isRefused }, messages) => {
  const { bank, signIn, fail } = connectToBank();
  const customer = signIn('10000001');
  const root = makeRootStore();
  provideRootStore(root);
  const { tiersStore } = root;
  if (isRefused) {
    fail(DELETE, { raison: 'err_is' });
  }
  const { id, iban } = bank.world.beneficiaries.of(customer)[0];
  // The deletion has ended before the toast is rendered, so its outcome is there at the first
  // render and the test needn't wait for it.
  await tiersStore.deleteTiersInter(id, { encryptedId: id, codeAccount: iban });
  render(
    themeWrapper(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page">{() => <BeneficiaryDeletionToast confirms={confirms} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  // `queryAllByRole` gives an empty array where `getAllByRole` would throw, so the case without a
  // message can compare with `[]`.
  const shown = screen.queryAllByRole('alert').map(({ props }) => props.accessibilityLabel);
  expect(shown).toEqual(messages);
});
