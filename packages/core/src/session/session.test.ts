/*
 * Tests the session's expiry by sending the listener through a trip to the background and back.
 * Fake timers freeze the clock, so the time away is exactly the given duration.
 */
import { SessionManager, onAppStateChangeSessionHandler } from '.';

const MINUTES = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  SessionManager.resetLastBackgroundTime();
});
afterEach(() => jest.useRealTimers());

// Whole minutes count, truncated towards zero: 599,999 ms gives 9, and -59,999 ms gives zero,
// which isn't negative. -60,000 ms gives -1, which expires.
test.each([
  ['stays open after just under ten minutes in the background', 10 * MINUTES - 1, false],
  ['expires after ten minutes in the background', 10 * MINUTES, true],
  ['expires after an hour in the background', 60 * MINUTES, true],
  ['stays open if the phone has corrected its clock by seconds', -MINUTES + 1, false],
  ['expires if the clock was set back by a minute', -MINUTES, true],
  ['expires if the clock was set back by an hour', -60 * MINUTES, true],
])('the session %s', (_name, duration, isExpired) => {
  const onSessionExpired = jest.fn();
  const onStateChange = onAppStateChangeSessionHandler({ onSessionExpired });
  // No background time is saved yet, so this must not expire the session.
  onStateChange('active');
  onStateChange('background');
  jest.setSystemTime(Date.now() + duration);
  onStateChange('inactive');
  onStateChange('active');
  expect(onSessionExpired).toHaveBeenCalledTimes(isExpired ? 1 : 0);
});
