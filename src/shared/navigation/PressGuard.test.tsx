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

/** Whether the guard keeps a touch from everything inside. */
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
  ['reaches the same control, and its neighbours', () => {}, {}, false],
  ['reaches no other screen', openNext, {}, true],
  ['reaches nothing that has come over the screen', cover, {}, true],
  ['is no second half when it comes later', openNext, { timestamp: 400 }, false],
  ['is no second half when it lands elsewhere', openNext, { pageX: 200 }, false],
])('the second half of a double press %s', (_, change, second, expected) => {
  expect(isKept({ timestamp: 0 })).toBe(false);
  change();
  expect(isKept({ timestamp: 150, ...second })).toBe(expected);
});

test('it reaches nothing that has taken the place of what got the first half', () => {
  const part = { isConnected: true };
  isKept({ timestamp: 0, part });
  part.isConnected = false;
  expect(isKept({ timestamp: 150 })).toBe(true);
});

test.each([
  ['a screen reader', 'onClickCapture'],
  ['the "OK" of the keyboard', 'onSubmitEditingCapture'],
])('who presses by %s may be asked to sign in again', (_, event) => {
  expect(screen.root.props[event]).toBe(AuthenticationQueueManager.noteAct);
});
