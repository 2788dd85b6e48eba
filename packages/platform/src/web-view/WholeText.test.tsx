/*
 * Drives WholeText with fake timers, because it reports readability from a timeout, and plays the
 * page's part by sending the height as a message.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Platform } from 'react-native';
import { WholeText } from './WholeText';

const show = () => {
  jest.useFakeTimers();
  const onReadable = jest.fn();
  render(<WholeText html="<p>500 €</p>" loading={null} onReadable={onReadable} />);
  return onReadable;
};
afterEach(() => jest.useRealTimers());

test('a text counts as readable as soon as it has a height', () => {
  const onReadable = show();
  fireEvent(screen.getByTestId('web-view'), 'message', { nativeEvent: { data: '200' } });
  // The height restarts the effect with a delay of 0 ms, which still needs the fake clock to run.
  jest.advanceTimersByTime(0);
  expect(onReadable).toHaveBeenCalledTimes(1);
});

test('a text that the phone can not draw counts as readable after five seconds', () => {
  const onReadable = show();
  jest.advanceTimersByTime(4_999);
  expect(onReadable).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onReadable).toHaveBeenCalledTimes(1);
});

test('on Android, a text is never larger than the screen, because the phone would leave it empty', () => {
  // The platform and the screen are replaced before rendering, which builds the script from them.
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height: 640, scale: 2, fontScale: 1 });
  show();
  const { injectedJavaScript } = screen.getByTestId('web-view').props as Record<string, string>;
  const [, largest] = /largestArea = (\d+)/.exec(injectedJavaScript) ?? [];
  // The screen has 360 × 640 = 230,400, and 98 % of it is about 225,792, above the lower bound of
  // 207,360.
  expect(Number(largest)).toBeGreaterThan(0.9 * 360 * 640);
  expect(Number(largest)).toBeLessThan(360 * 640);
});
