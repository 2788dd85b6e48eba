/*
 * Cancels an order in three steps: the bank checks it, the customer signs, and the cancellation is
 * sent with the signature. `sendSigned` gets the first step as `request` and the last as `send`.
 * Its outcome then decides whether the success page opens, an error is shown or the loaded order
 * is forgotten.
 */
import { Either, UnansweredError, useIsOnScreen, useSingleRun } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { ActionLevel } from '@/security/signature/signing';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import { openInTransfers } from '../rules/navigation';
import { cancellationCheckVupriService, cancellationValidateVupriService } from '../services/services';

const tracking = { route: 'VupriErrorActionDetail', action: 'annulation' } as const;

/** Has the cancellation of an order checked, signed and carried out. */
export const useCancellationOrder = () => {
  const { signatureStore, orderDetailVupriDataStore, resetAfterTransfer } = useStores();
  const isOnScreen = useIsOnScreen();

  const [cancelOrder, isLoading] = useSingleRun(async (an200_idVirement: string) => {
    const outcome = await signatureStore.sendSigned({
      request: async () => {
        const check = await cancellationCheckVupriService({ an200_idVirement });
        // The refusal has to be explained here, because the undefined returned below doesn't carry
        // the error any further.
        if (Either.isLeft(check)) {
          // Who has left meanwhile has given the cancellation up.
          if (isOnScreen()) {
            showModalMessageVupri(check.left, { tracking });
          }
          return undefined;
        }
        return { action_level: ActionLevel.NORMAL };
      },
      send: (signed) => {
        crashlytics.log('vupri - signature return data - execute cacellation');
        return cancellationValidateVupriService({ an200_idVirement, ...signed });
      },
      forgetChanged: resetAfterTransfer,
    });
    // Without an outcome there is neither a success nor an error to report, so the loaded order
    // stays.
    if (!outcome) {
      return;
    }
    const isCancelled = Either.isRight(outcome);
    if (isCancelled && isOnScreen()) {
      crashlytics.log('vupriSave OK - navigate to screen');
      // The next screen still reads the order as it was, and forgets it.
      openInTransfers(Routes.VupriDetailsTransferSuccess, { refSI: an200_idVirement });
      return;
    }
    // A success gets here only if the customer has left, so no next screen will forget the order.
    // Without an answer, the bank may still have cancelled it. After a plain refusal, the loaded
    // order stays.
    if (isCancelled || outcome.left instanceof UnansweredError) {
      orderDetailVupriDataStore.clearData({ an200_idVirement });
    }
    if (!isCancelled) {
      showModalMessageVupri(outcome.left, { tracking });
    }
  });

  return { cancelOrder, isLoading };
};
