/*
 * Makes the application fail on its first drawing, then follows the way out: fallback page,
 * report, retry.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { crashlytics, splashScreen } from '@zq/platform';
import { Text } from 'react-native';
import { provideRootStore } from '@/shared/store/access';
import { ErrorWrapper } from './ErrorWrapper';

test('shows and records a failure of the whole application, and clears the stores before it starts again', () => {
  // React logs errors that a boundary catches, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const recordError = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  const uncover = jest.spyOn(splashScreen, 'hide').mockImplementation();
  // While this is null, trim throws a TypeError. Only the store's reset fills it, so the retry can
  // succeed only if it resets the stores before it draws.
  let content: string | null = null;
  provideRootStore({ reset: () => (content = 'Mes comptes') } as never);
  const Application = () => <Text>{content!.trim()}</Text>;
  render(
    <ErrorWrapper>
      <Application />
    </ErrorWrapper>,
  );
  expect(screen.getByText('Une erreur est survenue.')).toBeOnTheScreen();
  expect(uncover).toHaveBeenCalled();
  expect(recordError).toHaveBeenCalledWith(expect.any(TypeError), 'ErrorBoundary');
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  expect(screen.getByText('Mes comptes')).toBeOnTheScreen();
});
