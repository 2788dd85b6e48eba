import { useRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { Routes } from '@/shared/navigation/routes';

const signIns = new Set<string>([
  Routes.VKAuthentication,
  Routes.CsaAuthentication,
  Routes.BiometricAuthentication,
  Routes.OOBAuthentication,
]);

type State = NavigationState | PartialState<NavigationState>;

/** The screen that the customer has before them, or under a sign-in. */
const findScreen = ({ routes, index = routes.length - 1 }: State): string | undefined => {
  const place = routes.slice(0, index + 1).findLast(({ name }) => !signIns.has(name));
  return place?.state ? findScreen(place.state) : place?.key;
};

/**
 * For what an answer does when it comes: tells whether the customer is still at the step that asked. The question
 * itself may have called for a sign-in, which doesn't take them away.
 */
export const useIsAtStep = (): (() => boolean) => {
  const { key } = useRoute();
  return useCallback(() => {
    const root = ReactNavigationHelper.isReady()
      ? ReactNavigationHelper.navigationRef.getRootState()
      : undefined;
    return !!root && findScreen(root) === key;
  }, [key]);
};
