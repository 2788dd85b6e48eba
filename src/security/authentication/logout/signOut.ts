import { Modal } from '@zq/components';
import { Fetcher, RequestServiceBase } from '@zq/core';
import { startAnew } from '@/links/arrival';
import { forgetCustomer } from '@/shared/session/forgetCustomer';
import { endSession, untilSessionEnded } from '@/shared/session/handleExpiredSession';

/** Signs the customer out on this device. The stores are emptied when the entry screen mounts. */
export const signOut = async (): Promise<void> => {
  RequestServiceBase.abortAll();
  endSession();
  await untilSessionEnded();
  Fetcher.setMode('sequential');
  startAnew({ cleanUp });
};

const cleanUp = () => {
  Modal.closeAll();
  forgetCustomer({ emptying: 'resetAfterSignOut' });
  // The pages of the bank have closed only now. Their last answers can have brought the cookies back.
  endSession();
};
