import { getUniqueId } from '@zq/platform';
import { ENV } from '../env';
import { TechnicalError } from '../errors';
import { Either } from '../result';
import type { Written } from '../services/ServiceBuilder';
import { Fetcher, parseAnswer, type ServerAnswer } from '../transport';

/** Asks for the key of this device and version each time: it is kept nowhere. */
export const decryptWithEncryptionKeyId = async <Content>(
  payload: string,
  deviceId: string,
  keyId: string,
): Promise<Written<Content>> => {
  // The bank reads the device's identifier as it stands. No interceptor may act on this answer.
  const request = Fetcher.fetch(
    `${ENV.zqSiteBaseUrl}/sec/getclesession.json?dpe=${deviceId}&idversion=${encodeURIComponent(keyId)}`,
  );
  // The cipher is large, and most customers never need it: its code comes beside the key.
  const [answer, { decryptWithEncryptionKey }] = await Promise.all([
    request,
    import('./decryptWithEncryptionKey'),
  ]);
  const { donnees } = (await answer.json()) as ServerAnswer<{ clesession: string }>;
  return parseAnswer(decryptWithEncryptionKey(payload, donnees.clesession)) as Written<Content>;
};

/** The content of an answer, whether it came encrypted or not. */
export const decryptResponseWithCaract = async <Content>(
  answer: ServerAnswer,
): Promise<Either<TechnicalError, Written<Content>>> => {
  try {
    const { caract, donnees } = answer;
    return Either.right(
      caract?.chiffrement === true
        ? await decryptWithEncryptionKeyId(donnees as string, await getUniqueId(), caract.id_cle)
        : (donnees as Written<Content>),
    );
  } catch {
    return Either.left(new TechnicalError('decrypt error'));
  }
};
