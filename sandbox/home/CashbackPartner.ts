import { randomBytes } from 'node:crypto';
import type { Customer } from '../world/Customer';

/** Money that a customer has earned by purchases, in cents. */
export type Kitty = {
  available: number;
  /** Amount that the shops must still confirm. */
  awaiting?: number;
  /** Day on which the customer left the service. */
  leftOn?: string;
};

/**
 * Partner that manages the kitties. It only knows customers by the keys that the bank has created for them.
 */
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
