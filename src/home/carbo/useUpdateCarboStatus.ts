import { ToastMessage } from '@zq/components';
import {
  AbstractUserFriendlyError,
  ConsumedError,
  Either,
  TechnicalError,
  isConsumedError,
  rememberCustomer,
  serviceBuilder,
  tuple,
  type ServerAnswer,
} from '@zq/core';
import { useState } from 'react';
import { cboHandleError } from '@/accounts/cboHandleError';
import { useStores } from '@/shared/store/access';

export const updateCarboStatusService = serviceBuilder.build<{ n10_nouveauStatus: number }, ServerAnswer>(
  { method: 'POST', endpoint: '/icd/cbo/data/update-campagne-carbo-authsec.json' },
  (failure) => (failure ? cboHandleError(failure) : new ConsumedError(new TechnicalError())),
);

/** Gives what asks the bank for the service, and whether that is under way. */
export const useUpdateCarboStatus = () => {
  const { carboInfoDataStore } = useStores();
  const [isLoading, setIsLoading] = useState(false);

  const updateStatus = async (status: number, onSuccess: () => void) => {
    const isStillThere = rememberCustomer();
    setIsLoading(true);
    const outcome = await updateCarboStatusService({ n10_nouveauStatus: status });
    if (isStillThere()) {
      if (Either.isRight(outcome)) {
        onSuccess();
        carboInfoDataStore.clear();
      } else if (isConsumedError(outcome.left)) {
        // Without an answer only the bank knows whether the service runs now.
        carboInfoDataStore.clear();
      } else {
        ToastMessage.show({ type: 'error', text1: sentenceOf(outcome.left) });
      }
    }
    setIsLoading(false);
    return outcome;
  };
  return tuple(updateStatus, isLoading);
};

const sentenceOf = (error: Error) =>
  (error instanceof AbstractUserFriendlyError ? error.userFriendlyMessage : error.message) ||
  'Une erreur est survenue. Veuillez réessayer ultérieurement.';
