import { Either } from '@zq/core';
import { useTask } from '@/shared/presence/useTask';
import { showFailure } from '../components/showFailure';
import { weroCheckOutstandingService } from '../services/services';

/** [ask whether the customer may still send so much, whether the bank is being asked]. */
export const useWeroCheckOutstanding = () =>
  useTask(async (isWanted, amount: string, onAccepted: () => void) => {
    const outcome = await weroCheckOutstandingService({ an200_montant: amount });
    if (!isWanted()) {
      return;
    }
    if (Either.isRight(outcome)) {
      onAccepted();
    } else {
      showFailure(outcome.left);
    }
  });
