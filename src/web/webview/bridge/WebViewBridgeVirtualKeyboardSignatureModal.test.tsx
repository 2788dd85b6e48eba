import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { useReducer, type Dispatch } from 'react';
import { initialState, reducer, type BridgeAction } from './bridgeState';
import { WebViewBridgeVirtualKeyboardSignatureModal } from './WebViewBridgeVirtualKeyboardSignatureModal';

jest.mock('@zq/authentication-virtual-keyboard', () => {
  const { Text } = jest.requireActual('react-native');
  const Keypad = (props: { onPressValidate: (crypto: string, codsec: string[]) => void }) => (
    <Text onPress={() => props.onPressValidate('crypto', ['12', '34'])}>Valider</Text>
  );
  return { VirtualKeyboardSignature: Keypad };
});

const Stack = createNativeStackNavigator();
let dispatch: Dispatch<BridgeAction>;

const Page = () => {
  const [state, change] = useReducer(reducer, initialState);
  dispatch = change;
  return <WebViewBridgeVirtualKeyboardSignatureModal webViewBridgeStore={{ state, dispatch }} />;
};

test('a page gets the codes once the keypad has closed, so that it can show a message', async () => {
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
  const answers: [script: string, wasOpen: boolean][] = [];
  const webView = {
    injectJavaScript: (script: string) => void answers.push([script, screen.queryByText('Valider') !== null]),
    goBack: () => {},
  };
  act(() => dispatch({ type: 'showVKSignature', payload: { webView } }));
  fireEvent.press(await screen.findByText('Valider'));
  await waitFor(() => expect(answers).toEqual([['signatureCvReussie("12,34", "crypto");', false]]));
});
