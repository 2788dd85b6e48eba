import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import type { AccountParameters } from '../accountParameters';

/** Opens an account's operations and searches them for a label, as if the customer had typed it. */
export const openOperationsSearch = (account: AccountParameters, label: string): void => {
  const { operationsStore } = rootStore();
  operationsStore.resetSearch();
  operationsStore.setValuesForSearch(true, true, label, label);
  ReactNavigationHelper.navigate(Routes.OperationsDetail, account);
};
