import { cookies } from '@zq/platform';

const COOKIE = 'ciblage';

/** Returns the codes of the customer's interests from the bank's cookie, without the texts beside them. */
export const getTrackingCode = async (siteBaseUrl: string): Promise<string> => {
  const found = (await cookies.read(siteBaseUrl)).find(({ name }) => name === COOKIE);
  return unescapeText(found?.value ?? '')
    .split(/-+/)
    .map((segment) => segment.split(':', 1)[0])
    .join('-');
};

/**
 * Decodes the cookie. The bank's pages write it with the old `escape`, where "%E9" and "%u20AC" are whole
 * characters.
 */
const unescapeText = (text: string): string =>
  text.replaceAll(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_escape, unit?: string, character?: string) =>
    String.fromCharCode(Number.parseInt((unit ?? character)!, 16)),
  );
