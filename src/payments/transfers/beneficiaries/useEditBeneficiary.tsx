import { useNavigation } from '@react-navigation/native';
import { showErrorModal } from '@zq/components';
import { Either, TechnicalError, UnansweredError } from '@zq/core';
import { useState } from 'react';
import { ActionLevel } from '@/security/signature/signing';
import { AnalyticsService, Screens } from '@/shared/analytics';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { HTMLDescription } from '../components/HTMLDescription';
import { editBeneficiaryService, type BeneficiaryDetail } from '../services/beneficiaries';
import { nameChangedFields, toChange, type BeneficiaryForm } from './beneficiaryForm';
import { useForgetBeneficiaries } from './useForgetBeneficiaries';

/** Has the customer sign what they have changed, saves it, and returns to where they came from. */
export const useEditBeneficiary = (beneficiary: BeneficiaryDetail) => {
  const { signatureStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const forgetChanged = useForgetBeneficiaries();
  const [isLoading, setIsLoading] = useState(false);

  const edit = async (form: BeneficiaryForm) => {
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: (signed) => editBeneficiaryService({ ...toChange(beneficiary, form), ...signed }),
      forgetChanged,
    });
    if (outcome && Either.isLeft(outcome)) {
      showRefusal(outcome.left);
    } else if (outcome) {
      const fieldUpdated = nameChangedFields(beneficiary, form);
      void AnalyticsService.trackScreen(Screens.UpdateBeneficiaryConfirmation, { fieldUpdated });
      if (navigation.isFocused()) {
        navigation.goBack();
      }
    }
  };

  return {
    isLoading,
    editBeneficiary: async (form: BeneficiaryForm) => {
      setIsLoading(true);
      try {
        await edit(form);
      } finally {
        setIsLoading(false);
      }
    },
  };
};

/** That no answer came has been shown already. */
const showRefusal = (error: Error & { userFriendlyMessage?: string }) => {
  if (!(error instanceof UnansweredError)) {
    const { userFriendlyMessage = new TechnicalError().userFriendlyMessage } = error;
    showErrorModal({ message: <HTMLDescription centered description={userFriendlyMessage} /> });
  }
};
