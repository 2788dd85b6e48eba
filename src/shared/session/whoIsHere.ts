import { createSessionCheck } from '@zq/core';

/** True while the customer who signed in last is still there. Before the first sign-in, there is nobody. */
let isHere = () => false;
let isDoubted = false;
let isStrangerAtBank = () => false;

/**
 * Remembers that a customer has completed a sign-in. `isSomebodyHere` returns true until the session
 * ends.
 */
export const noteCustomer = (): void => {
  isHere = createSessionCheck();
  isDoubted = false;
  forgetNewcomer();
};

export const isSomebodyHere = (): boolean => isHere();

/**
 * Notes that the customer has left a sign-in by a link. They are still signed in, but nobody has proved since
 * that the phone is in the same hands.
 */
export const doubtCustomer = (): void => {
  isDoubted = true;
};

/** True if the customer who is signed in has not proved who they are since `doubtCustomer`. */
export const isCustomerDoubted = (): boolean => isHere() && isDoubted;

/**
 * Notes that somebody signs in whom the bank may not name until a further step. Once it has accepted their
 * code, the session at the bank is theirs, even while another customer's pages are open.
 */
export const noteNewcomer = (isNamed: () => boolean): void => {
  isStrangerAtBank = () => !isNamed();
};

/** Notes that the session of a newcomer has ended, or has never begun. */
export const forgetNewcomer = (): void => {
  isStrangerAtBank = () => false;
};

/** True if the session at the bank may belong to somebody whom the bank hasn't named. */
export const isNewcomerAtBank = (): boolean => isStrangerAtBank();
