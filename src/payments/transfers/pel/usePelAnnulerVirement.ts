import { ToastMessage } from '@zq/components';
import { Either, UnansweredError } from '@zq/core';
import { ActionLevel } from '@/security/signature/signing';
import type { Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import { pelAnnulerVirementService } from './services';
import { showPelError } from './showPelError';
import { usePelInvalidateAllCache } from './usePelInvalidateAllCache';

/** [have a payment taken back, whether that is under way]: the detail goes by itself once the customer has read of it. */
export const usePelAnnulerVirement = ({ goBack }: Pick<Navigation, 'goBack'>, onCancelled: () => void) => {
  const { signatureStore } = useStores();
  const forgetChanged = usePelInvalidateAllCache('pelDetailVirementDataStore');

  return useTask(async (isWanted, b64E_idVirement: string) => {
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
    } else if (outcome) {
      // Only the list tells whether the bank has cancelled it.
      const isDoubtful = outcome.left instanceof UnansweredError;
      showPelError('PelTransferCancelError', outcome.left, isDoubtful ? leave : undefined);
    }
  });
};
