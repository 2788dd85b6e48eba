import { createSessionCheck } from '@zq/core';

/** True while the customer who signed in last is still there. Before the first sign-in, there is nobody. */
let isHere = () => false;

/**
 * Remembers that a customer has completed a sign-in. `isSomebodyHere` returns true until the session
 * ends.
 */
export const noteCustomer = (): void => {
  isHere = createSessionCheck();
};

export const isSomebodyHere = (): boolean => isHere();
