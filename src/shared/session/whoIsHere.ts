import { rememberCustomer } from '@zq/core';

/** Until somebody has signed in, whoever holds the device opens pages for themselves. */
let isHere = () => false;

/** A customer has signed in with all that the bank asks for. They are here until they leave, or their session ends. */
export const noteCustomer = (): void => {
  isHere = rememberCustomer();
};

export const isSomebodyHere = (): boolean => isHere();
