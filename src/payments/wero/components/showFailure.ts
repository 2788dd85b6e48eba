import { showErrorModal } from '@zq/components';
import { isConsumedError } from '@zq/core';
import { messageOf } from '@/payments/common/messageOf';

/** Shows the message of an error, unless the customer has already seen it. */
export const showFailure = (error: Error): void => {
  if (!isConsumedError(error)) {
    showErrorModal({ message: messageOf(error) });
  }
};
