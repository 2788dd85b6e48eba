import { randomBytes } from 'node:crypto';
import type { Account } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Customer } from '../world/Customer';

/** What stands behind a code that somebody shows. */
export type Code = {
  id: string;
  customer: Customer;
  account: Account;
  /** Of a demand; a code that only names its owner has none. */
  amount?: Cents;
  isPaid?: boolean;
};

const ADDRESS = 'https://wero.example/partage/';

/** The codes that customers can have scanned. */
export class Codes {
  private readonly known = new Map<string, Code>();

  /** Gives the text of the code. */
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

/** Money that a customer has asked somebody for, who has not paid yet; `form` is what was sent. */
export type Demand = {
  id: string;
  customer: Customer;
  /** Nobody for people of other banks. */
  payer?: Customer;
  form: Record<string, string>;
};
