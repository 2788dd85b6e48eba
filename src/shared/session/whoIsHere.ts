import { createSessionCheck } from '@zq/core';

/** True while the customer who signed in last is still there. Before the first sign-in, there is nobody. */
let isHere = () => false;
let isDoubted = false;

/**
 * Remembers that a customer has completed a sign-in. `isSomebodyHere` returns true until the session
 * ends.
 */
export const noteCustomer = (): void => {
  isHere = createSessionCheck();
  isDoubted = false;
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
