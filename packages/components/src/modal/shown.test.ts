/*
 * Checks when a step passed to `onceGone` runs while modals are reported by `noteShown`. The tests
 * control both clocks, frames through `drawFrame` and timers through Jest, and `steps` records
 * what has run, in order.
 */
import { Platform } from 'react-native';
import { noteShown, onceGone } from './shown';

/** Frames of the screen that are still to come. */
let frames: (() => void)[] = [];
let steps: string[] = [];
const ask = (name: string) => onceGone(() => void steps.push(name));
/**
 * `splice` empties the list first, so a frame requested during this one waits for the next call.
 */
const drawFrame = () => frames.splice(0).forEach((run) => run());

beforeEach(() => {
  jest.useFakeTimers();
  // Follows `useFakeTimers`, which can replace the same function. `push` returns a number, as a
  // frame request does.
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((run) => frames.push(() => run(0)));
  steps = [];
});

afterEach(() => {
  // The modals of one test must not hold back the steps of the next.
  drawFrame();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('an iPhone runs a step one frame after the modal, when its window has closed, too', () => {
  const end = noteShown();
  ask('answer');
  end();
  expect(steps).toEqual([]);
  drawFrame();
  expect(steps).toEqual(['answer']);
  // The time limit passes as well, and must not run the step a second time.
  jest.runAllTimers();
  expect(steps).toEqual(['answer']);
});

test('an iPhone runs a step after a second if the modal stays, and keeps the order of the steps', () => {
  const endFirst = noteShown();
  ask('first');
  const endSecond = noteShown();
  jest.advanceTimersByTime(500);
  // These two are asked 500 ms after the first, so their second isn't over when the first one's
  // is. They run because the last modal ends.
  ask('second');
  ask('third');
  jest.advanceTimersByTime(499);
  expect(steps).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(steps).toEqual(['first']);
  endFirst();
  // One modal is still open, so its window holds the remaining steps back.
  drawFrame();
  expect(steps).toEqual(['first']);
  endSecond();
  drawFrame();
  expect(steps).toEqual(['first', 'second', 'third']);
});

test.each([
  ['an iPhone without a modal', 'ios', false],
  ['Android, even below a modal', 'android', true],
  ['a browser, even below a modal', 'web', true],
] as const)('runs a step at once on %s', (_, system, hasModal) => {
  jest.replaceProperty(Platform, 'OS', system);
  const end = hasModal ? noteShown() : undefined;
  ask('answer');
  expect(steps).toEqual(['answer']);
  end?.();
});
