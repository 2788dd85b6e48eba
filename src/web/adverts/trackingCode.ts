import { cookies } from '@zq/platform';

const COOKIE = 'ciblage';

/** What the bank's cookie says of the customer's interests: its codes alone, without their texts. */
export const getTrackingCode = async (siteBaseUrl: string): Promise<string> => {
  const found = (await cookies.read(siteBaseUrl)).find(({ name }) => name === COOKIE);
  return unescapeText(found?.value ?? '')
    .split(/-+/)
    .map((segment) => segment.split(':', 1)[0])
    .join('-');
};

/** The bank's pages write the cookie in the old way: "%E9" is a whole character, and so is "%u20AC". */
const unescapeText = (text: string): string =>
  text.replaceAll(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_escape, unit?: string, character?: string) =>
    String.fromCharCode(Number.parseInt((unit ?? character)!, 16)),
  );
