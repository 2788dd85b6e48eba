/*
 * Takes the tooltip through two rounds of opening and closing, once for each value of
 * `stopOnOutsideClick`. Opening is awaited with `findBy` queries, while closing is checked at
 * once, because it only sets state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { themeWrapper } from '../theme';
import { Tooltip } from './Tooltip';
// Loaded here, so that compiling it doesn't count towards the first test's time limit.
import './Spotlight';

const { measureInWindow } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods')
  .default as {
  measureInWindow: jest.Mock;
};

test.each([true, false])(
  'opens again after each close, and closes on a press outside: %s',
  async (stopOnOutsideClick) => {
    // Reports a fixed box as soon as it is called, since no native layout runs in a test.
    measureInWindow.mockImplementation((report) => report(10, 100, 20, 20));
    render(
      themeWrapper(
        <Tooltip text="Facultatif" stopOnOutsideClick={stopOnOutsideClick}>
          {(open) => <Text onPress={open}>Aide</Text>}
        </Tooltip>,
      ),
    );
    fireEvent.press(screen.getByText('Aide'));
    expect(await screen.findByText('Facultatif')).toBeTruthy();
    fireEvent.press(screen.getByTestId('spotlight-overlay'));
    // With `false` the explanation is still open here. The next press on the trigger then changes
    // nothing, and the close button ends the round in both cases.
    expect(screen.queryByText('Facultatif') === null).toBe(stopOnOutsideClick);

    fireEvent.press(screen.getByText('Aide'));
    fireEvent.press(await screen.findByRole('button', { name: 'Fermer' }));
    expect(screen.queryByText('Facultatif')).toBeNull();
  },
);
