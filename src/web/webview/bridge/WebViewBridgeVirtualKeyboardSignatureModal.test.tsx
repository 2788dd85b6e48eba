/*
 * Checks that confirming twice on the keypad gives the page its codes once, after the panel has
 * gone. The panel, its reducer and the modal host are the real ones, and only the keypad is
 * replaced.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { useReducer, type Dispatch } from 'react';
import { initialState, reducer, type BridgeAction } from './bridgeState';
import { WebViewBridgeVirtualKeyboardSignatureModal } from './WebViewBridgeVirtualKeyboardSignatureModal';

// The event `pressValidate` fired at this text climbs to the `onPressValidate` prop of the mocked
// component, so no real key has to be pressed. Jest moves the mock above the imports, which is why
// the factory loads `Text` itself.
jest.mock('@zq/authentication-virtual-keyboard', () => {
  const { Text } = jest.requireActual('react-native');
  return { VirtualKeyboardSignature: () => <Text>Valider</Text> };
});

const Stack = createNativeStackNavigator();
let dispatch: Dispatch<BridgeAction>;

const Page = () => {
  const [state, change] = useReducer(reducer, initialState);
  dispatch = change;
  return <WebViewBridgeVirtualKeyboardSignatureModal webViewBridgeStore={{ state, dispatch }} />;
};

test('a page gets the codes a single time after two presses of Enter, once the keypad has closed', async () => {
  render(
    themeWrapper(
      <ModalContextProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="page" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </ModalContextProvider>,
    ),
  );
  // Pairs each script with whether the keypad was still on the screen when the script ran.
  const answers: [script: string, wasOpen: boolean][] = [];
  const webView = {
    injectJavaScript: (script: string) => void answers.push([script, screen.queryByText('Valider') !== null]),
    goBack: () => {},
  };
  act(() => dispatch({ type: 'showVKSignature', payload: { webView } }));
  const button = await screen.findByText('Valider');
  // Unlike a touch, a key of the keyboard still reaches a panel that is closing.
  const pressEnter = () => fireEvent(button, 'pressValidate', 'crypto', ['12', '34']);
  pressEnter();
  // The first press has already set `isShown` to false, so this one sends nothing.
  pressEnter();
  // The codes 12 and 34 arrive as the single text "12,34", ahead of `crypto`, although the keypad
  // reports them in the opposite order.
  await waitFor(() => expect(answers).toEqual([['signatureCvReussie("12,34", "crypto");', false]]));
});
