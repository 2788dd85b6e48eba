import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/navigation/packageRoutes';

const APPROVAL_SCREENS: readonly string[] = [OobRoutes.VALIDATE_TRANSACTION, OobRoutes.POOLING_TRANSACTION];

/**
 * After an approval its screen waits for whoever asked for it. They call this once their request was answered, whatever
 * the answer, and then lead on if they have something to show.
 */
export const closeApproval = (transactionId: string): void => {
  const { name = '', params } = ReactNavigationHelper.getCurrentRoute() ?? {};
  const isOpen =
    APPROVAL_SCREENS.includes(name) &&
    (params as { transactionId?: string } | undefined)?.transactionId === transactionId;
  if (isOpen) {
    ReactNavigationHelper.back();
  }
};
