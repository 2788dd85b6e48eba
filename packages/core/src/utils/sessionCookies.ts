import { cookies, crashlytics, inTime, type Cookie } from '@zq/platform';
import { useEffect, useRef } from 'react';
import { Fetcher } from '../transport';
import { createTurns } from './createTurns';
import { Deferred } from './Deferred';

/**
 * True for the cookies of a session. Consent ("TC_") and the mark of a known device ("NAVID") stay after it.
 */
export const isSessionCookie = (name: string): boolean => !name.startsWith('TC_') && !name.includes('NAVID');

/** Limits how long a phone's cookie store can take, because sign-ins, sign-outs and links all wait for it. */
const soon = <Answer>(answer: Promise<Answer>, limitInMs = 5_000) =>
  inTime(answer, limitInMs, 'The store of cookies');

/**
 * Milliseconds that the removal at the start can take. A slow Android phone first has to load its web view,
 * which keeps the cookies. If all cookies were removed instead, the bank would no longer know the device.
 */
const START_PATIENCE_MS = 20_000;

/**
 * Runs one access after the other. While a session is cleared, the cookies that stay can be missing for a
 * moment. Code that reads and stores the cookies at that moment would lose them for good.
 */
const inTurn = createTurns();

/**
 * Removes every cookie that would open the accounts without a code. If that fails, removes all cookies and
 * throws. If even that fails, the bank ends the session. All requests wait until this is over, because their
 * answers could bring the cookies back.
 */
export const clearSessionCookies = (siteBaseUrl: string, limitInMs?: number): Promise<void> => {
  const end = inTurn(() => clear(siteBaseUrl, limitInMs));
  Fetcher.holdUntil(end);
  return end;
};

/** Reads the cookies while no session is being cleared, for code that stores them. */
export const readSettledCookies = (siteBaseUrl: string): Promise<Cookie[]> =>
  inTurn(() => soon(cookies.read(siteBaseUrl)));

const clear = async (siteBaseUrl: string, limitInMs?: number) => {
  const removal = new AbortController();
  try {
    await soon(removeAllButMarks(siteBaseUrl, removal.signal), limitInMs);
  } catch (error) {
    removal.abort();
    await soon(cookies.clear()).catch(() => logOut(siteBaseUrl));
    throw error;
  }
};

const LOGOUT_PATIENCE_MS = 2_000;

/** Has the bank end the session whose cookies are left. A late answer would delete those of the next session. */
const logOut = async (siteBaseUrl: string) => {
  const request = new AbortController();
  const logout = Fetcher.fetchAtOnce(`${siteBaseUrl}/logout.json`, { signal: request.signal });
  await inTime(logout, LOGOUT_PATIENCE_MS, 'The sign-out').catch(() => request.abort());
};

/** Goes no further once `signal` aborts, because the cookies can then be those of the next session. */
const removeAllButMarks = async (siteBaseUrl: string, signal: AbortSignal) => {
  const unlessLate = async <Answer>(step: Promise<Answer>): Promise<Answer> => {
    const answer = await step;
    if (signal.aborted) {
      throw new Error('The removal of the cookies has run out of time');
    }
    return answer;
  };
  const found = await unlessLate(cookies.read(siteBaseUrl));
  // Older Android phones can't remove a cookie by its name. If one is left, the code below removes them all.
  await unlessLate(
    Promise.allSettled(found.filter(isOfSession).map(({ name }) => cookies.remove(siteBaseUrl, name))),
  );
  await cookies.removeUndated();
  let left = await unlessLate(cookies.read(siteBaseUrl));
  if (left.some(isOfSession)) {
    await cookies.clear();
    left = [];
  }
  const hasGone = ({ name }: Cookie) => left.every((cookie) => cookie.name !== name);
  const marks = found.filter((cookie) => !isOfSession(cookie));
  await Promise.all(marks.filter(hasGone).map((mark) => cookies.write(siteBaseUrl, mark)));
};

const isOfSession = ({ name }: Cookie) => isSessionCookie(name);

const firstWindow = new Deferred<void>();

/**
 * Holds the requests of the start, such as log lines, until the first window has removed the cookies of an
 * earlier run. A late answer could bring them back.
 */
export const holdRequestsOfStart = (): void => Fetcher.holdUntil(firstWindow.promise);

/**
 * Removes the cookies that an earlier run of the program left from a session. Runs once. The first screen
 * doesn't wait for this, but all requests do.
 */
export const useClearSessionCookies = (siteBaseUrl: string): void => {
  const firstSiteBaseUrl = useRef(siteBaseUrl);
  useEffect(() => {
    void clearSessionCookies(firstSiteBaseUrl.current, START_PATIENCE_MS)
      .catch((error: Error) => crashlytics.recordError(error, 'useClearSessionCookies'))
      .then(firstWindow.resolve);
  }, []);
};
