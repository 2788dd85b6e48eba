import { useNavigation } from '@react-navigation/native';
import { Either, wasHeldBack } from '@zq/core';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import type { BeneficiaryDetail } from '../services/beneficiaries';
import { useForgetBeneficiaries } from './useForgetBeneficiaries';

/** Deletes the beneficiary whose detail is open, and returns to the list. `BeneficiaryDeletionToast` tells the outcome. */
export const useDeleteBeneficiary = (codeAccount: string, beneficiary: BeneficiaryDetail) => {
  const { tiersStore, vupriStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const forgetBeneficiaries = useForgetBeneficiaries(beneficiary.encryptedId);

  const [deleteBeneficiary] = useTask(async (isWanted) => {
    const outcome = await tiersStore.deleteTiersInter(codeAccount, beneficiary);
    if (Either.isLeft(outcome) && wasHeldBack(outcome.left)) {
      // Nobody was asked to delete anything: there is no failure to tell.
      tiersStore.resetDeleteTiersInter();
      return;
    }
    // Whatever the bank says, the list tells who is left.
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
