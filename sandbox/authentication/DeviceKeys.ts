import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';

const LIFETIME_MS = 90 * 86_400_000;

/** Keys for the sign-in by biometrics. The bank gives them to customers who have signed their consent. */
export class DeviceKeys {
  private readonly consents = new Map<string, Customer>();
  private readonly keys = new Map<string, { customer: Customer; expiresAt: number }>();
  /** Reasons for which the next customers get no key, such as "forbidden_terminal". */
  readonly refusals: string[] = [];

  /** Returns the proof of the customer's consent, which their phone keeps. */
  agree(customer: Customer): string {
    const proof = randomUUID();
    this.consents.set(proof, customer);
    return proof;
  }

  /**
   * Returns a new key for a proof of consent, or the reason why there is none. The former
   * keys are then invalid.
   */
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

  /** Returns the customer of a key, or the reason why the key isn't valid. */
  find(token: string): { customer: Customer } | { raison: string } {
    const key = this.keys.get(token);
    if (!key) {
      return { raison: 'ktoken_invalid' };
    }
    return key.expiresAt < Date.now() ? { raison: 'ktoken_expired' } : { customer: key.customer };
  }
}
