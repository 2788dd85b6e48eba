/*
 * Saves an edited beneficiary through a signed request and deals with the outcome. The form goes
 * through `toChange` into the request, and the outcome then goes to analytics and to
 * `followOrder`, which gets a callback for each way it can end. The lists and the details are
 * cleared by separate functions, handed to `sendSigned` and `useChange`.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { showErrorModal } from '@zq/components';
import { Either, TechnicalError, userFriendlyMessageOf } from '@zq/core';
import { followOrder } from '@/payments/common/followOrder';
import { HTMLDescription } from '@/payments/common/HTMLDescription';
import { closeInTransfers } from '@/payments/common/navigation';
import { useChange } from '@/payments/common/useChange';
import { UnansweredOrderError } from '@/security/signature/signedErrors';
import { ActionLevel } from '@/security/signature/signing';
import { AnalyticsService, Screens } from '@/shared/analytics';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { editBeneficiaryService, type BeneficiaryDetail } from '../services/beneficiaries';
import { nameChangedFields, toChange, type BeneficiaryForm } from './beneficiaryForm';
import { useBeneficiaryResets } from './useForgetBeneficiaries';

/**
 * Returns `[edit, isRunning]`. `edit` has the changes signed, saves them and goes back to the previous
 * screen.
 */
export const useEditBeneficiary = (beneficiary: BeneficiaryDetail) => {
  const { signatureStore, beneficiaryChanges } = useStores();
  const navigation = useNavigation<Navigation>();
  const {
    key,
    params: { encryptedId },
  } = useRoute<RouteProp<Record<string, { encryptedId: string }>>>();
  const { forgetLists, forgetDetails } = useBeneficiaryResets(encryptedId);
  const change = beneficiaryChanges.of(encryptedId);

  return useChange(change, forgetDetails, async (isWanted, noteSent, form: BeneficiaryForm) => {
    const outcome = await signatureStore.sendSigned({
      request: { action_level: ActionLevel.NORMAL },
      send: async (signed) => {
        // Comes before the request, so the change is already noted as sent if the answer never
        // arrives.
        noteSent();
        // The signed fields are spread last, so they win if both objects have a field of the same
        // name.
        const answer = await editBeneficiaryService({ ...toChange(beneficiary, form), ...signed });
        // An answer without data doesn't confirm that the bank has saved the change.
        return Either.isRight(answer) && !answer.right.donnees
          ? Either.left(new UnansweredOrderError())
          : answer;
      },
      forgetChanged: forgetLists,
    });
    // The outcome can be missing. Then nothing is tracked, and the falsy value is returned as not
    // done.
    const isDone = outcome && Either.isRight(outcome);
    if (isDone) {
      const fieldUpdated = nameChangedFields(beneficiary, form);
      // The names come from comparing the form with the beneficiary as it was before the change,
      // for example "adresse|ville".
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
    return isDone;
  });
};

/**
 * Used for refusals and unanswered orders alike. An error without a friendly message of its own
 * gets the general one of `TechnicalError`.
 */
const explain = (error: Error) => {
  const description = userFriendlyMessageOf(error) ?? new TechnicalError().userFriendlyMessage;
  showErrorModal({ message: <HTMLDescription centered description={description} /> });
};
