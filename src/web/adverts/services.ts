import { TagManagerSdk } from '@zq/analytics';
import { Either, Fetcher, TechnicalError, getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { readReviveAd, type ReviveAd } from './reviveAd';
import { ReviveSdk } from './reviveSdk';
import { getTrackingCode } from './trackingCode';
import { getMarket, getReviveZoneName } from './zones';

/** Id of the content for each zone. An empty id means that the zone has no advert. */
export type AdList = { readonly [zone: string]: { contentid?: string } | undefined };

/** Fetches the list of this customer's adverts from the ad server. */
export const fetchAds = async (): Promise<Either<TechnicalError, AdList>> => {
  const appType = getAppType(ZQDeviceInfo.APP_ID);
  const query = [
    ['charset', 'UTF-8'],
    ['segments', ''],
    ['ciblage', (await isDescribed()) ? await getTrackingCode(ReviveSdk.getZqSiteBaseUrl() ?? '') : ''],
    ['marche', getMarket(appType)],
    ['znms', getReviveZoneName(appType).join(':')],
  ].map(([name, value]) => `${name}=${encodeStrictly(value)}`);
  return read(`${ReviveSdk.getZqReviveUrl() ?? ''}/dca/www/liv/dca.php?${query.join('&')}`);
};

/**
 * True if the ad server may get the codes of the customer's interests. Customers who refuse personal adverts
 * see the common ones. Customers who were never asked haven't refused.
 */
const isDescribed = async (): Promise<boolean> => {
  try {
    return (await TagManagerSdk.getLocalConsent()).PRIVACY_CAT_1 !== '0';
  } catch {
    return false;
  }
};

export const fetchReviveContent = async (contentId: string): Promise<Either<TechnicalError, ReviveAd>> => {
  const answer = await read<object>(`${ReviveSdk.getZqSiteBaseUrl() ?? ''}/dca/${contentId}`);
  return Either.map(answer, readReviveAd);
};

/**
 * True if the id can be used in an address of the bank's site. The request carries the customer's session, so
 * an id that leads out of the folder of the adverts is refused.
 */
export const isContentId = (id: unknown): id is string => {
  if (typeof id !== 'string' || id === '') {
    return false;
  }
  const path = id.replaceAll(/\s/g, '').replaceAll(/%2e/gi, '.').replaceAll(/%2f/gi, '/');
  return !/\\|%5c/i.test(path) && !path.split(/[/?#]/).includes('..');
};

/** Reads a JSON answer. A failure shows no message, and no other request waits for this one. */
const read = async <Answer>(url: string): Promise<Either<TechnicalError, Answer>> => {
  try {
    const answer = (await (await Fetcher.fetchWithoutBlocking(url)).json()) as Answer & { commun?: unknown };
    return answer.commun ? Either.left(new TechnicalError()) : Either.right(answer);
  } catch {
    return Either.left(new TechnicalError());
  }
};

const encodeStrictly = (text: string): string =>
  encodeURIComponent(text).replaceAll(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
