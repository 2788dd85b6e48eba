import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';

const APPROVAL_SCREENS: readonly string[] = [OobRoutes.VALIDATE_TRANSACTION, OobRoutes.POOLING_TRANSACTION];

type Approval = { transactionId?: string; laterTransactionId?: string };

const isScreenOf =
  (transactionId: string) =>
  ({ name, params }: { name: string; params?: object }): boolean => {
    const asked: Approval = params ?? {};
    return (
      APPROVAL_SCREENS.includes(name) &&
      (asked.transactionId === transactionId || asked.laterTransactionId === transactionId)
    );
  };

/** The customer may have come to it by themselves, from a notification or from the list of what waits. */
export const isApprovalOpen = (transactionId: string): boolean =>
  ReactNavigationHelper.isReady() &&
  (ReactNavigationHelper.navigationRef.getRootState()?.routes.some(isScreenOf(transactionId)) ?? false);

/**
 * After an approval its screen waits for whoever asked for it. They call this once their request was answered, whatever
 * the answer, and then lead on if they have something to show.
 */
export const closeApproval = (transactionId: string): void => {
  const isItsScreen = isScreenOf(transactionId);
  const current = ReactNavigationHelper.getCurrentRoute();
  if (!current) {
    return;
  }
  if (isItsScreen(current)) {
    ReactNavigationHelper.back();
  } else if (isApprovalOpen(transactionId)) {
    // A link has led the customer on: they must not find it again on their way back.
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isItsScreen(route)));
  }
};
