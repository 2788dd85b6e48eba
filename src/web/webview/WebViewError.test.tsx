import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { WebViewError } from './WebViewError';

const NO_INTERNET = "Il semble que vous n'ayez pas temporairement accès à Internet.";

test.each([
  [-1009, true],
  [-2, true],
  [-1001, false],
])('the details of error %d mention the connection: %s', (code, isOffline) => {
  render(themeWrapper(<WebViewError error={{ code, description: 'Délai dépassé' }} onRetry={jest.fn()} />));
  expect(screen.queryByText('Délai dépassé')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Plus de détail' }));
  expect(screen.getByText('Délai dépassé')).toBeTruthy();
  expect(screen.queryByText(NO_INTERNET) !== null).toBe(isOffline);
});
