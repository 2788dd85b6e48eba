/*
 * Tests the hook against a fake keyboard. The mocked `addListener` keeps each handler under its
 * event name, and a test calls that handler itself to show or hide the keyboard. The iPhone test
 * then reads the target of the last animation, and the Android test checks that the page was
 * scrolled.
 */
import { renderHook } from '@testing-library/react-native';
import {
  Animated,
  Dimensions,
  Keyboard,
  Platform,
  type KeyboardEvent,
  type ScrollView,
  type View,
} from 'react-native';
import { useKeyboardRise } from './useKeyboardRise';

const listeners: Record<string, (event: KeyboardEvent) => void> = {};

beforeEach(() =>
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners[event] = listener;
    return { remove: jest.fn() } as never;
  }),
);

const startForm = () => {
  const scrollToEnd = jest.fn();
  const page = { current: { scrollToEnd } as unknown as ScrollView };
  return { scrollToEnd, ...renderHook(() => useKeyboardRise(page)).result.current };
};

test("lifts the end of the form above an iPhone's keyboard, and lowers it again", () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 });
  const slide = jest.spyOn(Animated, 'timing');
  const { content } = startForm();
  const show = (bottom: number) => {
    // Answers at once with top 100 and height `bottom - 100`, so the form ends at `bottom`.
    const form = { measureInWindow: (tell: (...box: number[]) => void) => tell(0, 100, 400, bottom - 100) };
    content.current = form as unknown as View;
    listeners.keyboardWillShow({ endCoordinates: { height: 300 } } as KeyboardEvent);
    return slide.mock.lastCall?.[1].toValue;
  };
  // The keyboard's top is at 800 - 300 = 500, and the gap of 24 leaves 476. A form that ends at
  // 700 moves by 476 - 700 = -224. One that ends at 400 has 76 to spare, which is capped at 0.
  expect(show(700)).toBe(-224);
  expect(show(400)).toBe(0);
  listeners.keyboardWillHide({} as KeyboardEvent);
  expect(slide.mock.lastCall?.[1].toValue).toBe(0);
});

test('scrolls to the end of the form on Android, where the keyboard shortens the page', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { scrollToEnd } = startForm();
  listeners.keyboardDidShow({} as KeyboardEvent);
  expect(scrollToEnd).toHaveBeenCalled();
});
