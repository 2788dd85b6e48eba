import { storage } from '@zq/core';

/** Without the customer's wish, nothing of their number stays on the phone. */
export const keepRememberMe = (rememberMe: boolean): void => {
  if (!rememberMe) {
    storage.User.removeItem('codeEtoile');
  }
  storage.User.setItem('rememberMe', rememberMe);
};
