import { Modal } from '@zq/components';
import { ENV, Fetcher, SessionManager, clearSessionCookies, takeBackFromBank } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { forgetCustomer } from './forgetCustomer';

let cookiesCleared: Promise<void> = Promise.resolve();

/** Removes the cookies that would open the accounts without a code. This takes a moment, see `untilSessionEnded`. */
export const endSession = (before: Promise<unknown> = Promise.resolve()): void => {
  cookiesCleared = before
    .then(() => clearSessionCookies(ENV.zqSiteBaseUrl))
    .catch((error: Error) => crashlytics.recordError(error, 'endSession'));
};

/**
 * Nothing of an expired session may stay: neither its data nor a sign-in that it had begun, nor what waits at the bank for
 * its customer, nor the cookies that would open the accounts without a code. These take a moment, see `untilSessionEnded`.
 */
export const handleExpiredSession = (): void => {
  SessionManager.resetLastBackgroundTime();
  Fetcher.setMode('sequential');
  Modal.closeAll();
  forgetCustomer();
  OobSDKWrapper.invalidateCache();
  endSession(takeBackFromBank());
};

/** Nobody goes on before the cookies of an ended session are gone. */
export const untilSessionEnded = (): Promise<void> => cookiesCleared;
