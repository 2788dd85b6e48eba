import { useNavigation } from '@react-navigation/native';
import { Either, isConsumedError, wasHeldBack } from '@zq/core';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useForgetBeneficiaries } from './useForgetBeneficiaries';

/** Deletes the beneficiary whose detail is open, and returns to the list. `BeneficiaryDeletionToast` tells the outcome. */
export const useDeleteBeneficiary = (codeAccount: string) => {
  const { tiersStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const forgetBeneficiaries = useForgetBeneficiaries();

  return async () => {
    const outcome = await tiersStore.deleteTiersInter(codeAccount);
    // Without an answer nobody knows: the list will tell.
    const isUnknown = Either.isLeft(outcome) && isConsumedError(outcome.left) && !wasHeldBack(outcome.left);
    if (Either.isRight(outcome) || isUnknown) {
      forgetBeneficiaries();
    }
    if (Either.isRight(outcome)) {
      void AnalyticsService.trackScreen(Screens.PopinBeneficiaryDeleted);
      if (navigation.isFocused()) {
        navigation.popTo(Routes.VupriManageBeneficiaries);
      }
    }
  };
};
