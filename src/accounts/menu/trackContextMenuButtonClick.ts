import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/navigation/routes';
import { trackClickHere } from '@/analytics/trackClickHere';

/** Reports what a customer has chosen to do with an account. */
export const trackContextMenuButtonClick = ({ item }: { item: string }): void =>
  trackClickHere('OperationsListContextMenuButton', { page_name: getOperationsPageName(), item });

export const getOperationsPageName = (): 'solde-actuel' | 'solde-a-venir' =>
  ReactNavigationHelper.getCurrentRoute()?.name === Routes.CurrentOperations
    ? 'solde-actuel'
    : 'solde-a-venir';
