import { cookies, crashlytics } from '@zq/platform';
import { useEffect, useRef } from 'react';

/** Consent and the browser's trust mark outlive a session; they have rules of their own. */
export const isSessionCookie = (name: string): boolean => !name.startsWith('TC_') && !name.includes('NAVID');

export const clearSessionCookies = async (siteBaseUrl: string): Promise<void> => {
  const names = (await cookies.read(siteBaseUrl)).map(({ name }) => name);
  await Promise.all(names.filter(isSessionCookie).map((name) => cookies.remove(siteBaseUrl, name)));
};

/** Drops what an earlier run left of a session, once. */
export const useClearSessionCookies = (siteBaseUrl: string): void => {
  const firstSiteBaseUrl = useRef(siteBaseUrl);
  useEffect(() => {
    clearSessionCookies(firstSiteBaseUrl.current).catch((error: Error) =>
      crashlytics.recordError(error, 'useClearSessionCookies'),
    );
  }, []);
};
