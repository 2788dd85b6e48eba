import { ToastMessage, toDecimal } from '@zq/components';
import { Either, UnansweredError } from '@zq/core';
import { tellOutcome } from '@/payments/common/tellOutcome';
import { ActionLevel } from '@/security/signature/signing';
import type { Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import { formatEuros } from './formats';
import { pelAnnulerVirementService } from './paymentServices';
import type { PelDetailVirement } from './records';
import { showPelError } from './showPelError';
import { usePelInvalidateAllCache } from './usePelInvalidateAllCache';

/** [have a payment taken back, whether that is under way]: the detail goes by itself once the customer has read of it. */
export const usePelAnnulerVirement = ({ goBack }: Pick<Navigation, 'goBack'>, onCancelled: () => void) => {
  const { signatureStore } = useStores();
  const forgetChanged = usePelInvalidateAllCache('pelDetailVirementDataStore');

  return useTask(async (isWanted, { idVirement: b64E_idVirement, montant }: PelDetailVirement) => {
    const leave = () => {
      if (isWanted()) {
        goBack();
      }
    };
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: (signed) => pelAnnulerVirementService({ b64E_idVirement, ...signed }),
      forgetChanged,
    });
    if (outcome && Either.isRight(outcome)) {
      onCancelled();
      ToastMessage.show({ type: 'success', text1: 'Votre virement a bien été annulé', onHide: leave });
    } else if (outcome && !isWanted()) {
      tellOutcome(outcome, {
        name: `Votre virement de ${formatEuros(toDecimal(montant.valeur, montant.posDecimale))} vers votre PEL`,
        participle: 'annulé',
        list: 'le suivi de vos virements',
      });
    } else if (outcome) {
      // Only the list tells whether the bank has cancelled it.
      const isDoubtful = outcome.left instanceof UnansweredError;
      showPelError('PelTransferCancelError', outcome.left, isDoubtful ? leave : undefined);
    }
  });
};
