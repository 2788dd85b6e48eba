import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '../navigation/packageRoutes';

/** Where a customer approves an operation, or waits until they have done so on their registered phone. */
export const APPROVAL_SCREENS: ReadonlySet<string> = new Set([
  OobRoutes.VALIDATE_TRANSACTION,
  OobRoutes.POOLING_TRANSACTION,
]);

type Approval = { transactionId?: string; laterTransactionId?: string };

/** Finds the screen of an operation, also while another one has to be approved there first. */
export const isApprovalOf =
  (transactionId: string) =>
  ({ name, params }: { name: string; params?: object }): boolean => {
    const asked: Approval = params ?? {};
    return (
      APPROVAL_SCREENS.has(name) &&
      (asked.transactionId === transactionId || asked.laterTransactionId === transactionId)
    );
  };

/** The customer may have come to it by themselves, from a notification or from the list of what waits. */
export const isApprovalOpen = (transactionId: string): boolean =>
  ReactNavigationHelper.isReady() &&
  (ReactNavigationHelper.navigationRef.getRootState()?.routes.some(isApprovalOf(transactionId)) ?? false);
