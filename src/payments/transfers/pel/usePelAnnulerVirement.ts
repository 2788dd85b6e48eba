import { Either, useSingleRun } from '@zq/core';
import { ActionLevel } from '@/security/signature/signing';
import { useStores } from '@/shared/store/access';
import { pelAnnulerVirementService } from './services';
import { usePelInvalidateAllCache } from './usePelInvalidateAllCache';

type Answers = {
  onCancelled: () => void;
  onFailure: (error: Error & { userFriendlyMessage?: string }) => void;
};

/** Has the cancellation of a payment signed and carried out. */
export const usePelAnnulerVirement = ({ onCancelled, onFailure }: Answers) => {
  const { signatureStore } = useStores();
  const forgetChanged = usePelInvalidateAllCache('pelDetailVirementDataStore');

  return useSingleRun(async (b64E_idVirement: string) => {
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: (signed) => pelAnnulerVirementService({ b64E_idVirement, ...signed }),
      forgetChanged,
    });
    if (outcome && Either.isRight(outcome)) {
      onCancelled();
    } else if (outcome) {
      onFailure(outcome.left);
    }
  });
};
