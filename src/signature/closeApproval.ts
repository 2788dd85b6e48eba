import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/navigation/packageRoutes';

const APPROVAL_SCREENS: readonly string[] = [OobRoutes.VALIDATE_TRANSACTION, OobRoutes.POOLING_TRANSACTION];

/**
 * After an approval its screen waits for the next one to take its place. Whoever has none to show calls this, also when
 * the request that was approved has failed.
 */
export const closeApproval = (transactionId: string): void => {
  const root = ReactNavigationHelper.isReady()
    ? ReactNavigationHelper.navigationRef.getRootState()
    : undefined;
  const isOver = ({ name, params }: { name: string; params?: { transactionId?: string } }) =>
    APPROVAL_SCREENS.includes(name) && params?.transactionId === transactionId;
  const routes = root?.routes.filter((route) => !isOver(route)) ?? [];
  if (root && routes.length > 0 && routes.length < root.routes.length) {
    const reset = CommonActions.reset({ ...root, routes, index: routes.length - 1 });
    ReactNavigationHelper.dispatch({ ...reset, target: root.key });
  }
};
