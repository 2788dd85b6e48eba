import { randomBytes } from 'node:crypto';
import type { Customer } from '../world/Customer';

/** What a customer has earned, in cents. */
export type Kitty = {
  available: number;
  /** The shops have still to confirm it. */
  awaiting?: number;
  /** The customer has left the service on that day. */
  leftOn?: string;
};

/** Keeps the kitties. It knows customers by the keys that the bank gave out for them, and nobody else. */
export class CashbackPartner {
  private readonly customers = new Map<string, Customer>();

  giveKey(customer: Customer): string {
    const key = randomBytes(16).toString('base64');
    this.customers.set(key, customer);
    return key;
  }

  kittyOf(key: string): Kitty | null {
    return this.customers.get(key)?.kitty ?? null;
  }
}
