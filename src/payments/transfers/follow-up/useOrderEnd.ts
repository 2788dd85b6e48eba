import { Either, type ServerAnswer, type Service } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { followOrder, nameTransfer } from '@/payments/common/followOrder';
import { openInTransfers } from '@/payments/common/navigation';
import { useIsWaiting, useSender } from '@/payments/common/useChange';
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
  /** How the events of its errors name it. */
  action: string;
  participle: 'annulé' | 'arrêté';
  /** Tells whether it is possible still. */
  check?: Service<Order, ServerAnswer>;
  send: Service<Order & SignedParams, ServerAnswer>;
  /** For the crash reports: before the request, and after it. */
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

/** [take back an order that has not left yet, whether that is under way] */
export const useCancellationOrder = (refSI: string, order: OrderDetail) =>
  useOrderEnd(cancellation, refSI, order, useStores().resetAfterTransfer);

/** [stop a permanent transfer, whether that or a change of it is under way] */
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
  /** What is on screen may no longer be so. */
  const { change, forget: readAnew } = useOrder(refSI);
  const isWaiting = useIsWaiting(change);
  const run = useSender(change);

  const [end, isLoading] = useTask((isWanted) => {
    const order = { an200_idVirement: refSI };
    const explain = (error: Error) =>
      showModalMessageVupri(error, { tracking: { route: 'VupriErrorActionDetail', action } });

    return run(async (noteSent) => {
      const outcome = await signatureStore.sendSigned({
        request: async () => {
          const answer = await check?.(order);
          if (!answer || Either.isRight(answer)) {
            return { action_level: ActionLevel.NORMAL };
          }
          // Who has left meanwhile has given it up.
          if (isWanted(answer)) {
            readAnew();
            explain(answer.left);
          }
          return undefined;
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
          // The next screen still reads the order as it was, and forgets it.
          openInTransfers(Routes.VupriDetailsTransferSuccess, { refSI });
        },
        refused: explain,
        unanswered: (error) => {
          readAnew();
          explain(error);
        },
        forget: () => {
          readAnew();
          // There is nothing left to change.
          closeSteps(refSI);
        },
      });
    });
  });
  return [end, isLoading || isWaiting] as const;
};
