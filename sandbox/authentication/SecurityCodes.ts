import { randomInt } from 'node:crypto';
import type { Customer } from '../world/Customer';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
const CHARACTERS = `${LETTERS}23456789`;
const LENGTH = 6;
const LIFETIME_MS = 10 * 60_000;
const MOST_WRONG_CODES = 3;

export type Message = { to: string; text: string; code: string };

/** Codes that customers receive by SMS for one purpose, one at a time. */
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

  /** All codes that were sent are too old from now on. */
  expire() {
    this.sent.clear();
  }

  /** Why the code is refused, or nothing. An accepted code opens nothing more. */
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
