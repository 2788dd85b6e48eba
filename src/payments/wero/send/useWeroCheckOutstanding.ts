import { Either } from '@zq/core';
import { useTask } from '@/shared/presence/useTask';
import { showFailure } from '../components/showFailure';
import { weroCheckOutstandingService } from '../services/services';

/**
 * Returns `[check, isRunning]`. `check` asks whether the customer may still send an amount, and then calls
 * `onAccepted`.
 */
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
