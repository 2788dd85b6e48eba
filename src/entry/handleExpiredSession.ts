import { AuthenticationQueueManager } from '@zq/authentication';
import { Modal } from '@zq/components';
import { Fetcher, SessionManager } from '@zq/core';
import { OobSDKWrapper } from '@/authentication/out-of-band/OobSDKWrapper';
import { rootStore } from '@/store/access';

/** Nothing of an expired session may stay: neither its data nor a sign-in that it had begun. */
export const handleExpiredSession = (): void => {
  SessionManager.resetLastBackgroundTime();
  Fetcher.setMode('sequential');
  forgetCustomer();
  OobSDKWrapper.invalidateCache();
  Modal.closeAll();
};

export const forgetCustomer = (): void => {
  AuthenticationQueueManager.clearRecovery();
  rootStore().resetAll();
};
