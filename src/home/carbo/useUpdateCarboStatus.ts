import { ToastMessage } from '@zq/components';
import {
  AbstractUserFriendlyError,
  Either,
  isConsumedError,
  serviceBuilder,
  isSignInMissing,
  type ServerAnswer,
} from '@zq/core';
import { cboHandleUnanswered } from '@/accounts/cboHandleError';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';

export const updateCarboStatusService = serviceBuilder.build<{ n10_nouveauStatus: number }, ServerAnswer>(
  { method: 'POST', endpoint: '/icd/cbo/data/update-campagne-carbo-authsec.json' },
  cboHandleUnanswered,
);

/** Returns `[update, isRunning]`. `update` changes the state of the service at the bank. */
export const useUpdateCarboStatus = () => {
  const { carboInfoDataStore } = useStores();
  return useTask(async (isWanted, status: number, onSuccess: () => void) => {
    const outcome = await updateCarboStatusService({ n10_nouveauStatus: status });
    const error = Either.isLeft(outcome) ? outcome.left : undefined;
    if (error && !isConsumedError(error)) {
      ToastMessage.show({ type: 'error', text1: sentenceOf(error) });
      return;
    }
    if (!error && isWanted()) {
      onSuccess();
    }
    if (!isSignInMissing(error)) {
      // Loads the state again, because the bank may have changed it even if no answer came.
      carboInfoDataStore.clear();
    }
  });
};

const sentenceOf = (error: Error) =>
  (error instanceof AbstractUserFriendlyError ? error.userFriendlyMessage : error.message) ||
  'Une erreur est survenue. Veuillez réessayer ultérieurement.';
