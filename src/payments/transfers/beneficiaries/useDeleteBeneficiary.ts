import { useNavigation } from '@react-navigation/native';
import { Either, isSignInMissing } from '@zq/core';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import type { BeneficiaryDetail } from '../services/beneficiaries';
import { useForgetBeneficiaries } from './useForgetBeneficiaries';

/**
 * Returns a function that deletes a beneficiary and goes back to the list. `BeneficiaryDeletionToast` shows
 * the outcome.
 */
export const useDeleteBeneficiary = (codeAccount: string, beneficiary: BeneficiaryDetail) => {
  const { tiersStore, vupriStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const forgetBeneficiaries = useForgetBeneficiaries(beneficiary.encryptedId);

  const [deleteBeneficiary] = useTask(async (isWanted) => {
    const outcome = await tiersStore.deleteTiersInter(codeAccount, beneficiary);
    if (Either.isLeft(outcome) && isSignInMissing(outcome.left)) {
      // The customer gave up the sign-in, so the request was never carried out. There is no failure to show.
      tiersStore.resetDeleteTiersInter();
      return;
    }
    // Loads the lists again even after a failure, because the bank may have deleted the beneficiary.
    forgetBeneficiaries();
    if (Either.isRight(outcome)) {
      vupriStore.forgetNewPayee(beneficiary.codeAccount);
      void AnalyticsService.trackScreen(Screens.PopinBeneficiaryDeleted);
      if (isWanted()) {
        navigation.popTo(Routes.VupriManageBeneficiaries);
      }
    }
  });
  return deleteBeneficiary;
};
