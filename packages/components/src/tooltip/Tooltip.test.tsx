import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { themeWrapper } from '../theme';
import { Tooltip } from './Tooltip';
// Compiled before the clock of the first test runs.
import './Spotlight';

const { measureInWindow } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods')
  .default as {
  measureInWindow: jest.Mock;
};

test.each([true, false])(
  'opens as often as it is asked, and closes by a touch beside it: %s',
  async (stopOnOutsideClick) => {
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
    expect(screen.queryByText('Facultatif') === null).toBe(stopOnOutsideClick);

    fireEvent.press(screen.getByText('Aide'));
    fireEvent.press(await screen.findByRole('button', { name: 'Fermer' }));
    expect(screen.queryByText('Facultatif')).toBeNull();
  },
);
