/*
 * Turns the state of the transfer wizard into analytics events. `transferValues` builds the values
 * that the events share, and the senders add the account types, the current route or an error code
 * before they call `AnalyticsService`. Nothing here changes the wizard, so an event shows the
 * choices held at the moment it is sent.
 */
import { customSlugify } from '@zq/analytics';
import { ReactNavigationHelper, userFriendlyMessageOf } from '@zq/core';
import { getCategoryAmountTracking } from '@/payments/common/amounts';
import { VupriFunctionalError } from '@/payments/common/errors';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { getOptionEndDate, getStatusVop } from '../rules/payee';
import { TransferTypeChoice, TransferTypeLabelTracking } from '../rules/types';
import type { CheckedTransfer, VerificationOfPayee } from '../services/records';
import type { TransferWizard } from './TransferWizard';

const NOT_APPLIED = 'non-applique';

/** Returns the analytics values that all events about a transfer have. */
export const transferValues = (wizard: TransferWizard) => {
  const { transferTypeChoice: choice, permanentTransferPeriodicity, permanentTransferEndDate } = wizard;
  // Before a type is chosen, the type is reported as 'non-determine', and a missing amount counts
  // as 0. The end date is tied to the permanent type, so a date left in the wizard under another
  // type isn't reported.
  return {
    transferType: choice === null ? 'non-determine' : TransferTypeLabelTracking[choice],
    periodicity: permanentTransferPeriodicity ?? NOT_APPLIED,
    optionEndDate:
      choice === TransferTypeChoice.PERMANENT ? getOptionEndDate(permanentTransferEndDate) : NOT_APPLIED,
    amountCategory: getCategoryAmountTracking(Number(wizard.amount ?? 0)),
  };
};

/**
 * Keeps two cases apart. Without a verification the result is '', which `sendTrackingVop` still
 * reports. A verification whose status is null gives undefined, which stops the event.
 */
export const payeeAlert = (verification?: VerificationOfPayee | null): string | undefined =>
  verification ? (getStatusVop(verification) ?? undefined) : '';

const accountValues = ({ compteEmetteur, beneficiaire }: TransferWizard) => ({
  senderAcountType: compteEmetteur?.typeCompte ?? '',
  beneficiaryAcountType: beneficiaire?.typeCompte ?? '',
});

const currentRoute = () => ReactNavigationHelper.getCurrentRoute()?.name ?? '';

/**
 * The error code is a slug of the text that `userFriendlyMessageOf` returns, so rewording a
 * message also changes the code in the statistics.
 */
export const sendTrackingOnError = (wizard: TransferWizard, error: Error): Promise<void> =>
  AnalyticsService.trackScreen(Screens.VupriError, {
    ...transferValues(wizard),
    root: currentRoute(),
    typeErreur: error instanceof VupriFunctionalError ? 'regle-de-gestion' : 'erreur-technique',
    errorCode: customSlugify(userFriendlyMessageOf(error)),
  });

/**
 * Reports a press on a button of the message about the ceiling. Without `label`, reports that the message has
 * opened.
 */
export const sendTrackingCeilingIncrease = (wizard: TransferWizard, label?: string): Promise<void> => {
  // The route is read once, so that a click names the same screen in its own argument and in its
  // values.
  const values = { ...transferValues(wizard), ...accountValues(wizard), root: currentRoute() };
  return label === undefined
    ? AnalyticsService.trackScreen(Screens.OnShowPopinCeilingIncrease, values)
    : AnalyticsService.trackClick(Clicks.ClickCeilingIncreasePopin, values.root, { ...values, label });
};

export const sendTrackingVop = async (
  wizard: TransferWizard,
  { compteBeneficiaire }: CheckedTransfer,
): Promise<void> => {
  const typeAlerte = payeeAlert(compteBeneficiaire?.verificationOfPayee);
  // Reports no event for an unknown result.
  if (typeAlerte !== undefined) {
    await AnalyticsService.trackScreen(Screens.OnShowPopinInformationVop, {
      ...transferValues(wizard),
      ...accountValues(wizard),
      typeAlerte,
    });
  }
};
