import { cbc } from '@noble/ciphers/aes.js';

const VECTOR_START = 4;
const TEXT_START = 20;

/** Decrypts a text. Text and key are in Base64. Throws if they don't belong together. */
export const decryptWithEncryptionKey = (payload: string, sessionKey: string): string => {
  const octets = toOctets(payload);
  const cipher = cbc(toOctets(sessionKey), octets.subarray(VECTOR_START, TEXT_START));
  return new TextDecoder('utf-8', { fatal: true }).decode(cipher.decrypt(octets.subarray(TEXT_START)));
};

const toOctets = (base64: string) => Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
