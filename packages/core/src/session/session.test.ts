import { SessionManager, onAppStateChangeSessionHandler } from '.';

const MINUTES = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  SessionManager.resetLastBackgroundTime();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['stays open after just under ten minutes in the background', 10 * MINUTES - 1, false],
  ['expires after ten minutes in the background', 10 * MINUTES, true],
  ['expires after an hour in the background', 60 * MINUTES, true],
  ['stays open if the clock was set back', -60 * MINUTES, false],
])('the session %s', (_name, duration, isExpired) => {
  const onSessionExpired = jest.fn();
  const onStateChange = onAppStateChangeSessionHandler({ onSessionExpired });
  onStateChange('active');
  onStateChange('background');
  jest.setSystemTime(Date.now() + duration);
  onStateChange('inactive');
  onStateChange('active');
  expect(onSessionExpired).toHaveBeenCalledTimes(isExpired ? 1 : 0);
});
