import { showDialogModal, showErrorModal } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { hasReason } from '@/payments/common/errors';
import { messageOf } from '@/payments/common/messageOf';
import { openInTransfers } from '@/payments/common/navigation';
import { EXPIRED } from '@/security/signature/signedErrors';
import { Routes } from '@/shared/navigation/routes';
import { sendTrackingCeilingIncrease, sendTrackingOnError } from './tracking';
import type { TransferWizard } from './TransferWizard';

const showError = (wizard: TransferWizard, error: Error, onPress?: () => void) =>
  showErrorModal({
    message: messageOf(error),
    onPress,
    onTrackEventShowModal: () => void sendTrackingOnError(wizard, error),
  });

/** Shows a failure of the accounts, the token or the save. */
export const showTransferError = (wizard: TransferWizard, error: Error): void =>
  showError(wizard, error, () => {
    if (hasReason(error, EXPIRED)) {
      ReactNavigationHelper.back();
    }
    wizard.resetError();
  });

/** Says that the bank may have carried out the order. The list below the message shows whether it has. */
export const showUnansweredSave = (wizard: TransferWizard, error: Error): void => showError(wizard, error);

/** Shows the failure of a check. The button of the recap stays disabled until the next check. */
export const showCheckError = (wizard: TransferWizard, error: Error): void => {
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
