/*
 * Stops a permanent transfer once the customer has signed, without asking the bank for a check
 * first. The inner function signs, sends and deals with the outcome. The returned one wraps it, so
 * that `isLoading` covers the whole run.
 */
import { Either, UnansweredError, useIsOnScreen } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useState } from 'react';
import { ActionLevel } from '@/security/signature/signing';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import { openInTransfers } from '../rules/navigation';
import { cancellationViperOrder } from '../services/services';

const tracking = { route: 'VupriErrorActionDetail', action: 'arret' } as const;

/** Has the stop of a permanent transfer signed and carried out. */
export const useStopViperOrder = () => {
  const { signatureStore, ordersListVupriDataStore, orderDetailVupriDataStore } = useStores();
  const isOnScreen = useIsOnScreen();
  const [isLoading, setIsLoading] = useState(false);

  const stopViperOrder = async (an200_idVirement: string) => {
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: (signed) => {
        crashlytics.log('vupri - signature return data - execute cancellation viper');
        return cancellationViperOrder({ an200_idVirement, ...signed });
      },
      // Drops the whole list, because it still holds the order with its status from before the
      // stop.
      forgetChanged: () => ordersListVupriDataStore.clear(),
    });
    // No outcome means nothing to report. The wrapper below still ends the loading state.
    if (!outcome) {
      return;
    }
    const isStopped = Either.isRight(outcome);
    if (isStopped && isOnScreen()) {
      crashlytics.log('vupriCancel OK - navigate to screen');
      // The next screen still reads the order as it was, and forgets it.
      openInTransfers(Routes.VupriDetailsTransferSuccess, { refSI: an200_idVirement });
      return;
    }
    // Forgets the order if the customer has left before the success page could do so, or if the
    // missing answer leaves open whether the stop went through.
    if (isStopped || outcome.left instanceof UnansweredError) {
      orderDetailVupriDataStore.clearData({ an200_idVirement });
    }
    if (!isStopped) {
      showModalMessageVupri(outcome.left, { tracking });
    }
  };

  return {
    isLoading,
    stopViperOrder: async (refSI: string) => {
      setIsLoading(true);
      try {
        await stopViperOrder(refSI);
      } finally {
        // Stands in `finally` so that a thrown error can't leave `isLoading` true. The error still
        // reaches the caller.
        setIsLoading(false);
      }
    },
  };
};
