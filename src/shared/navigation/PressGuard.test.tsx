import { render, screen } from '@testing-library/react-native';
import { AuthenticationQueueManager } from '@zq/authentication';
import { openSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { View } from 'react-native';
import { PressGuard } from './PressGuard';

type Touch = { timestamp: number; pageX?: number; part?: { isConnected: boolean } };

let hour = 0;
let place = '';

beforeEach(() => {
  hour += 3_600_000;
  place = 'keypad';
  jest
    .spyOn(ReactNavigationHelper, 'getCurrentRoute')
    .mockImplementation(() => ({ key: place, name: place }));
  render(
    <PressGuard>
      <View />
    </PressGuard>,
  );
});

/** True if the guard stops the touch. */
const isKept = ({ timestamp, pageX = 100, part = { isConnected: true } }: Touch): boolean =>
  screen.root.props.onStartShouldSetResponderCapture({
    nativeEvent: { timestamp: hour + timestamp, pageX, pageY: 600 },
    target: part,
  }) as boolean;

const openNext = () => {
  place = 'next';
};
const cover = () => openSheet(<View />, { current: null });

test.each([
  ['passes if the screen is still the same', () => {}, {}, false],
  ['is stopped if another screen has opened', openNext, {}, true],
  ['is stopped if a sheet has opened', cover, {}, true],
  ['passes if it comes later', openNext, { timestamp: 400 }, false],
  ['passes if it lands elsewhere', openNext, { pageX: 200 }, false],
])('the second half of a double press %s', (_, change, second, expected) => {
  expect(isKept({ timestamp: 0 })).toBe(false);
  change();
  expect(isKept({ timestamp: 150, ...second })).toBe(expected);
});

test('the second half of a double press is stopped if the first control is gone', () => {
  const part = { isConnected: true };
  isKept({ timestamp: 0, part });
  part.isConnected = false;
  expect(isKept({ timestamp: 150 })).toBe(true);
});

test.each([
  ['a screen reader', 'onClickCapture'],
  ['the "OK" of the keyboard', 'onSubmitEditingCapture'],
])('a press by %s can open a new sign-in', (_, event) => {
  expect(screen.root.props[event]).toBe(AuthenticationQueueManager.noteAct);
});
