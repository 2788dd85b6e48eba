import { createSessionCheck } from '@zq/core';

/** True while the customer who signed in last is still there. Before the first sign-in, there is nobody. */
let isHere = () => false;

/**
 * Remembers that a customer has signed in, with all that the bank asks for. They are here until they
 * leave or their session ends.
 */
export const noteCustomer = (): void => {
  isHere = createSessionCheck();
};

export const isSomebodyHere = (): boolean => isHere();
