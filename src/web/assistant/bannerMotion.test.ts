/*
 * Tests the banner's movements without waiting: a fake `Animated.timing` keeps the end callbacks,
 * and `letArrive` runs them on demand. Each test creates its own store, but `bannerControls`
 * returns the same object to both.
 */
import { Animated } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { bannerControls } from './bannerMotion';

type OnEnd = Animated.EndCallback | undefined;

/** Movements under way. As on a phone, a new movement of a value interrupts the previous one. */
const moving = new Map<unknown, OnEnd>();
/**
 * Copies and empties the map first, so a movement started by a callback stays there for the next
 * call.
 */
const letArrive = () => {
  const arrived = [...moving.values()];
  moving.clear();
  arrived.forEach((onEnd) => onEnd?.({ finished: true }));
};

beforeEach(() => {
  jest.spyOn(Animated, 'timing').mockImplementation((value) => ({
    start: (onEnd) => {
      moving.get(value)?.({ finished: false });
      moving.set(value, onEnd);
    },
    stop: () => {},
    reset: () => {},
  }));
});

test('records a dismissal once, even if the banner also moves for other reasons', () => {
  const { kwiboStore } = createRootStore();
  const { show, hide } = bannerControls();
  const record = jest.fn();
  show();
  letArrive();

  hide(record);
  hide(record);
  // The customer scrolls up, and leaves the screen.
  show();
  // Has no callback of its own, and `??=` keeps the first `record`. The `show` before it starts no
  // movement, because a dismissal is pending.
  hide();
  expect([kwiboStore.isBottomBannerVisible, record.mock.calls.length]).toEqual([true, 0]);
  letArrive();
  expect([kwiboStore.isBottomBannerVisible, record.mock.calls.length]).toEqual([false, 1]);
});

test('keeps the banner if the customer scrolls up again, and records no dismissal at a sign-out', () => {
  const { kwiboStore } = createRootStore();
  const { show, hide } = bannerControls();
  const record = jest.fn();
  show();
  hide();
  show();
  letArrive();
  expect(kwiboStore.isBottomBannerVisible).toBe(true);

  hide(record);
  // Clears the flag in mid-movement, so the end callback finds the banner gone and drops `record`.
  kwiboStore.reset();
  letArrive();
  expect(record).not.toHaveBeenCalled();
});
