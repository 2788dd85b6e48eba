import { getUniqueId } from '@zq/platform';
import { ENV } from '../env';
import { TechnicalError, recordFault } from '../errors';
import { Either } from '../result';
import type { Written } from '../services/ServiceBuilder';
import { Fetcher, parseAnswer, type ServerAnswer } from '../transport';

/**
 * Decrypts a text with a key for this device and version. The key is requested each time and never stored.
 */
export const decryptWithEncryptionKeyId = async <Content>(
  payload: string,
  deviceId: string,
  keyId: string,
): Promise<Written<Content>> => {
  // The bank needs the device's identifier unencoded. `Fetcher` sends this, because no interceptor may act on
  // the answer.
  const request = Fetcher.fetch(
    `${ENV.zqSiteBaseUrl}/sec/getclesession.json?dpe=${deviceId}&idversion=${encodeURIComponent(keyId)}`,
  );
  // The code of the cipher is large, and most customers never need it. So it loads only now, while the key is
  // on its way.
  const [answer, { decryptWithEncryptionKey }] = await Promise.all([
    request,
    import('./decryptWithEncryptionKey'),
  ]);
  // Throws if the bank refuses the key. Like all refusals, this stays out of the crash reports.
  const { clesession } = ((await answer.json()) as ServerAnswer<{ clesession: string }>).donnees;
  try {
    return parseAnswer(decryptWithEncryptionKey(payload, clesession)) as Written<Content>;
  } catch (cause) {
    // The bank has delivered the key and the content, and knows of no failure. Only this report says why the
    // customer sees nothing.
    recordFault('An encrypted answer does not fit its key', cause, 'decryptWithEncryptionKeyId');
    throw cause;
  }
};

/** Returns the content of an answer, and decrypts it if necessary. */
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
