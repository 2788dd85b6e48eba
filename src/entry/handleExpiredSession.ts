import { AuthenticationQueueManager } from '@zq/authentication';
import { Modal } from '@zq/components';
import { ENV, Fetcher, RequestServiceBase, SessionManager, clearSessionCookies } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { OobSDKWrapper } from '@/authentication/out-of-band/OobSDKWrapper';
import { rootStore } from '@/store/access';

let cookiesCleared: Promise<void> = Promise.resolve();

/**
 * Nothing of an expired session may stay: neither its data nor a sign-in that it had begun, nor the cookies that would
 * open the accounts without a code. Settles once these are gone; all the rest is at once.
 */
export const handleExpiredSession = (): Promise<void> => {
  SessionManager.resetLastBackgroundTime();
  Fetcher.setMode('sequential');
  Modal.closeAll();
  forgetCustomer();
  OobSDKWrapper.invalidateCache();
  cookiesCleared = clearSessionCookies(ENV.zqSiteBaseUrl).catch((error: Error) =>
    crashlytics.recordError(error, 'handleExpiredSession#clearSessionCookies'),
  );
  return cookiesCleared;
};

/** For whoever comes while an expired session still ends. */
export const untilSessionEnded = (): Promise<void> => cookiesCleared;

type Departure = {
  emptying?: 'resetAll' | 'resetAfterSignOut' | 'resetForNewcomer';
  /** The next customer signs in already, and the request that waits for it is theirs. */
  isNextSigningIn?: boolean;
};

/** A customer is gone: nothing that was sent, held or loaded for them may reach whoever comes next. */
export const forgetCustomer = ({ emptying = 'resetAll', isNextSigningIn = false }: Departure = {}): void => {
  RequestServiceBase.abortAll();
  if (!isNextSigningIn) {
    AuthenticationQueueManager.clearRecovery();
  }
  rootStore()[emptying]();
};
