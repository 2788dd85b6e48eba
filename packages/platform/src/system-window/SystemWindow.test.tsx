/*
 * Counts how often SystemWindow mounts its content, with fake timers in place of real time.
 * Content calls onAsk once for each mount, so the number of calls is the number of attempts to
 * open the window.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Modal, Platform } from 'react-native';
import { SystemWindow } from './SystemWindow';

// Makes the tests run the real component even if the Jest setup replaces it with a mock.
jest.unmock('./SystemWindow');

const onAsk = jest.fn();
const Content = () => {
  useEffect(() => onAsk(), []);
  return null;
};

const draw = (visible: boolean) => (
  <SystemWindow visible={visible}>
    <Content />
  </SystemWindow>
);
const wait = (seconds: number) => {
  for (let second = 0; second < seconds; second++) {
    // Steps of one second let React render the new attempt, which starts the next time limit,
    // before the clock moves on.
    act(() => jest.advanceTimersByTime(1_000));
  }
};
const open = () => act(() => void screen.UNSAFE_getByType(Modal).props.onShow());

beforeEach(() => {
  jest.useFakeTimers();
  onAsk.mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('an iPhone that has ignored a window is asked again until the window opens', () => {
  render(draw(true));
  wait(3);
  // One mount at the start and one after each silent second: 1 + 3 = 4.
  expect(onAsk).toHaveBeenCalledTimes(4);
  open();
  wait(60);
  expect(onAsk).toHaveBeenCalledTimes(4);

  screen.rerender(draw(false));
  wait(3);
  screen.rerender(draw(true));
  expect(onAsk).toHaveBeenCalledTimes(5);
  wait(1);
  // Closing has cleared the record of the open window, so a silent second counts as a failed
  // attempt again.
  expect(onAsk).toHaveBeenCalledTimes(6);
});

test('Android is asked only once, even if it does not report that the window is open', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(draw(true));
  wait(3);
  expect(onAsk).toHaveBeenCalledTimes(1);
});
