/*
 * Takes a payment into a savings plan through two bank services, with a signature between them.
 * The first service checks the payment and gives the transaction to sign, and the second confirms
 * that transaction. Amount and date from the check travel along to the success page. Only a
 * refusal keeps the form open, so that the customer can correct the payment.
 */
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
import { pelConfirmerVirementService, pelValiderVirementService, type PelPayment } from './paymentServices';
import { showPelError } from './showPelError';
import { useForgetPelPayments } from './useForgetPelPayments';

/**
 * Returns `[pay, isRunning]`. `pay` has the payment checked, signed and sent, and then opens the page for its
 * outcome.
 */
export const usePelPayment = () => {
  const { signatureStore } = useStores();
  const { afterPayment } = useForgetPelPayments();
  // Key of the form itself, so that exactly this screen is removed, even if others lie above it.
  const { key } = useRoute();
  /**
   * Closes the form and opens another screen. The form still contains the payment, so the customer could send
   * it again.
   */
  const leaveFormFor = (route: RouteName, params?: object) =>
    openAbove((open) => open.filter((screen) => screen.key !== key), route, params);

  return useTask(async (isWanted, payment: PelPayment) => {
    const outcome = await signatureStore.sendSigned({
      request: async () => {
        // Nothing is paid yet. This call only has the payment checked and brings the identifier
        // that the confirmation needs.
        const answer = await pelValiderVirementService(payment);
        if (Either.isLeft(answer)) {
          return answer;
        }
        // An empty answer is read like one without an identifier. Both give undefined, since there
        // is no transaction to sign.
        const { idTransaction, montant, dateExecution } = answer.right ?? {};
        return idTransaction
          ? Either.right({ action_level: ActionLevel.NORMAL, idTransaction, montant, dateExecution })
          : undefined;
      },
      send: async (signed, { idTransaction, montant, dateExecution }) => {
        // The answer to the confirmation is replaced by the checked amount and date, which `done`
        // receives. A failure passes through `Either.map` unchanged.
        const answer = await pelConfirmerVirementService({ b64E_idTransaction: idTransaction, ...signed });
        return Either.map(answer, () => ({ montant, dateExecution }));
      },
      forgetChanged: afterPayment,
    });
    followOrder(outcome, {
      name: `Votre virement de ${payment.a100_montant} € vers votre PEL`,
      participle: 'envoyé',
      list: 'le suivi de vos virements',
      isAtStep: isWanted,
      // The bank's amount comes first. The typed one replaces it only if the bank's can't be read.
      done: ({ montant, dateExecution }) =>
        leaveFormFor(Routes.PelTransferSuccess, {
          montant: amountOf(montant) ?? formatStringToNumberProBalance(payment.a100_montant),
          dateExecution,
        }),
      refused: (error) => showPelError('PelTransfer_OnError', error),
      // The payment may have arrived, so the form is replaced by the tracking list before the
      // error is shown.
      unanswered: (error) => {
        leaveFormFor(Routes.PelTransferTracking);
        showPelError('PelTransfer_OnError', error);
      },
      forget: () => closeInTransfers(key),
    });
  });
};
