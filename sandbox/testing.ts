import { Fetcher } from '@zq/core';
import { SESSION_COOKIE } from './authentication/Sessions';
import { createBank } from './bank';
import { CookieJar } from './CookieJar';
import { DROPPED, type Fault } from './switches/Faults';

type Connection = {
  /** How many operations one answer holds at most. */
  operationsPerBatch?: number;
};

/**
 * Gives the transport a bank of its own, without a network and with nobody signed in. Paths are named by their
 * end ("liste-prestations-authsec.json"); an empty path means all of them.
 */
export const connectToBank = ({ operationsPerBatch }: Connection = {}) => {
  const bank = createBank();
  const cookies = new CookieJar();
  if (operationsPerBatch) {
    bank.world.operationsPerBatch = operationsPerBatch;
  }

  Fetcher.overrideDefaultFetcher(async (request, options) => {
    const sent = new Request(request, options);
    sent.headers.set('Cookie', cookies.toHeader());
    const response = await bank.fetch(sent);
    if (response.headers.has(DROPPED)) {
      throw new TypeError('Network request failed');
    }
    cookies.keep(response);
    return response;
  });

  return {
    bank,
    cookies,
    /** The customer is signed in at once, without the keypad. */
    signIn: (customerNumber: string) => {
      const customer = bank.world.customer(customerNumber);
      if (!customer) {
        throw new Error(`The bank has no customer ${customerNumber}`);
      }
      const before = bank.world.sessions.find(cookies.getAll()[SESSION_COOKIE]);
      cookies.set(SESSION_COOKIE, bank.world.sessions.signIn(customer, before).id);
      return customer;
    },
    signOut: () => cookies.clear(SESSION_COOKIE),
    /** The next request of a signed-in customer meets a step-up demand. */
    endSession: () => bank.world.sessions.endAll(),
    log: (path?: string) => bank.log.read(path),
    fail: (path: string, fault?: Fault) => bank.faults.fail(path, fault),
    delay: (path: string, ms: number) => bank.faults.delay(path, ms),
    /** Keeps the answers back until the function that it gives is called. */
    hold: (path: string) => bank.faults.hold(path),
  };
};
