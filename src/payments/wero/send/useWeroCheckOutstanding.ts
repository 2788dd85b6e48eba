import { Either, useSingleRun } from '@zq/core';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import { showFailure } from '../components/showFailure';
import { weroCheckOutstandingService } from '../services/services';

/** [ask whether the customer may still send so much, whether the bank is being asked]. */
export const useWeroCheckOutstanding = () => {
  const isAtStep = useIsAtStep();
  return useSingleRun(async (amount: string, onAccepted: () => void) => {
    const outcome = await weroCheckOutstandingService({ an200_montant: amount });
    if (!isAtStep()) {
      return;
    }
    if (Either.isRight(outcome)) {
      onAccepted();
    } else {
      showFailure(outcome.left);
    }
  });
};
