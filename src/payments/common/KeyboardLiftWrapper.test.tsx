import { act, render, screen } from '@testing-library/react-native';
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

const HEIGHT = 800;

/**
 * Renders a form. `show` opens a keyboard of this height while a field at this position has the focus. It
 * returns how far the form has moved.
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
  render(
    <KeyboardLiftWrapper>
      <Text>formulaire</Text>
    </KeyboardLiftWrapper>,
  );
  return {
    show: (keyboard: number, top: number) => {
      const field = { measureInWindow: (tell: (...box: number[]) => void) => tell(0, top, 300, 50) };
      jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
      act(() => listeners.keyboardWillShow({ endCoordinates: { height: keyboard } } as KeyboardEvent));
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
  expect(show(300, 100)).toBe(0);
  expect(show(300, 500)).toBe(-170);
  // A higher keyboard opens while the form is already 170 higher than usual.
  expect(show(350, 330)).toBe(-220);
  expect(hide()).toBe(0);
  // The field stops below the header.
  expect(show(700, 400)).toBe(-384);
  expect(screen.getByText('formulaire')).toBeOnTheScreen();
});

test('leaves a long form its own height while the keyboard is open, so that its end can be reached', () => {
  start().show(300, 100);
  const { height, minHeight } = StyleSheet.flatten(screen.UNSAFE_getByType(Animated.View).props.style);
  expect({ height, minHeight }).toEqual({ height: undefined, minHeight: HEIGHT + 120 });
});
