import { showDialogModal, showErrorModal } from '@zq/components';
import { ReactNavigationHelper, isConsumedError, type Either } from '@zq/core';
import { hasReason } from '@/payments/common/errors';
import { nameTransfer } from '@/payments/common/followOrder';
import { messageOf } from '@/payments/common/messageOf';
import { openInTransfers, openOnTransfersHub } from '@/payments/common/navigation';
import { tellOutcome } from '@/payments/common/tellOutcome';
import { EXPIRED } from '@/security/signature/signedErrors';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import type { CheckedTransfer } from '../services/records';
import { sendTrackingCeilingIncrease, sendTrackingOnError } from './tracking';
import type { TransferWizard } from './TransferWizard';

const showError = (wizard: TransferWizard, error: Error, onPress?: () => void, onDismiss?: () => void) =>
  showErrorModal({
    message: messageOf(error),
    onPress,
    onDismiss,
    onTrackEventShowModal: () => void sendTrackingOnError(wizard, error),
  });

/** Of the accounts, the token or the save. What the transport has shown already is not shown again. */
export const showTransferError = (wizard: TransferWizard, error: Error): void => {
  if (isConsumedError(error)) {
    return;
  }
  showError(wizard, error, () => {
    if (hasReason(error, EXPIRED)) {
      ReactNavigationHelper.back();
    }
    wizard.resetError();
  });
};

/** Nobody knows whether the bank has taken the order: the customer sees it in the list if it has. */
export const showUnansweredSave = (wizard: TransferWizard, error: Error): void => {
  const forget = () => rootStore().resetAfterTransfer();
  const follow = () => {
    forget();
    openOnTransfersHub(Routes.UnifiedTransfersFollow);
  };
  showError(wizard, error, follow, forget);
};

/** What became of a transfer whose customer has left it, or has begun anew since. */
export const tellFormerTransfer = (
  outcome: Either<Error, unknown>,
  { montantToDisplay, compteBeneficiaire }: CheckedTransfer,
): void =>
  tellOutcome(outcome, {
    name: nameTransfer(montantToDisplay, compteBeneficiaire.libelleToDisplay),
    participle: 'envoyé',
    list: 'le suivi de vos virements',
  });

/** The recap keeps its button locked until the next check. */
export const showCheckError = (wizard: TransferWizard, error: Error): void => {
  if (isConsumedError(error)) {
    return;
  }
  if (!hasReason(error, 'err_funct_88064')) {
    showError(wizard, error);
    return;
  }
  showDialogModal({
    message: messageOf(error),
    onTrackEventShowModal: () => void sendTrackingCeilingIncrease(wizard),
    primaryButton: {
      text: 'Augmenter mon plafond',
      onPress: () => {
        void sendTrackingCeilingIncrease(wizard, 'augmenter-mon-plafond');
        openInTransfers(Routes.VupriLimitIncrease);
      },
    },
    secondaryButton: {
      text: 'Fermer',
      onPress: () => void sendTrackingCeilingIncrease(wizard, 'fermer'),
    },
  });
};
