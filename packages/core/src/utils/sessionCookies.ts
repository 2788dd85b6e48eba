import { cookies, crashlytics, inTime, type Cookie } from '@zq/platform';
import { useEffect, useRef } from 'react';

/** Consent and the browser's trust mark outlive a session; they have rules of their own. */
export const isSessionCookie = (name: string): boolean => !name.startsWith('TC_') && !name.includes('NAVID');

/** A phone's store of cookies can fail to answer, and sign-ins, sign-outs and links all wait for it. */
const soon = <Answer>(answer: Promise<Answer>) => inTime(answer, 5_000, 'The store of cookies');

let latestTurn: Promise<unknown> = Promise.resolve();

/** The marks are gone for a moment while a session is cleared: whoever looked for them then would lose them for good. */
const inTurn = <Result>(act: () => Promise<Result>): Promise<Result> => {
  const turn = latestTurn.then(act);
  latestTurn = turn.catch(() => {});
  return turn;
};

/** Leaves nothing that would open the accounts without a code, whatever fails on the way. */
export const clearSessionCookies = (siteBaseUrl: string): Promise<void> => inTurn(() => clear(siteBaseUrl));

/** For whoever keeps what they find. */
export const readSettledCookies = (siteBaseUrl: string): Promise<Cookie[]> =>
  inTurn(() => soon(cookies.read(siteBaseUrl)));

const clear = async (siteBaseUrl: string) => {
  try {
    await soon(removeAllButMarks(siteBaseUrl));
  } catch (error) {
    await soon(cookies.clear());
    throw error;
  }
};

const removeAllButMarks = async (siteBaseUrl: string) => {
  const found = await cookies.read(siteBaseUrl);
  // Older Android phones can't remove a cookie by its name.
  await Promise.allSettled(found.filter(isOfSession).map(({ name }) => cookies.remove(siteBaseUrl, name)));
  await cookies.removeUndated();
  let left = await cookies.read(siteBaseUrl);
  if (left.some(isOfSession)) {
    await cookies.clear();
    left = [];
  }
  const hasGone = ({ name }: Cookie) => left.every((cookie) => cookie.name !== name);
  const marks = found.filter((cookie) => !isOfSession(cookie));
  await Promise.all(marks.filter(hasGone).map((mark) => cookies.write(siteBaseUrl, mark)));
};

const isOfSession = ({ name }: Cookie) => isSessionCookie(name);

/** Drops what an earlier run left of a session, once. */
export const useClearSessionCookies = (siteBaseUrl: string): void => {
  const firstSiteBaseUrl = useRef(siteBaseUrl);
  useEffect(() => {
    clearSessionCookies(firstSiteBaseUrl.current).catch((error: Error) =>
      crashlytics.recordError(error, 'useClearSessionCookies'),
    );
  }, []);
};
