import { showErrorModal } from '@zq/components';
import { UnansweredError, isConsumedError } from '@zq/core';
import { messageOf } from '@/payments/transfers/store/failures';
import { Routes } from '@/shared/navigation/routes';
import { leaveTunnelFor } from '../tunnelStack';

/** The recap keeps every choice: the customer can try again. */
export const showFailure = (error: Error): void => {
  if (!isConsumedError(error)) {
    showErrorModal({ message: messageOf(error) });
  }
};

/**
 * Why what was sent did not work. Only a refusal leaves the customer with a recap to send again: when no answer came,
 * they find behind the message the list that tells whether the bank has done it.
 */
export const showSendingFailure = (error: Error, forget: () => void): void => {
  if (error instanceof UnansweredError) {
    leaveTunnelFor(Routes.WeroOperations);
    forget();
  }
  showFailure(error);
};
