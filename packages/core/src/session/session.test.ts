import { SessionManager, onAppStateChangeSessionHandler } from '.';

const MINUTES = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  SessionManager.resetLastBackgroundTime();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['just under ten minutes', 10 * MINUTES - 1, false],
  ['ten minutes', 10 * MINUTES, true],
  ['an hour', 60 * MINUTES, true],
  ['a clock set back', -60 * MINUTES, false],
])('%s in the background', (_name, duration, isExpired) => {
  const onSessionExpired = jest.fn();
  const onStateChange = onAppStateChangeSessionHandler({ onSessionExpired });
  onStateChange('active');
  onStateChange('background');
  jest.setSystemTime(Date.now() + duration);
  onStateChange('inactive');
  onStateChange('active');
  expect(onSessionExpired).toHaveBeenCalledTimes(isExpired ? 1 : 0);
});
