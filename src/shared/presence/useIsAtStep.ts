import { useRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { Routes } from '@/shared/navigation/routes';
import { APPROVAL_SCREENS } from './openApprovals';

/** What only lies over a step that has called for it. */
const covers = new Set<string>([
  Routes.VKAuthentication,
  Routes.CsaAuthentication,
  Routes.BiometricAuthentication,
  Routes.OOBAuthentication,
  ...APPROVAL_SCREENS,
]);

type State = NavigationState | PartialState<NavigationState>;

/** Whether the customer has this screen before them, or under a sign-in or an approval. */
const isInFront = (key: string, { routes, index = routes.length - 1 }: State): boolean => {
  const place = routes.slice(0, index + 1).findLast((route) => route.key === key || !covers.has(route.name));
  return place?.key === key || (!!place?.state && isInFront(key, place.state));
};

/**
 * For what an answer does when it comes: tells whether the customer is still at the step that asked. The question
 * itself may have called for a sign-in or an approval, which don't take them away.
 */
export const useIsAtStep = (): (() => boolean) => {
  const { key } = useRoute();
  return useCallback(() => isAtStep(key), [key]);
};

/** The same for what lies over the screens, and belongs to the one that is shown now. */
export const rememberStep = (): (() => boolean) => {
  const { key = '' } = ReactNavigationHelper.getCurrentRoute() ?? {};
  return () => isAtStep(key);
};

const isAtStep = (key: string): boolean => {
  const root = ReactNavigationHelper.isReady()
    ? ReactNavigationHelper.navigationRef.getRootState()
    : undefined;
  return !!root && isInFront(key, root);
};
