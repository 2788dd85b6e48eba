import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';
import type { Procedure } from './stepUpDemand';

/** Name of the cookie. Scripts can access it, because the application itself removes it at a sign-out. */
export const SESSION_COOKIE = 'zqsession';

/** Levels of a session. The higher the level, the more the customer has proved who they are. */
export const LEVELS = {
  /** The bank only recognises the device, which anybody can hold. */
  device: 100,
  secretCode: 200,
  full: 300,
};

export type Session = {
  /** Value of the cookie. */
  id: string;
  /** Identifies the session in the log of requests, which must not show the cookie's value. */
  number: number;
  customer: Customer;
  /** Identifier that the customer's phone or browser sends. */
  device: string;
  /** Level that the session has reached. It is 0 once the session has ended. */
  level: number;
  /** Steps of the sign-in that the customer must still take, each with the procedures that it offers. */
  stepsLeft: Procedure[][];
  accountListRequests: number;
  /** Number of older operations that can still be loaded, by account. */
  operationsLeft: Map<string, number>;
  /** Account for which the bank gave each transaction id. An id is valid once. */
  transactionIds: Map<string, string>;
};

export class Sessions {
  private readonly sessions = new Map<string, Session>();
  private started = 0;

  /** Starts a session. If `before` is the customer's own, the new session takes over its state. */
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
