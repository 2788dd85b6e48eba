import { cbc } from '@noble/ciphers/aes.js';
import { getUniqueId } from '@zq/platform';
import { ENV } from '../env';
import { TechnicalError } from '../errors';
import { Either } from '../result';
import { Fetcher, type ServerAnswer } from '../transport';

const VECTOR_START = 4;
const TEXT_START = 20;

/** Both come in Base64. Throws when they don't belong together. */
export const decryptWithEncryptionKey = (payload: string, sessionKey: string): string => {
  const octets = toOctets(payload);
  const cipher = cbc(toOctets(sessionKey), octets.subarray(VECTOR_START, TEXT_START));
  return new TextDecoder('utf-8', { fatal: true }).decode(cipher.decrypt(octets.subarray(TEXT_START)));
};

/** Asks for the key of this device and version each time: it is kept nowhere. */
export const decryptWithEncryptionKeyId = async <Content>(
  payload: string,
  deviceId: string,
  keyId: string,
): Promise<Content> => {
  // The bank reads the device's identifier as it stands. No interceptor may act on this answer.
  const answer = await Fetcher.fetch(
    `${ENV.zqSiteBaseUrl}/sec/getclesession.json?dpe=${deviceId}&idversion=${encodeURIComponent(keyId)}`,
  );
  const { donnees } = (await answer.json()) as ServerAnswer<{ clesession: string }>;
  return JSON.parse(decryptWithEncryptionKey(payload, donnees.clesession)) as Content;
};

/** The content of an answer, whether it came encrypted or not. */
export const decryptResponseWithCaract = async <Content>(
  answer: ServerAnswer,
): Promise<Either<TechnicalError, Content>> => {
  try {
    const { caract, donnees } = answer;
    return Either.right(
      caract?.chiffrement === true
        ? await decryptWithEncryptionKeyId<Content>(donnees as string, await getUniqueId(), caract.id_cle)
        : (donnees as Content),
    );
  } catch {
    return Either.left(new TechnicalError('decrypt error'));
  }
};

const toOctets = (base64: string) => Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
