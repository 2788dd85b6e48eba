import { randomBytes } from 'node:crypto';
import type { Account } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Customer } from '../world/Customer';

/** Content of a QR code that somebody shows. */
export type Code = {
  id: string;
  customer: Customer;
  account: Account;
  /** Requested amount. A code that only names its owner has none. */
  amount?: Cents;
  isPaid?: boolean;
};

const ADDRESS = 'https://wero.example/partage/';

/** QR codes that customers show to others, who scan them. */
export class Codes {
  private readonly known = new Map<string, Code>();

  /** Creates a code and returns its text. */
  make(code: Omit<Code, 'id'>): string {
    const id = randomBytes(12).toString('hex');
    this.known.set(id, { ...code, id });
    return ADDRESS + id;
  }

  read(text: string): Code | undefined {
    return text.startsWith(ADDRESS) ? this.find(text.slice(ADDRESS.length)) : undefined;
  }

  find(id: string | null): Code | undefined {
    const code = this.known.get(id ?? '');
    return code?.isPaid ? undefined : code;
  }
}

/** Request for money that hasn't been paid yet. `form` contains the fields that were sent. */
export type Demand = {
  id: string;
  customer: Customer;
  /** Missing for people of other banks. */
  payer?: Customer;
  form: Record<string, string>;
};
