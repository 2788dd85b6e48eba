import { Modal } from '@zq/components';
import { ENV, Fetcher, SessionManager, clearSessionCookies, takeBackFromBank } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { forgetCustomer } from './forgetCustomer';
import { forgetNewcomer } from './whoIsHere';

let cookiesCleared: Promise<void> = Promise.resolve();

/**
 * Removes the cookies that would open the accounts without a code, once `before` has ended. This takes a
 * moment, see `untilSessionEnded`.
 */
export const endSession = (before: Promise<unknown> = Promise.resolve()): void => {
  forgetNewcomer();
  cookiesCleared = before
    .then(() => clearSessionCookies(ENV.zqSiteBaseUrl))
    .catch((error: Error) => crashlytics.recordError(error, 'endSession'));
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
