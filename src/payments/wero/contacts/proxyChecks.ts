import { Base64, Either, getDeviceUniqueId, withoutUnseen, type ServerAnswer } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import type { ProxyRecord } from '../services/records';
import { weroCheckProxyNameService, weroCheckProxyService, type ToldProxy } from '../services/services';

type Answer = Either<Error, ProxyRecord>;

/** What Wero knows of a number or an address: whether money can be sent there. */
export const checkProxy = async (proxy: string): Promise<Answer> =>
  complete(
    proxy,
    await weroCheckProxyService({
      b64e200_idProxy: Base64.encode(withoutUnseen(proxy).trim()),
      an200_deviceID: await getDeviceUniqueId(),
      an200_appID: ZQDeviceInfo.APP_ID,
    }),
  );

/** The same, and whether its owner can be asked for money. */
export const checkProxyName = async (proxy: string): Promise<Answer> =>
  complete(proxy, await weroCheckProxyNameService({ an200_value: withoutUnseen(proxy).trim() }));

/** The bank can know an owner without their name, and need not repeat what it was asked about. */
const complete = (asked: string, answer: Either<Error, ServerAnswer<ToldProxy>>): Answer => {
  if (Either.isLeft(answer)) {
    return answer;
  }
  const { displayName, proxyValue, ...told } = answer.right.donnees;
  return Either.right({
    ...told,
    displayName: displayName ?? '',
    proxyValue: proxyValue ?? withoutUnseen(asked).trim(),
  });
};
