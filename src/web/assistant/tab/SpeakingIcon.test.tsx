/*
 * Counts the calls to the player's `play` under fake timers, so no animation really runs.
 */
import { act, render } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';
import { SpeakingIcon } from './SpeakingIcon';

test('moves once a minute, and not after the customer has left', () => {
  jest.useFakeTimers();
  const play = jest.spyOn(LottieView.prototype, 'play').mockImplementation();
  const { unmount } = render(<SpeakingIcon />);
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1_000));
  // The clock adds up to 59, 61 and 121 seconds, which gives 0, 1 and 2 plays.
  const counts = [59, 2, 60].map((seconds) => {
    pass(seconds);
    return play.mock.calls.length;
  });
  expect(counts).toEqual([0, 1, 2]);
  unmount();
  pass(120);
  expect(play).toHaveBeenCalledTimes(2);
});
