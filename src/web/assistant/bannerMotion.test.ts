import { Animated } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { bannerControls } from './bannerMotion';

type OnEnd = Animated.EndCallback | undefined;

/** As on a phone, a new movement of a value interrupts the one under way. */
const moving = new Map<unknown, OnEnd>();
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

test('a dismissal counts once, whatever else moves the banner meanwhile', () => {
  const { kwiboStore } = createRootStore();
  const { show, hide } = bannerControls();
  const record = jest.fn();
  show();
  letArrive();

  hide(record);
  hide(record);
  // The customer scrolls up, and leaves the screen.
  show();
  hide();
  expect([kwiboStore.isBottomBannerVisible, record.mock.calls.length]).toEqual([true, 0]);
  letArrive();
  expect([kwiboStore.isBottomBannerVisible, record.mock.calls.length]).toEqual([false, 1]);
});

test('who scrolls up again keeps the banner; who signs out dismisses nothing', () => {
  const { kwiboStore } = createRootStore();
  const { show, hide } = bannerControls();
  const record = jest.fn();
  show();
  hide();
  show();
  letArrive();
  expect(kwiboStore.isBottomBannerVisible).toBe(true);

  hide(record);
  kwiboStore.reset();
  letArrive();
  expect(record).not.toHaveBeenCalled();
});
