import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { Routes, type RouteParameters } from '@/shared/navigation/routes';

/** Replaces all screens by the entry screen, which decides where the customer lands. */
export const startAnew = (params?: RouteParameters['AppEntryLoading']): void =>
  ReactNavigationHelper.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading, params }] }),
  );
