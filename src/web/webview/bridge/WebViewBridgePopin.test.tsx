/*
 * Checks when the message of a page appears, when the page hears the answer, and how often. The
 * component runs with its own reducer inside a modal host and a navigator of two screens, so a
 * test dispatches a question and then acts as the customer would. `Page` hands out its `dispatch`
 * through a variable of the module, so `ask` only works once `beforeEach` has rendered the page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Modal, ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useReducer, type Dispatch } from 'react';
import { initialState, reducer, type BridgeAction } from './bridgeState';
import { callPage } from './callPage';
import type { PopinContent } from './popinStore';
import { WebViewBridgePopin } from './WebViewBridgePopin';

const Stack = createNativeStackNavigator();

let dispatch: Dispatch<BridgeAction>;

const Page = () => {
  const [state, change] = useReducer(reducer, initialState);
  dispatch = change;
  return <WebViewBridgePopin webViewBridgeStore={{ state, dispatch }} />;
};

const ask = (description: string, content: Partial<PopinContent> = {}) => {
  // The fields of `content` come last and replace the initial ones, so a test names only those
  // that matter to it.
  const modalContent = { ...initialState.modalContent, description, ...content };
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
  // The state says at once that the message is visible, but `useIsOnTop` holds it back while
  // `elsewhere` covers the page. The page stays mounted below, so the state is still there on
  // return.
  ask('Votre demande est partie.');
  expect(screen.queryByText('Votre demande est partie.')).toBeNull();
  act(() => ReactNavigationHelper.back());
  await waitFor(() => expect(screen.getByText('Votre demande est partie.')).toBeOnTheScreen());
});

const press = (name: string) => () => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['presses its button', press('Continuer')],
  ['presses beside it', press('Fermer la modal')],
  ['follows a link', () => act(() => Modal.closeAll())],
])(
  'a page gets one answer once its question has closed if the customer %s, so that it can open the camera',
  async (_, leave) => {
    // Notes at each injected script whether the question was still on the screen. An answer that
    // came too early would add `true`, so `[false]` means one answer, given after the question had
    // gone.
    const wasOpen: boolean[] = [];
    const injectJavaScript = () => void wasOpen.push(screen.queryByText('Prenez une photo.') !== null);
    const answer = () => callPage({ injectJavaScript }, 'answer');
    ask('Prenez une photo.', {
      buttons: [{ text: 'Continuer', theme: 'primary', onPress: answer }],
      onRequestClose: answer,
    });
    await waitFor(() => expect(screen.getByText('Prenez une photo.')).toBeOnTheScreen());
    // Until the question has opened, a press beside it doesn't count.
    await act(() => new Promise((resolve) => void setTimeout(resolve, 500)));
    leave();
    await waitFor(() => expect(wasOpen).toEqual([false]));
  },
);

test('a double press does not also answer the question that the page asks next', async () => {
  const answers: string[] = [];
  // For a while both questions can have a `Continuer` button, and `getByRole` fails if it finds
  // two.
  const pressLast = () => fireEvent.press(screen.getAllByRole('button', { name: 'Continuer' }).at(-1)!);
  const askToGoOn = (question: string, askNext?: () => void) => {
    // The next question is asked from within the answer to the first. The component dispatches
    // `hidePopinModal` before it calls this, so the hiding can't undo the new question.
    const onPress = () => {
      answers.push(question);
      askNext?.();
    };
    ask(question, { buttons: [{ text: 'Continuer', theme: 'primary', onPress }] });
  };
  askToGoOn('Modifier le plafond ?', () => askToGoOn('Est-ce sûr ?'));
  await screen.findByText('Modifier le plafond ?');
  pressLast();
  await screen.findByText('Est-ce sûr ?');
  pressLast();
  expect(answers).toEqual(['Modifier le plafond ?']);
  // Once the first question has gone, the last button belongs to the second. That one has an
  // `isOpen` of its own, so this press counts and the list grows from one answer to two.
  await waitFor(() => expect(screen.queryByText('Modifier le plafond ?')).toBeNull());
  pressLast();
  expect(answers).toEqual(['Modifier le plafond ?', 'Est-ce sûr ?']);
});
