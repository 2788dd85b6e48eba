/*
 * Replays a race between measuring the tile and a change of the window height. The mocked
 * `measureInWindow` records its callback, which the test calls by hand once the window has shrunk.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { AccountDropdown } from './AccountDropdown';

const { measureInWindow } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods')
  .default as { measureInWindow: jest.Mock };

const setHeight = (height: number) => {
  const window = { ...Dimensions.get('window'), height };
  act(() => Dimensions.set({ window, screen: window }));
};

test('places the list in the window even if that gets lower while the phone measures the tile', () => {
  const items = ['Compte joint', 'Livret A'].map((label) => ({ label, value: label }));
  setHeight(800);
  render(<AccountDropdown items={items as never} onSelect={() => {}} />);
  fireEvent.press(screen.getByLabelText(/Sélectionnez un compte/));
  const [report] = measureInWindow.mock.lastCall as [(...box: number[]) => void];
  // The list is still closed here, so the new height starts no second measurement. The pending
  // report has to be placed in the window of 400, not in that of 800.
  setHeight(400);
  act(() => report(16, 300, 380, 60));

  const tops = screen.UNSAFE_root.findAll(
    ({ props }) => StyleSheet.flatten(props.style)?.maxHeight !== undefined,
  ).map(({ props }) => StyleSheet.flatten(props.style).top);
  expect(tops[0]).toBe(180);
});
