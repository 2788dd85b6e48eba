import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '../navigation/packageRoutes';

/** Screens on which a customer approves an operation, or waits for their approval on another phone. */
export const APPROVAL_SCREENS: ReadonlySet<string> = new Set([
  OobRoutes.VALIDATE_TRANSACTION,
  OobRoutes.POOLING_TRANSACTION,
]);

type Approval = { transactionId?: string; laterTransactionId?: string };

/**
 * Returns a function that recognises the screen for an operation, even while another one must
 * be approved there first.
 */
export const isApprovalOf =
  (transactionId: string) =>
  ({ name, params }: { name: string; params?: object }): boolean => {
    const asked: Approval = params ?? {};
    return (
      APPROVAL_SCREENS.has(name) &&
      (asked.transactionId === transactionId || asked.laterTransactionId === transactionId)
    );
  };

/**
 * True if the screen for an operation is open. The customer may have opened it from a notification or
 * from the list of operations.
 */
export const isApprovalOpen = (transactionId: string): boolean =>
  ReactNavigationHelper.isReady() &&
  (ReactNavigationHelper.navigationRef.getRootState()?.routes.some(isApprovalOf(transactionId)) ?? false);
