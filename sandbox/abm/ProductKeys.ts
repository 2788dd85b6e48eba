import { createCipheriv, createDecipheriv, createHmac, randomBytes } from 'node:crypto';
import type { Session } from '../authentication/Sessions';
import { success } from '../envelope';

/** Keys that encrypt the answers of the older back end (ABM). Each device and version has its own. */
export class ProductKeys {
  /** Like the real bank's versions, this one has characters that must be encoded in an address. */
  readonly version = 'v3+Kf/8=';
  /** Number of answers that will still be encrypted with a wrong key, so that no device can read them. */
  spoiled = 0;
  private readonly secret = randomBytes(32);

  keyOf(device: string, version: string): Buffer {
    return createHmac('sha256', this.secret)
      .update(JSON.stringify([device, version]))
      .digest();
  }

  /** Returns a successful answer whose content only the customer's device can read. */
  encrypted({ device }: Session, donnees: unknown) {
    const isSpoiled = this.spoiled > 0;
    if (isSpoiled) {
      this.spoiled--;
    }
    const vector = randomBytes(16);
    const key = isSpoiled ? randomBytes(32) : this.keyOf(device, this.version);
    const cipher = createCipheriv('aes-256-cbc', key, vector);
    const text = Buffer.concat([cipher.update(JSON.stringify(donnees)), cipher.final()]);
    const answer = success(Buffer.concat([randomBytes(4), vector, text]).toString('base64'));
    return { ...answer, caract: { ...answer.caract, chiffrement: true, id_cle: this.version } };
  }

  /** Returns the content as the customer's device reads it. */
  decrypted({ device }: Session, content: string): unknown {
    const octets = Buffer.from(content, 'base64');
    const cipher = createDecipheriv('aes-256-cbc', this.keyOf(device, this.version), octets.subarray(4, 20));
    return JSON.parse(Buffer.concat([cipher.update(octets.subarray(20)), cipher.final()]).toString());
  }
}
