import { showErrorModal } from '@zq/components';
import { isConsumedError } from '@zq/core';
import { messageOf } from '@/payments/common/messageOf';

/** The recap keeps every choice: the customer can try again. */
export const showFailure = (error: Error): void => {
  if (!isConsumedError(error)) {
    showErrorModal({ message: messageOf(error) });
  }
};
