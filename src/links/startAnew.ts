import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';

/** Replaces all screens by the entry screen, which decides where the customer lands. */
export const startAnew = (params?: object): void =>
  ReactNavigationHelper.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading, params }] }),
  );
