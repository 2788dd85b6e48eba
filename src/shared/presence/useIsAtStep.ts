import { useRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { Routes } from '@/shared/navigation/routes';
import { APPROVAL_SCREENS } from './openApprovals';

type State = NavigationState | PartialState<NavigationState>;
type Place = State['routes'][number];
type Covers = (place: Place) => boolean;

/**
 * Whether the customer has a screen before them, or under what it has called for: a sign-in, or the approval of what they
 * have asked for there. A key tells one screen from others of its name.
 */
export const isAtStep = (keyOrName: string): boolean => isInFront(keyOrName, isCalledFor);

/** The key of the step to which belongs what the customer asks for now. */
export const stepInFront = (): string | undefined => {
  const findStep = ({ routes, index = routes.length - 1 }: State): string | undefined => {
    const place = routes.slice(0, index + 1).findLast((other) => !isCalledFor(other));
    return place?.state ? findStep(place.state) : place?.key;
  };
  const root = rootState();
  return root && findStep(root);
};

/** For what an answer does when it comes: tells whether the customer is still at the step that asked. */
export const useIsAtStep = (): (() => boolean) => {
  const { key } = useRoute();
  return useCallback(() => isAtStep(key), [key]);
};

/** For what lies over the screen that is shown now, and comes back after any approval. */
export const rememberStep = (): (() => boolean) => {
  const { key = '' } = ReactNavigationHelper.getCurrentRoute() ?? {};
  return () => isInFront(key, (place) => SIGN_INS.has(place.name) || APPROVAL_SCREENS.has(place.name));
};

const SIGN_INS: ReadonlySet<string> = new Set([
  Routes.VKAuthentication,
  Routes.CsaAuthentication,
  Routes.BiometricAuthentication,
  Routes.OOBAuthentication,
]);

/** Nobody waits for an approval that a push or the list has opened: the customer has gone to it. */
const isCalledFor: Covers = ({ name, params }) =>
  SIGN_INS.has(name) ||
  (APPROVAL_SCREENS.has(name) && !!(params as { onTransactionRefused?: unknown })?.onTransactionRefused);

const isInFront = (keyOrName: string, covers: Covers): boolean => {
  const isIt = ({ key, name }: Place) => key === keyOrName || name === keyOrName;
  const isIn = ({ routes, index = routes.length - 1 }: State): boolean => {
    const place = routes.slice(0, index + 1).findLast((other) => isIt(other) || !covers(other));
    return !!place && (isIt(place) || (!!place.state && isIn(place.state)));
  };
  const root = rootState();
  return !!root && isIn(root);
};

const rootState = () =>
  ReactNavigationHelper.isReady() ? ReactNavigationHelper.navigationRef.getRootState() : undefined;
