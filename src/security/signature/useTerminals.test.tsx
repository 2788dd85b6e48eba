/*
 * Renders the hook in a real navigator, with the device type, the activation and the phone's name
 * replaced, then checks its first and its settled answer. The navigator is needed because the hook
 * asks for the name in a focus effect. Each render adds to `answers`, which keeps the early value
 * that a look at the final state would miss.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, waitFor } from '@testing-library/react-native';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import type { RootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { ErrorSignatureStore } from './ErrorSignatureStore';
import { useIsVigiloActiveOrTabletWithDeviceActive } from './useTerminals';

const Stack = createNativeStackNavigator();

// Columns: test name, tablet or not, activated here, name of the registered phone, expected
// answer. The second row has a name and still expects false, because the name counts only on a
// tablet.
test.each([
  ['returns true on an activated phone', false, true, null, true],
  ['returns false on a phone if only another one is activated', false, false, 'Téléphone', false],
  ['returns true on a tablet if a phone is activated', true, false, 'Téléphone', true],
  ['returns false on a tablet if no phone is activated', true, false, null, false],
])('%s', async (_, isTablet, isActive, terminal, expected) => {
  jest.replaceProperty(ZQDeviceInfo, 'IS_TABLET', isTablet);
  jest.spyOn(OobSDKWrapper, 'isCurrentProfileActivated').mockResolvedValue(isActive);
  // Being async, it answers after the first render, so the provisional true can be seen.
  const getSignTerminalName = jest.fn(async () => terminal);
  const signatureStore = { getSignTerminalName, errorSignatureStore: new ErrorSignatureStore() };
  const answers: boolean[] = [];
  const Asking = () => {
    answers.push(useIsVigiloActiveOrTabletWithDeviceActive());
    return null;
  };
  render(
    <StoresContext value={{ signatureStore } as unknown as RootStore}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Asking" component={Asking} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoresContext>,
  );
  // True at first, so that no activation is proposed before the answer.
  expect(answers[0]).toBe(true);
  // Where true is expected, this can pass on the provisional answer. The wait for `setImmediate`
  // lets the pending promises settle before the second check.
  await waitFor(() => expect(answers.at(-1)).toBe(expected));
  await new Promise(setImmediate);
  expect(answers.at(-1)).toBe(expected);
  // `Number(isTablet)` is 1 or 0: a tablet asks once, a phone not at all.
  expect(getSignTerminalName).toHaveBeenCalledTimes(Number(isTablet));
});
