import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';

const activationRoutes: ReadonlySet<string> = new Set(Object.values(BiometricRoutes));

/** Leaves all screens of the activation at once, because its earlier steps have nothing more to ask. */
export const leaveActivation = (): void =>
  ReactNavigationHelper.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !activationRoutes.has(name));
    return routes.length > 0
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading }] });
  });
