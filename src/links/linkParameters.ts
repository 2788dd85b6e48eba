import { decodeQuery, decodeText, type QueryValue } from '@zq/core';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { isPageForLinks } from './foreignPages';
import { CARD_IDENTIFIERS, harmlessPayload, pickTexts } from './harmlessPayload';
import { pageTitles } from './linkPlaces';
import { getRedirectLink } from './redirect';
import { EXTERNAL_URL, isValidRedirectPayload } from './redirectPayload';

/** Returns the value for the screen, or undefined if it is of another kind. */
type Reader = (value: QueryValue) => unknown;

const text: Reader = (value) => (typeof value === 'string' ? value : undefined);

/** Decodes an identifier once more, because links contain it encoded twice. */
const encodedText: Reader = (value) => (typeof value === 'string' ? decodeText(value) : undefined);

const flag: Reader = (value) => (typeof value === 'string' ? value !== '' && value !== 'false' : undefined);

const record: Reader = (value) =>
  typeof value === 'object' && !Array.isArray(value) ? withFlags(value) : undefined;

const card: Reader = (value) =>
  typeof value === 'object' && !Array.isArray(value) ? pickTexts(value, CARD_IDENTIFIERS) : undefined;

const page: Reader = (value) => (isPageForLinks(value) ? value : undefined);

const guardedPage: Reader = (value) => (isPageForLinks(value, true) ? value : undefined);

/** Only accepts GET. A link may read a page, but never send anything to it. */
const method: Reader = (value) => (value === 'GET' ? value : undefined);

/**
 * Only accepts titles of the application. The red header speaks for the bank, so it shows no text of a
 * stranger.
 */
const title: Reader = (value) => Object.values<QueryValue>(pageTitles).find((known) => known === value);

const payload: Reader = (value) => {
  try {
    const read: unknown = JSON.parse(value as string);
    const allowed = isValidRedirectPayload(read) ? harmlessPayload(read) : undefined;
    return allowed && (allowed.DEB_idview === EXTERNAL_URL || getRedirectLink(allowed)) ? allowed : undefined;
  } catch {
    return undefined;
  }
};

const account = { idTechnique: text, typePrestation: text };
const pageSettings = {
  url: page,
  method,
  params: record,
  webViewTitle: title,
  headerShown: flag,
  goBackHome: flag,
};

/**
 * Parameters that a link may pass to each screen. Anybody can write a link, and screens also accept
 * functions, profiles and pages. So everything that isn't listed here is dropped.
 */
const readers: { [Route in RouteName]?: Record<string, Reader> } = {
  [Routes.AppEntryLoading]: { sessionExpired: flag },
  [Routes.SessionAwareRedirect]: { redirectPayload: payload },
  [Routes.ReportFeedback]: { idStat: text },
  [Routes.AccountDetailsRedirect]: { idTechnique: encodedText },
  [Routes.App2AppWebView]: { ...pageSettings, url: guardedPage },
  [Routes.OperationsDetail]: account,
  [Routes.CurrentOperations]: {
    ...account,
    idOpe: text,
    idPrestaTech: text,
  },
  [Routes.FutureOperations]: account,
  [Routes.WeroScanQrCodeResultScreen]: { url: text },
  [Routes.CardDetail]: { carte: card, isNavigationCalled: flag },
  [Routes.OpposeCard]: pageSettings,
  [Routes.GenericWebViewWithNavigationControls]: pageSettings,
  [Routes.Messagerie]: { newMsg: flag },
};

/** Screens that are empty without the address of a page. */
const emptyPages: readonly string[] = [Routes.App2AppWebView, Routes.GenericWebViewWithNavigationControls];

/**
 * Returns the parameters that a link passes to a screen, or null if the screen would have nothing to show.
 */
export const readLinkParameters = (route: string, query: string): Record<string, unknown> | null => {
  const given = decodeQuery(query);
  const known = Object.entries(readers[route as RouteName] ?? {})
    .filter(([name]) => Object.hasOwn(given, name))
    .map(([name, read]) => [name, read(given[name])] as const)
    .filter(([, value]) => value !== undefined);
  const parameters: Record<string, unknown> = Object.fromEntries(known);
  const { url, params } = parameters;
  return emptyPages.includes(route) && !isPageForLinks(url, true, params) ? null : parameters;
};

/** Turns "true" and "false" inside a record into booleans, because a link can only hold texts. */
const withFlags = (value: QueryValue): unknown => {
  if (typeof value === 'string') {
    return value === 'true' || (value === 'false' ? false : value);
  }
  return Array.isArray(value)
    ? value.map(withFlags)
    : Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, withFlags(inner)]));
};
