import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  Animated,
  Dimensions,
  Keyboard,
  StyleSheet,
  Text,
  TextInput,
  type KeyboardEvent,
} from 'react-native';
import { KeyboardLiftWrapper } from './KeyboardLiftWrapper';

const { measureInWindow } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods')
  .default as { measureInWindow: jest.Mock };

const HEIGHT = 800;

type Report = (...box: number[]) => void;

/**
 * Renders a form. `show` opens a keyboard of this height for a field at this place in the form. An iPhone only
 * reports the focus afterwards. `show` returns how far the form has moved.
 */
const start = () => {
  const listeners: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners[event] = listener;
    return { remove: jest.fn() } as never;
  });
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 400, height: HEIGHT, scale: 1, fontScale: 1 });
  const timing = jest.spyOn(Animated, 'timing');
  const lift = () => timing.mock.lastCall?.[1].toValue;
  measureInWindow.mockImplementation((tell: Report) => tell(0, 100, 400, HEIGHT));
  render(
    <KeyboardLiftWrapper>
      <Text>formulaire</Text>
    </KeyboardLiftWrapper>,
  );
  return {
    show: (keyboard: number, top: number) => {
      act(() => listeners.keyboardWillShow({ endCoordinates: { height: keyboard } } as KeyboardEvent));
      const field = { measureLayout: (_form: unknown, tell: Report) => tell(0, top, 300, 50) };
      jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
      fireEvent(screen.getByText('formulaire'), 'focus');
      return lift();
    },
    hide: () => {
      act(() => listeners.keyboardWillHide({} as KeyboardEvent));
      return lift();
    },
  };
};

test('moves a form up if the keyboard would cover its field, and back afterwards', () => {
  const { show, hide } = start();
  expect(show(300, 0)).toBe(0);
  expect(show(300, 400)).toBe(-170);
  // A higher keyboard opens while the form is already 170 higher than usual.
  expect(show(350, 400)).toBe(-220);
  expect(hide()).toBe(0);
  // The field stops below the header.
  expect(show(700, 300)).toBe(-384);
  expect(screen.getByText('formulaire')).toBeOnTheScreen();
});

test('leaves a long form its own height while the keyboard is open, so that its end can be reached', () => {
  start().show(300, 100);
  const { height, minHeight } = StyleSheet.flatten(screen.UNSAFE_getByType(Animated.View).props.style);
  expect({ height, minHeight }).toEqual({ height: undefined, minHeight: HEIGHT + 120 });
});
