import { TagManagerSdk } from '@zq/analytics';
import { Either, Fetcher, TechnicalError, getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { readReviveAd, type ReviveAd } from './reviveAd';
import { ReviveSdk } from './reviveSdk';
import { getTrackingCode } from './trackingCode';
import { getMarket, getReviveZoneName } from './zones';

/** For each zone the identifier of its content; an empty one says that there is no advert. */
export type AdList = { readonly [zone: string]: { contentid?: string } | undefined };

/** Asks the ad server what this customer is shown. */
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

/** Whoever refuses personal adverts gets those for everybody. Who was never asked has refused nothing. */
const isDescribed = async (): Promise<boolean> => {
  try {
    return (await TagManagerSdk.getLocalConsent()).PRIVACY_CAT_1 !== '0';
  } catch {
    return false;
  }
};

export const fetchReviveContent = async (contentId: string): Promise<Either<TechnicalError, ReviveAd>> => {
  const answer = await read<object>(`${ReviveSdk.getZqSiteBaseUrl() ?? ''}/dca/${contentId}`);
  return Either.isRight(answer) ? Either.right(readReviveAd(answer.right)) : answer;
};

/**
 * The identifier becomes a part of an address of the bank, where the request carries the customer's session: one that
 * leads out of the adverts' folder is none.
 */
export const isContentId = (id: unknown): id is string => {
  if (typeof id !== 'string' || id === '') {
    return false;
  }
  const path = id.replaceAll(/\s/g, '').replaceAll(/%2e/gi, '.').replaceAll(/%2f/gi, '/');
  return !/\\|%5c/i.test(path) && !path.split(/[/?#]/).includes('..');
};

/** Customers hear nothing of an advert that fails, and none of their requests waits for it. */
const read = async <Answer>(url: string): Promise<Either<TechnicalError, Answer>> => {
  try {
    const answer = (await (await Fetcher.fetchAside(url)).json()) as Answer & { commun?: unknown };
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
