import { Either, type ServerAnswer, type Service } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { followOrder, nameTransfer } from '@/payments/common/followOrder';
import { openInTransfers } from '@/payments/common/navigation';
import { useIsWaiting, useChangeRunner } from '@/payments/common/useChange';
import { ActionLevel, type SignedParams } from '@/security/signature/signing';
import { Routes } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import type { OrderDetail } from '../services/records';
import {
  cancellationCheckVupriService,
  cancellationValidateVupriService,
  cancellationViperOrder,
} from '../services/services';
import { closeSteps } from './closeSteps';
import { useOrder } from './useOrder';

type Order = { an200_idVirement: string };

type End = {
  /** Name of the action in the analytics of its errors. */
  action: string;
  participle: 'annulé' | 'arrêté';
  /** Asks the bank whether the order can still be ended. */
  check?: Service<Order, ServerAnswer>;
  send: Service<Order & SignedParams, ServerAnswer>;
  /** Lines for the crash reports, before the request and after it. */
  lines: readonly [sending: string, done: string];
};

const cancellation: End = {
  action: 'annulation',
  participle: 'annulé',
  check: cancellationCheckVupriService,
  send: cancellationValidateVupriService,
  lines: ['vupri - signature return data - execute cacellation', 'vupriSave OK - navigate to screen'],
};

const stop: End = {
  action: 'arret',
  participle: 'arrêté',
  send: cancellationViperOrder,
  lines: [
    'vupri - signature return data - execute cancellation viper',
    'vupriCancel OK - navigate to screen',
  ],
};

/** Returns `[cancel, isLoading]` for an order that hasn't been carried out yet. */
export const useCancellationOrder = (refSI: string, order: OrderDetail) =>
  useOrderEnd(cancellation, refSI, order, useStores().resetAfterTransfer);

/**
 * Returns `[stop, isLoading]` for a permanent transfer. `isLoading` is also true while a change of it is on
 * its way to the bank.
 */
export const useStopViperOrder = (refSI: string, order: OrderDetail) => {
  const { ordersListVupriDataStore } = useStores();
  return useOrderEnd(stop, refSI, order, () => ordersListVupriDataStore.clear());
};

const useOrderEnd = (
  { action, participle, check, send, lines }: End,
  refSI: string,
  { montantToDisplay, libelleBeneficiaireToDisplay }: OrderDetail,
  forgetChanged: () => void,
) => {
  const { signatureStore } = useStores();
  /** `readAnew` makes the page read the order again, because it may have changed at the bank. */
  const { change, forget: readAnew } = useOrder(refSI);
  const isWaiting = useIsWaiting(change);
  const run = useChangeRunner(change);

  const [end, isLoading] = useTask((isWanted) => {
    const order = { an200_idVirement: refSI };
    const explain = (error: Error) =>
      showModalMessageVupri(error, { tracking: { route: 'VupriErrorActionDetail', action } });

    return run(async (noteSent) => {
      const outcome = await signatureStore.sendSigned({
        request: async () => {
          const answer = await check?.(order);
          if (answer && Either.isLeft(answer)) {
            if (isWanted(answer)) {
              readAnew();
            }
            return answer;
          }
          return Either.right({ action_level: ActionLevel.NORMAL });
        },
        send: (signed) => {
          crashlytics.log(lines[0]);
          noteSent();
          return send({ ...order, ...signed });
        },
        forgetChanged: (isRefused) => {
          forgetChanged();
          if (isRefused) {
            readAnew();
          }
        },
      });
      followOrder(outcome, {
        name: nameTransfer(montantToDisplay, libelleBeneficiaireToDisplay),
        participle,
        list: 'le suivi de vos virements',
        isAtStep: isWanted,
        done: () => {
          crashlytics.log(lines[1]);
          // Keeps the loaded order, because the next screen shows it as it was. That screen clears it.
          openInTransfers(Routes.VupriDetailsTransferSuccess, { refSI });
        },
        refused: explain,
        unanswered: (error) => {
          readAnew();
          explain(error);
        },
        forget: () => {
          readAnew();
          // Closes the steps that change the order, because it may have ended.
          closeSteps(refSI);
        },
      });
    });
  });
  return [end, isLoading || isWaiting] as const;
};
