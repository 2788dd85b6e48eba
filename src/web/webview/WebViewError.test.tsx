/*
 * Renders the error message inside the theme and checks its folded details, its hint about the
 * connection and its size.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { StyleSheet, type ViewProps } from 'react-native';
import { WebViewError } from './WebViewError';

const NO_INTERNET = "Il semble que vous n'ayez pas temporairement accès à Internet.";

// -1009 and -2 are in the component's list of offline codes. -1001 isn't, so only the description
// appears.
test.each([
  [-1009, true],
  [-2, true],
  [-1001, false],
])('the details of error %d mention the connection: %s', (code, isOffline) => {
  render(themeWrapper(<WebViewError error={{ code, description: 'Délai dépassé' }} onRetry={jest.fn()} />));
  // The details start closed, so the press below is what reveals them.
  expect(screen.queryByText('Délai dépassé')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Plus de détail' }));
  expect(screen.getByText('Délai dépassé')).toBeTruthy();
  expect(screen.queryByText(NO_INTERNET) !== null).toBe(isOffline);
});

test('covers the whole view, which would otherwise keep half of its height', () => {
  const message = <WebViewError error={{ code: -2, description: '' }} />;
  // `toJSON` returns the outermost native element, which here is the message's own view.
  const { props } = render(themeWrapper(message)).toJSON() as { props: ViewProps };
  expect(StyleSheet.flatten(props.style)).toMatchObject(StyleSheet.absoluteFill);
});
