import { renderHook } from '@testing-library/react-native';
import { Animated, Keyboard, type KeyboardEvent, type View } from 'react-native';
import { useKeyboardRise } from './useKeyboardRise';

jest.mock('@zq/core', () => ({ isIOS: false }));

test("an Android phone's keyboard covers no field: the form's end rises above it, and falls back", () => {
  const listeners: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners[event] = listener;
    return { remove: jest.fn() } as never;
  });
  const slide = jest.spyOn(Animated, 'timing');
  const { result } = renderHook(useKeyboardRise);

  const show = (bottom: number) => {
    const form = { measureInWindow: (tell: (...box: number[]) => void) => tell(0, 100, 400, bottom - 100) };
    result.current.content.current = form as unknown as View;
    listeners.keyboardDidShow({ endCoordinates: { height: 280, screenY: 500 } } as KeyboardEvent);
    return slide.mock.lastCall?.[1].toValue;
  };
  expect(show(700)).toBe(-224);
  expect(show(400)).toBe(0);
  listeners.keyboardDidHide({} as KeyboardEvent);
  expect(slide.mock.lastCall?.[1].toValue).toBe(0);
});
