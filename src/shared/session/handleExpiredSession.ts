import { Modal } from '@zq/components';
import { ENV, Fetcher, SessionManager, clearSessionCookies, takeBackFromBank } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { crashlytics } from '@zq/platform';
import { forgetCustomer } from './forgetCustomer';

let cookiesCleared: Promise<void> = Promise.resolve();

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
  cookiesCleared = takeBackFromBank()
    .then(() => clearSessionCookies(ENV.zqSiteBaseUrl))
    .catch((error: Error) => crashlytics.recordError(error, 'handleExpiredSession#clearSessionCookies'));
};

/** Nobody goes on before the cookies of an expired session are gone. */
export const untilSessionEnded = (): Promise<void> => cookiesCleared;
