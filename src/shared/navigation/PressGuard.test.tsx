/*
 * Calls the capture handler of the guard's root view directly, with made-up times and positions.
 * Between touches, a test changes the mocked route, opens or closes a sheet, or marks the pressed
 * part as gone. The guard keeps its last counted press in a module variable that outlives a test,
 * so `beforeEach` moves the clock on by an hour, far beyond the 700 ms limit.
 */
import { render, screen } from '@testing-library/react-native';
import { AuthenticationQueueManager } from '@zq/authentication';
import { dismissSheet, openSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { View } from 'react-native';
import { PressGuard } from './PressGuard';

type Touch = { timestamp: number; pageX?: number; part?: { isConnected: boolean } };

let hour = 0;
let place = '';

const openAnySheet = () => openSheet(<View />, { current: null });

beforeEach(() => {
  openAnySheet();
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

test.each<[string, () => void, number, Partial<Touch>, boolean]>([
  ['passes if the screen is still the same', () => {}, 150, {}, false],
  ['is stopped if another screen has opened', openNext, 150, {}, true],
  ['is stopped half a second later if another screen has opened', openNext, 500, {}, true],
  ['is stopped half a second later if a sheet has opened', openAnySheet, 500, {}, true],
  ['is stopped half a second later if the sheet has closed', dismissSheet, 500, {}, true],
  ['passes if it comes later', openNext, 800, {}, false],
  ['passes if it lands elsewhere', openNext, 150, { pageX: 200 }, false],
])('the second half of a double press %s', (_, change, timestamp, second, expected) => {
  expect(isKept({ timestamp: 0 })).toBe(false);
  change();
  expect(isKept({ timestamp, ...second })).toBe(expected);
});

test('a customer can remove one thing after the other on the same page, but a double press removes only one', () => {
  const part = { isConnected: true };
  isKept({ timestamp: 0, part });
  part.isConnected = false;
  // The page and the panels stay the same here, so only the 300 ms limit applies. The touch at 150
  // is stopped because the first part is gone, and the one at 500 counts as a new press.
  expect(isKept({ timestamp: 150 })).toBe(true);
  expect(isKept({ timestamp: 500 })).toBe(false);
});

test('a second press on a tab counts, because the tab stays in place when its page opens', () => {
  const part = { isConnected: true };
  // Closes the sheet from `beforeEach` before the first touch. A sheet that closed between the
  // touches would change the count of panels, and the guard would then stop the second touch even
  // on the same part.
  dismissSheet();
  isKept({ timestamp: 0, part });
  openNext();
  // The sheet for help calls this at each change of page, even while it is closing.
  dismissSheet();
  expect(isKept({ timestamp: 400, part })).toBe(false);
});

test.each<[string, () => void, boolean[]]>([
  ['goes back by one page each second', () => (place += ' and back'), [true, false, true, false]],
  ['presses nothing on a new message until they have paused', openAnySheet, [true, true, true, false]],
])('a customer who presses again and again %s', (_, open, expected) => {
  const press = (timestamp: number) => {
    const isStopped = isKept({ timestamp });
    if (!isStopped) {
      open();
    }
    return isStopped;
  };
  press(0);
  // After a change of page, a stopped press leaves the first touch at 0, so the press at 1000 is
  // past the 700 ms limit. After a new message, each stopped press restarts the wait: 1000 and
  // 1500 come 500 ms after the one before, and only 2300 comes 800 ms after.
  expect([500, 1000, 1500, 2300].map(press)).toEqual(expected);
});

test.each([
  ['a screen reader', 'onClickCapture'],
  ['the "OK" of the keyboard', 'onSubmitEditingCapture'],
])('a press by %s can open a new sign-in', (_, event) => {
  expect(screen.root.props[event]).toBe(AuthenticationQueueManager.noteAct);
});
