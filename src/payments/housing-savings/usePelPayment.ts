import { useRoute } from '@react-navigation/native';
import { formatStringToNumberProBalance } from '@zq/components';
import { Either } from '@zq/core';
import { amountOf } from '@/accounts/montant';
import { followOrder } from '@/payments/common/followOrder';
import { closeInTransfers, openAbove } from '@/payments/common/navigation';
import { ActionLevel } from '@/security/signature/signing';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import {
  pelConfirmerVirementService,
  pelValiderVirementService,
  type PelPayment,
  type PreparedPelPayment,
} from './paymentServices';
import { showPelError } from './showPelError';
import { useForgetPelPayments } from './useForgetPelPayments';

/**
 * Returns `[pay, isRunning]`. `pay` has the payment checked, signed and sent, and then opens the page for its
 * outcome.
 */
export const usePelPayment = () => {
  const { signatureStore } = useStores();
  const { afterPayment } = useForgetPelPayments();
  const { key } = useRoute();
  /**
   * Closes the form and opens another screen. The form still contains the payment, so the customer could send
   * it again.
   */
  const leaveFormFor = (route: RouteName, params?: object) =>
    openAbove((open) => open.filter((screen) => screen.key !== key), route, params);

  return useTask(async (isWanted, payment: PelPayment) => {
    let prepared: PreparedPelPayment = {};
    const outcome = await signatureStore.sendSigned({
      request: async () => {
        const answer = await pelValiderVirementService(payment);
        if (Either.isRight(answer)) {
          prepared = answer.right ?? {};
        } else if (isWanted()) {
          // A customer who has left the form has given the payment up, so they see no error.
          showPelError('PelTransfer_OnError', answer.left);
        }
        return prepared.idTransaction ? { action_level: ActionLevel.NORMAL } : undefined;
      },
      send: (signed) =>
        pelConfirmerVirementService({ b64E_idTransaction: prepared.idTransaction ?? '', ...signed }),
      forgetChanged: afterPayment,
    });
    followOrder(outcome, {
      name: `Votre virement de ${payment.a100_montant} € vers votre PEL`,
      participle: 'envoyé',
      list: 'le suivi de vos virements',
      isAtStep: isWanted,
      done: () => {
        const { montant, dateExecution } = prepared;
        leaveFormFor(Routes.PelTransferSuccess, {
          montant: amountOf(montant) ?? formatStringToNumberProBalance(payment.a100_montant),
          dateExecution,
        });
      },
      refused: (error) => showPelError('PelTransfer_OnError', error),
      unanswered: (error) => {
        leaveFormFor(Routes.PelTransferTracking);
        showPelError('PelTransfer_OnError', error);
      },
      forget: () => closeInTransfers(key),
    });
  });
};
