/*
 * Reports clicks in the account menu with a page name, which is derived from the route at the time
 * of the call.
 */
import { ReactNavigationHelper } from '@zq/core';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';

/** Reports which action a customer has chosen for an account. */
export const trackContextMenuButtonClick = ({ item }: { item: string }): void =>
  trackClickHere('OperationsListContextMenuButton', { page_name: getOperationsPageName(), item });

/**
 * Any route other than the current operations, or no route at all, counts as `solde-a-venir`.
 */
export const getOperationsPageName = (): 'solde-actuel' | 'solde-a-venir' =>
  ReactNavigationHelper.getCurrentRoute()?.name === Routes.CurrentOperations
    ? 'solde-actuel'
    : 'solde-a-venir';
