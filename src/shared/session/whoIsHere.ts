import { createSessionCheck } from '@zq/core';

/** Customer who signed in last. Before the first sign-in, there is nobody. */
let customer = {
  isThere: () => false,
  /**
   * True if they have left a sign-in and are back on their pages. They are still signed in, but nobody has proved
   * since that the phone is in the same hands.
   */
  isDoubted: false,
};

/**
 * Tells whether the bank has named the person who is signing in. Their session can already be open there.
 * Undefined if nobody is signing in.
 */
let isNewcomerNamed: (() => boolean) | undefined;

/**
 * Remembers that a customer has completed a sign-in. `isSomebodyHere` returns true until the session
 * ends.
 */
export const noteCustomer = (): void => {
  customer = { isThere: createSessionCheck(), isDoubted: false };
  isNewcomerNamed = undefined;
};

export const isSomebodyHere = (): boolean => customer.isThere();

/** Notes that the customer has left a sign-in, by a link or by the browser's arrow. */
export const doubtCustomer = (): void => {
  customer.isDoubted = true;
};

export const isCustomerDoubted = (): boolean => isSomebodyHere() && customer.isDoubted;

/** Notes that somebody signs in. `isNamed` returns true once the bank has named them. */
export const noteNewcomer = (isNamed: () => boolean): void => {
  isNewcomerNamed = isNamed;
};

/** Notes that the session of a newcomer has ended, or has never begun. */
export const forgetNewcomer = (): void => {
  isNewcomerNamed = undefined;
};

/**
 * True if the session at the bank may belong to somebody whom the bank hasn't named. The open pages can still
 * be those of another customer.
 */
export const isNewcomerAtBank = (): boolean => isNewcomerNamed?.() === false;
