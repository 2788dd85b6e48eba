import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';
import type { Procedure } from './stepUpDemand';

/** Scripts may read it: signing out clears it on the device too. */
export const SESSION_COOKIE = 'zqsession';

/** How sure the bank is of who asks. */
export const LEVELS = {
  /** It knows the device, which can be in anybody's hands. */
  device: 100,
  secretCode: 200,
  full: 300,
};

export type Session = {
  /** Value of the cookie. */
  id: string;
  /** Tells sessions apart in the request log, where the cookie's value has no place. */
  number: number;
  customer: Customer;
  /** What the customer's phone or browser calls itself. */
  device: string;
  /** Zero once the session has ended. */
  level: number;
  /** Steps that the customer must still take before the session counts in full, with the procedures that each offers. */
  stepsLeft: Procedure[][];
  accountListRequests: number;
  /** For each account, how many operations older batches can still bring. */
  operationsLeft: Map<string, number>;
  /** Each serves once, for the account that it was given for. */
  transactionIds: Map<string, string>;
};

export class Sessions {
  private readonly sessions = new Map<string, Session>();
  private started = 0;

  /** A customer who comes back after their session has ended goes on where they were. */
  signIn(customer: Customer, before?: Session, level = LEVELS.full): Session {
    if (before?.customer !== customer) {
      customer.accounts.forEach((account) => account.beginSession());
    }
    const session: Session = {
      number: ++this.started,
      device: '',
      accountListRequests: 0,
      operationsLeft: new Map(),
      transactionIds: new Map(),
      ...(before?.customer === customer && before),
      id: randomUUID(),
      customer,
      level,
      stepsLeft: [],
    };
    if (before) {
      this.sessions.delete(before.id);
    }
    this.sessions.set(session.id, session);
    return session;
  }

  find(id: string | undefined): Session | undefined {
    return id === undefined ? undefined : this.sessions.get(id);
  }

  endAll() {
    this.sessions.forEach((session) => {
      session.level = 0;
    });
  }

  forget(session: Session) {
    this.sessions.delete(session.id);
  }
}
