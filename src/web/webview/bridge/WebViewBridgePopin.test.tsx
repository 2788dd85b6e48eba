import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Modal, ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useReducer, type Dispatch } from 'react';
import { initialState, reducer, type BridgeAction } from './bridgeState';
import { WebViewBridgePopin } from './WebViewBridgePopin';

const Stack = createNativeStackNavigator();

let dispatch: Dispatch<BridgeAction>;

const Page = () => {
  const [state, change] = useReducer(reducer, initialState);
  dispatch = change;
  return <WebViewBridgePopin webViewBridgeStore={{ state, dispatch }} />;
};

const ask = (description: string, onRequestClose = () => {}) => {
  const modalContent = { ...initialState.modalContent, description, onRequestClose };
  act(() => dispatch({ type: 'showPopinModal', payload: { modalContent } }));
};

beforeEach(() => {
  render(
    themeWrapper(
      <ModalContextProvider>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="page" component={Page} />
            <Stack.Screen name="elsewhere">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ModalContextProvider>,
    ),
  );
});

test('a message of a page that the customer has left waits until they return', async () => {
  act(() => ReactNavigationHelper.navigate('elsewhere'));
  ask('Votre demande est partie.');
  expect(screen.queryByText('Votre demande est partie.')).toBeNull();
  act(() => ReactNavigationHelper.back());
  await waitFor(() => expect(screen.getByText('Votre demande est partie.')).toBeOnTheScreen());
});

test('a page learns that a link has closed its question', async () => {
  const onRequestClose = jest.fn();
  ask('Modifier votre plafond ?', onRequestClose);
  await waitFor(() => expect(screen.getByText('Modifier votre plafond ?')).toBeOnTheScreen());
  act(() => Modal.closeAll());
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});
