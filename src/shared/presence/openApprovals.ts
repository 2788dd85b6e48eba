import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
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
 * Returns the open screen for an operation. The customer may have opened it from a notification or from the
 * list of operations.
 */
export const findOpenApproval = (transactionId: string) =>
  ReactNavigationHelper.getRootRoutes().find(isApprovalOf(transactionId));

export const isApprovalOpen = (transactionId: string): boolean =>
  findOpenApproval(transactionId) !== undefined;

/** Screens that only show the outcome of an approval. */
const OUTCOMES: ReadonlySet<string> = new Set([
  OobRoutes.VALIDATE_TRANSACTION_SUCCESS,
  OobRoutes.POOLING_TRANSACTION_SUCCESS,
]);

/** Keys of the approval screens on which nothing is left to decide, for example because of a refusal. */
const ended = new Set<string>();

/** Notes whether the screen of an approval has nothing left to decide. A decision that fails can be repeated. */
export const useEndOfApproval = (key: string, hasEnded: boolean): void =>
  useEffect(() => {
    if (!hasEnded) {
      return undefined;
    }
    ended.add(key);
    return () => void ended.delete(key);
  }, [key, hasEnded]);

/** True for a screen on which the customer only reads the outcome of an approval. */
export const isOutcomeOfApproval = ({ key = '', name }: { key?: string; name: string }): boolean =>
  OUTCOMES.has(name) || ended.has(key);
