import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useReducer, type Dispatch } from 'react';
import { initialState, reducer, type BridgeAction } from './bridgeState';
import { WebViewBridgePopin } from './WebViewBridgePopin';

const Stack = createNativeStackNavigator();

test('a message of a page that the customer has left waits until they return', async () => {
  let dispatch: Dispatch<BridgeAction>;
  const Page = () => {
    const [state, change] = useReducer(reducer, initialState);
    dispatch = change;
    return <WebViewBridgePopin webViewBridgeStore={{ state, dispatch }} />;
  };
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
  act(() => ReactNavigationHelper.navigate('elsewhere'));
  const modalContent = {
    ...initialState.modalContent,
    description: 'Votre demande est partie.',
  };
  act(() => dispatch({ type: 'showPopinModal', payload: { modalContent } }));
  expect(screen.queryByText('Votre demande est partie.')).toBeNull();
  act(() => ReactNavigationHelper.back());
  await waitFor(() => expect(screen.getByText('Votre demande est partie.')).toBeOnTheScreen());
});
