import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { showErrorModal } from '@zq/components';
import { Either, TechnicalError } from '@zq/core';
import { followOrder } from '@/payments/common/followOrder';
import { HTMLDescription } from '@/payments/common/HTMLDescription';
import { closeInTransfers } from '@/payments/common/navigation';
import { UnansweredOrderError } from '@/security/signature/signedErrors';
import { ActionLevel } from '@/security/signature/signing';
import { AnalyticsService, Screens } from '@/shared/analytics';
import type { Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import { editBeneficiaryService, type BeneficiaryDetail } from '../services/beneficiaries';
import { nameChangedFields, toChange, type BeneficiaryForm } from './beneficiaryForm';
import { useForgetBeneficiaries } from './useForgetBeneficiaries';

/** [have what the customer has changed signed and saved, whether that is under way]: returns to where they came from. */
export const useEditBeneficiary = (beneficiary: BeneficiaryDetail) => {
  const { signatureStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const { key, params } = useRoute<RouteProp<Record<string, { encryptedId: string }>>>();
  const forgetChanged = useForgetBeneficiaries(params.encryptedId);

  return useTask(async (isWanted, form: BeneficiaryForm) => {
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: async (signed) => {
        const answer = await editBeneficiaryService({ ...toChange(beneficiary, form), ...signed });
        // Without its data it tells nothing of what the bank has saved.
        return Either.isRight(answer) && !answer.right.donnees
          ? Either.left(new UnansweredOrderError())
          : answer;
      },
      forgetChanged,
    });
    if (outcome && Either.isRight(outcome)) {
      const fieldUpdated = nameChangedFields(beneficiary, form);
      void AnalyticsService.trackScreen(Screens.UpdateBeneficiaryConfirmation, { fieldUpdated });
    }
    followOrder(outcome, {
      name: ['Votre bénéficiaire', beneficiary.label || beneficiary.nameOfBeneficiary]
        .filter(Boolean)
        .join(' '),
      participle: 'modifié',
      list: 'la liste de vos bénéficiaires',
      isAtStep: isWanted,
      done: () => navigation.goBack(),
      refused: explain,
      unanswered: explain,
      forget: () => closeInTransfers(key),
    });
  });
};

const explain = ({ userFriendlyMessage }: Error & { userFriendlyMessage?: string }) => {
  const description = userFriendlyMessage ?? new TechnicalError().userFriendlyMessage;
  showErrorModal({ message: <HTMLDescription centered description={description} /> });
};
