import { randomInt } from 'node:crypto';
import type { Customer } from '../world/Customer';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
const CHARACTERS = `${LETTERS}23456789`;
const LENGTH = 6;
const LIFETIME_MS = 10 * 60_000;
const MOST_WRONG_CODES = 3;

export type Message = { to: string; text: string; code: string };

/** Codes that the bank sends by SMS for one purpose. Only the latest code of a customer is valid. */
export class SecurityCodes {
  private readonly sent = new Map<Customer, { code: string; sentAt: number; wrongCodes: number }>();

  constructor(
    private readonly messages: Message[],
    private readonly name: string,
  ) {}

  send(customer: Customer) {
    const code = draw(LETTERS) + Array.from({ length: LENGTH - 1 }, () => draw(CHARACTERS)).join('');
    this.sent.set(customer, { code, sentAt: Date.now(), wrongCodes: 0 });
    this.messages.push({
      to: customer.securityPhone,
      text: `Votre ${this.name} est ${code}. Ne le communiquez à personne.`,
      code,
    });
  }

  /** Makes all codes that were sent expire. */
  expire() {
    this.sent.clear();
  }

  /**
   * Returns the reason why a code is refused, or undefined if it is right. A right code is valid only once.
   */
  refusalOf(customer: Customer, code: string): string | undefined {
    const sent = this.sent.get(customer);
    if (!sent || Date.now() - sent.sentAt > LIFETIME_MS) {
      return '4034';
    }
    if (code === sent.code) {
      this.sent.delete(customer);
      return undefined;
    }
    sent.wrongCodes++;
    if (sent.wrongCodes < MOST_WRONG_CODES) {
      return '4031';
    }
    this.sent.delete(customer);
    return 'csa_bloque';
  }
}

const draw = (characters: string) => characters[randomInt(characters.length)];
