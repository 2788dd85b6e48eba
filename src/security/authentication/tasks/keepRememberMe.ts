import { storage } from '@zq/core';

/** Stores whether the phone may remember the customer's number. If not, deletes the number. */
export const keepRememberMe = (rememberMe: boolean): void => {
  if (!rememberMe) {
    storage.User.removeItem('codeEtoile');
  }
  storage.User.setItem('rememberMe', rememberMe);
};
