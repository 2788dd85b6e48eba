import { Fetcher } from '@zq/core';
import { startAnew } from '@/links/startAnew';
import { endAtBank, endSession } from '@/shared/session/session';

/** Signs the customer out on this device. The stores are emptied when the entry screen mounts. */
export const signOut = async (): Promise<void> => {
  await endAtBank();
  Fetcher.setMode('sequential');
  startAnew({ cleanUp });
};

// The cookies are removed a second time, because the pages of the bank have closed only now. Their last answers
// can have brought the cookies back.
const cleanUp = () => endSession('resetAfterSignOut');
