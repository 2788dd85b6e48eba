import { Modal } from '@zq/components';
import {
  ENV,
  Fetcher,
  RequestServiceBase,
  SessionManager,
  clearSessionCookies,
  takeBackFromBank,
} from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { forgetCustomer } from './forgetCustomer';
import { forgetNewcomer, isSomebodyHere } from './whoIsHere';

let cookiesCleared: Promise<void> = Promise.resolve();

/**
 * Removes the cookies that would open the accounts without a code, once `before` has ended. This takes a
 * moment, see `untilSessionEnded`.
 */
export const endSession = (before?: Promise<unknown>): void => {
  forgetNewcomer();
  const clear = () => clearSessionCookies(ENV.zqSiteBaseUrl);
  // Without `before`, all requests wait from this call on.
  const cleared = (before ? before.then(clear) : clear()).catch((error: Error) =>
    crashlytics.recordError(error, 'endSession'),
  );
  const earlier = cookiesCleared;
  cookiesCleared = cleared.then(() => earlier);
};

/**
 * Ends a session that nobody has opened by a sign-in since the start of the program. A late answer can bring
 * back the session of somebody who has gone. Returns true if nobody is signed in.
 */
export const endStrangeSession = async (): Promise<boolean> => {
  if (isSomebodyHere()) {
    return false;
  }
  RequestServiceBase.abortAll({ exceptUnheard: true });
  endSession();
  await untilSessionEnded();
  return true;
};

/**
 * Ends an expired session. Clears the customer's data, a sign-in that they had begun, what waits at the bank
 * for their decision, and their cookies. The last two take a moment, see `untilSessionEnded`.
 */
export const handleExpiredSession = (): void => {
  SessionManager.resetLastBackgroundTime();
  Fetcher.setMode('sequential');
  Modal.closeAll();
  forgetCustomer();
  OobSDKWrapper.invalidateCache();
  endSession(takeBackFromBank());
};

/**
 * Resolves once the cookies of an ended session are removed. Wait for this before you go
 * on for another customer.
 */
export const untilSessionEnded = (): Promise<void> => cookiesCleared;
