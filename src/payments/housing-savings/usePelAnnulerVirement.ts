/*
 * Sends a signed cancellation and gives each possible ending its own reaction. `sendSigned` gets
 * the request together with the function that clears outdated data, and its outcome goes to
 * `followOrder`, which holds the callbacks for success, refusal and a missing answer. The customer
 * stays on the detail after a refusal, but leaves it after the other endings.
 */
import { useRoute } from '@react-navigation/native';
import { formatEuros, ToastMessage } from '@zq/components';
import { amountOf } from '@/accounts/montant';
import { followOrder } from '@/payments/common/followOrder';
import { closeInTransfers } from '@/payments/common/navigation';
import { ActionLevel } from '@/security/signature/signing';
import type { Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import { pelAnnulerVirementService } from './paymentServices';
import type { PelDetailVirement } from './records';
import { showPelError } from './showPelError';
import { useForgetPelPayments } from './useForgetPelPayments';

/**
 * Returns `[cancel, isRunning]`. After the cancellation, the detail closes together with the message about
 * it.
 */
export const usePelAnnulerVirement = ({ goBack }: Pick<Navigation, 'goBack'>, onCancelled: () => void) => {
  const { signatureStore } = useStores();
  const { key } = useRoute();
  const { afterCancellation } = useForgetPelPayments();

  return useTask(async (isWanted, { idVirement: b64E_idVirement, montant }: PelDetailVirement) => {
    // Null if no amount can be read. The name below then has no amount and reads "Votre virement
    // vers votre PEL".
    const amount = amountOf(montant);
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: (signed) => pelAnnulerVirementService({ b64E_idVirement, ...signed }),
      forgetChanged: afterCancellation,
    });
    followOrder(outcome, {
      name: `Votre virement ${amount === null ? '' : `de ${formatEuros(amount)} `}vers votre PEL`,
      participle: 'annulé',
      list: 'le suivi de vos virements',
      isAtStep: isWanted,
      done: () => {
        onCancelled();
        ToastMessage.show({
          type: 'success',
          text1: 'Votre virement a bien été annulé',
          // The customer may have left the detail while the message was visible. Without this
          // check, `goBack` would close whatever screen is open by then.
          onHide: () => {
            if (isWanted()) {
              goBack();
            }
          },
        });
      },
      refused: (error) => showPelError('PelTransferCancelError', error),
      // The detail closes before the error appears, because its state may no longer be true.
      unanswered: (error) => {
        goBack();
        showPelError('PelTransferCancelError', error);
      },
      forget: () => closeInTransfers(key),
    });
  });
};
