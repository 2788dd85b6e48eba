/*
 * Renders lazy screens and headers with loaders that fail, succeed, throw while drawing or never
 * settle, and checks what the customer sees. The first three tests share a pattern: a variable or
 * a timer decides the outcome, then one press or one unmount changes it. The last one measures the
 * space above the spinner.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { crashlytics } from '@zq/platform';
import { Text } from 'react-native';
import { provideRootStore } from '@/shared/store/access';
import { lazyPiece, lazyScreen } from './lazyScreen';
import { makeStack } from './stackScreens';

test('one press loads the code of a screen and of its header again after a failure', async () => {
  let isOnline = false;
  // Reads `isOnline` at each call, so the same loader fails first and succeeds after the switch
  // below.
  const fetched = (text: string) => async () => {
    if (!isOnline) {
      throw new Error('offline');
    }
    return () => <Text>{text}</Text>;
  };
  const Header = lazyPiece(fetched('header'));
  const Screen = lazyScreen(fetched('screen'));
  render(
    themeWrapper(
      <>
        <Header />
        <Screen />
      </>,
    ),
  );
  // `findByRole` accepts exactly one match. The header has failed too, but `lazyPiece` shows
  // nothing then, so this button has to retry both.
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  isOnline = true;
  fireEvent.press(retry);
  expect(await screen.findByText('screen')).toBeOnTheScreen();
  expect(await screen.findByText('header')).toBeOnTheScreen();
});

test('loads the code of the next screens after this one, unless the customer has left', async () => {
  jest.useFakeTimers();
  const next = jest.fn().mockRejectedValue(new Error('offline'));
  const Screen = lazyScreen(async () => () => <Text>screen</Text>, { next });
  const { unmount } = render(<Screen />);
  expect(await screen.findByText('screen')).toBeOnTheScreen();
  expect(next).not.toHaveBeenCalled();
  // Unmounting clears the 300 ms timer, so running all timers afterwards must not reach `next`.
  unmount();
  act(() => jest.runAllTimers());
  expect(next).not.toHaveBeenCalled();

  // The code is loaded by now, so the screen starts as loaded and its timer starts without any
  // wait. `next` rejects here, and the screen has to swallow that.
  render(<Screen />);
  act(() => jest.runAllTimers());
  expect(next).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('keeps the tabs if damaged data breaks a screen, and loads the data again after one press', async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  // While this is null, `join` throws a TypeError during rendering, although the code itself has
  // loaded. Only `reset` fills it, so the text at the end proves that the press reached the store.
  let accounts: string[] | null = null;
  provideRootStore({ reset: () => (accounts = ['Compte joint']) } as never);
  const drawing = async () => () => <Text>{accounts!.join()}</Text>;
  const Header = lazyPiece(drawing);
  const Screen = lazyScreen(drawing);
  render(
    themeWrapper(
      <>
        <Header />
        <Text>tabs</Text>
        <Screen />
      </>,
    ),
  );
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  expect(screen.getByText('tabs')).toBeOnTheScreen();
  expect(recordError).toHaveBeenCalledWith(expect.any(TypeError), 'ErrorBoundary');
  fireEvent.press(retry);
  expect(await screen.findAllByText('Compte joint')).toHaveLength(2);
});

test.each([
  ['below a header, leaves no room for the status bar above the spinner', true, 0],
  ['without a header, keeps the spinner in the middle below the status bar', false, 47],
])('%s', (_, headerShown, paddingTop) => {
  // This promise never settles, which keeps the spinner on screen.
  const Loading = lazyScreen(() => new Promise<never>(() => {}));
  const Stack = makeStack('Aide', [{ route: 'Aide', screen: Loading, options: { headerShown } }]);
  const insets = { top: 47, bottom: 34, left: 0, right: 0 };
  render(themeWrapper(<Stack />, insets), { wrapper: NavigationContainer });
  let page = screen.getByLabelText('Chargement en cours').parent!;
  // Parents can be React components, whose type is a function or an object. The loop climbs to the
  // nearest native element, whose type is a string and whose style can be checked.
  while (typeof page.type !== 'string') {
    page = page.parent!;
  }
  expect(page).toHaveStyle({ paddingTop });
});
