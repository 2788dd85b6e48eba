import { Base64, Either, getDeviceUniqueId, removeInvisibleCharacters, type ServerAnswer } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import type { ProxyRecord } from '../services/records';
import { weroCheckProxyNameService, weroCheckProxyService, type ToldProxy } from '../services/services';

type Answer = Either<Error, ProxyRecord>;

/** Asks Wero whether the customer can send money to a phone number or an address. */
export const checkProxy = async (proxy: string): Promise<Answer> =>
  complete(
    proxy,
    await weroCheckProxyService({
      b64e200_idProxy: Base64.encode(removeInvisibleCharacters(proxy).trim()),
      an200_deviceID: await getDeviceUniqueId(),
      an200_appID: ZQDeviceInfo.APP_ID,
    }),
  );

/** Asks Wero whether the customer can ask the owner of a phone number or an address for money. */
export const checkProxyName = async (proxy: string): Promise<Answer> =>
  complete(proxy, await weroCheckProxyNameService({ an200_value: removeInvisibleCharacters(proxy).trim() }));

/**
 * Fills in what the bank can leave out. A missing name stays empty, and a missing proxy is the one asked
 * about.
 */
const complete = (asked: string, answer: Either<Error, ServerAnswer<ToldProxy>>): Answer => {
  if (Either.isLeft(answer)) {
    return answer;
  }
  const { displayName, proxyValue, ...told } = answer.right.donnees;
  return Either.right({
    ...told,
    displayName: displayName ?? '',
    proxyValue: proxyValue ?? removeInvisibleCharacters(asked).trim(),
  });
};
