import { Base64, Either, type ServerAnswer } from '@zq/core';
import { ZQDeviceInfo, getUniqueId } from '@zq/platform';
import { withoutUnseen } from '@/payments/common/typedText';
import { ErrWeroTech } from '../services/errors';
import type { ProxyRecord } from '../services/records';
import { weroCheckProxyNameService, weroCheckProxyService } from '../services/services';

type Answer = Either<Error, ProxyRecord>;

/** What Wero knows of a number or an address: whether money can be sent there. */
export const checkProxy = async (proxy: string): Promise<Answer> =>
  readAnswer(
    await weroCheckProxyService({
      b64e200_idProxy: Base64.encode(withoutUnseen(proxy).trim()),
      an200_deviceID: await getUniqueId(),
      an200_appID: ZQDeviceInfo.APP_ID,
    }),
  );

/** The same, and whether its owner can be asked for money. */
export const checkProxyName = async (proxy: string): Promise<Answer> =>
  readAnswer(await weroCheckProxyNameService({ an200_value: withoutUnseen(proxy).trim() }));

/** An answer that says nothing is none. */
const readAnswer = (answer: Either<Error, ServerAnswer<ProxyRecord | null>>): Answer => {
  if (Either.isLeft(answer)) {
    return answer;
  }
  return answer.right.donnees ? Either.right(answer.right.donnees) : Either.left(new ErrWeroTech());
};
