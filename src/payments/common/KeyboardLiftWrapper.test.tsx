import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import {
  Animated,
  Dimensions,
  Keyboard,
  ScrollView,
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
 * reports the focus afterwards. `touch` gives another field the focus while the keyboard stays. `scroll` is the
 * customer's finger. All of them return how far the form has moved.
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
  let scrolled = 0;
  measureInWindow.mockImplementation((tell: Report) => tell(0, 100 - scrolled, 400, HEIGHT));
  const page = createRef<ScrollView>();
  render(
    <KeyboardLiftWrapper scrollRef={page}>
      <Text>formulaire</Text>
    </KeyboardLiftWrapper>,
  );
  const fields: Record<number, object> = {};
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(null as never);
  const touch = (top: number) => {
    const field = (fields[top] ??= {
      measureLayout: (_form: unknown, tell: Report) => tell(0, top, 300, 50),
    });
    focused.mockReturnValue(field as never);
    fireEvent(screen.getByText('formulaire'), 'focus');
    return lift();
  };
  const grow = (keyboard: number) => {
    act(() => listeners.keyboardWillShow({ endCoordinates: { height: keyboard } } as KeyboardEvent));
    return lift();
  };
  return {
    touch,
    grow,
    show: (keyboard: number, top: number) => {
      grow(keyboard);
      return touch(top);
    },
    hide: () => {
      focused.mockReturnValue(null as never);
      fireEvent(screen.getByText('formulaire'), 'blur');
      act(() => listeners.keyboardWillHide({} as KeyboardEvent));
      return lift();
    },
    scroll: (y: number) => {
      scrolled = y;
      fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: 0, y } } });
      return lift();
    },
    scrollTo: jest.spyOn(page.current!, 'scrollTo'),
  };
};

test('moves a form up if the keyboard would cover its field, and back afterwards', () => {
  const { show, touch, grow, hide } = start();
  expect(show(300, 0)).toBe(0);
  hide();
  expect(show(300, 400)).toBe(-170);
  // The keyboard becomes higher while the form is already 170 higher than usual.
  expect(grow(350)).toBe(-220);
  expect(hide()).toBe(0);
  // An iPhone can also report the focus first.
  touch(400);
  expect(grow(300)).toBe(-170);
  hide();
  // The field stops below the header.
  expect(show(700, 300)).toBe(-384);
  expect(screen.getByText('formulaire')).toBeOnTheScreen();
});

test('moves a form once while the customer goes from field to field, and only scrolls to a covered one', () => {
  const { show, touch, grow, scroll, scrollTo } = start();
  expect(show(300, 300)).toBe(-70);
  expect(touch(400)).toBe(-70);
  expect(scrollTo).not.toHaveBeenCalled();
  expect(touch(450)).toBe(-70);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 46 });
  scroll(46);
  // A field for letters has a higher keyboard than one for numbers.
  expect(grow(350)).toBe(-70);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 96 });
});

test('moves a form back if the customer pulls it down, so that its start can be reached', () => {
  const { show, scroll } = start();
  show(300, 400);
  expect(scroll(200)).toBe(-170);
  expect(scroll(0)).toBe(-170);
  expect(scroll(-1)).toBe(0);
});

test('leaves a long form its own height while the keyboard is open, so that its end can be reached', () => {
  start().show(300, 100);
  const { height, minHeight, paddingBottom } = StyleSheet.flatten(
    screen.UNSAFE_getByType(Animated.View).props.style,
  );
  expect({ height, minHeight, paddingBottom }).toEqual({
    height: undefined,
    minHeight: HEIGHT + 120,
    paddingBottom: 300,
  });
});
