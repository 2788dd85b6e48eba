import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';

const LIFETIME_MS = 90 * 86_400_000;

/** Keys that a phone releases to its owner alone, given to customers who agreed to that. */
export class DeviceKeys {
  private readonly consents = new Map<string, Customer>();
  private readonly keys = new Map<string, { customer: Customer; expiresAt: number }>();
  /** Why the next customers who should get a key get none ("forbidden_terminal"). */
  readonly refusals: string[] = [];

  /** Gives the proof of the customer's consent, which their phone keeps. */
  agree(customer: Customer): string {
    const proof = randomUUID();
    this.consents.set(proof, customer);
    return proof;
  }

  /** What a sign-in answers to a proof of consent: a new key, in place of the former ones. */
  renew(customer: Customer, proof: string) {
    const refusal = this.refusals.shift();
    if (refusal) {
      return { status: refusal };
    }
    if (this.consents.get(proof) !== customer) {
      return { status: 'pdc_invalid' };
    }
    this.revoke(customer);
    const token = randomUUID();
    const expiresAt = Date.now() + LIFETIME_MS;
    this.keys.set(token, { customer, expiresAt });
    return { status: 'ok', token, metadata: { exp_date: expiresAt } };
  }

  revoke(customer: Customer) {
    this.keys.forEach((key, token) => {
      if (key.customer === customer) {
        this.keys.delete(token);
      }
    });
  }

  /** Whom a key stands for, or why it stands for nobody. */
  find(token: string): { customer: Customer } | { raison: string } {
    const key = this.keys.get(token);
    if (!key) {
      return { raison: 'ktoken_invalid' };
    }
    return key.expiresAt < Date.now() ? { raison: 'ktoken_expired' } : { customer: key.customer };
  }
}
