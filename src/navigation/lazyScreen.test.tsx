/*
 * Checks that after a failed load one press on the retry button brings back both a screen and its
 * header.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { Text } from 'react-native';
import { lazyPiece, lazyScreen } from './lazyScreen';

test('a screen and its header whose code did not arrive come back with one press', async () => {
  let isOnline = false;
  const fetched = (text: string) => async () => {
    if (!isOnline) {
      throw new Error('offline');
    }
    return () => <Text>{text}</Text>;
  };
  // The header is a lazy piece and shows nothing when it fails, so the search below finds exactly
  // one button.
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
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  // Must come before the press, as the retry calls both load functions again.
  isOnline = true;
  fireEvent.press(retry);
  expect(await screen.findByText('screen')).toBeOnTheScreen();
  expect(await screen.findByText('header')).toBeOnTheScreen();
});
