import { useRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { APPROVAL_SCREENS, isOutcomeOfApproval } from './openApprovals';

type State = NavigationState | PartialState<NavigationState>;
type Place = State['routes'][number];
type Covers = (place: Place) => boolean;

/**
 * True if a screen is in front, or if only a screen that it has opened covers it: a sign-in, or the approval
 * of its own operation. A key stands for one screen, a name for any of that name.
 */
export const isAtStep = (keyOrName: string): boolean => isInFront(keyOrName, isCalledFor);

/** True if the customer is at the step, or reads the outcome of an approval over it. */
export const isAtStepOrOutcome = (key: string): boolean =>
  isInFront(key, (place) => isCalledFor(place) || isOutcomeOfApproval(place));

/**
 * Returns the key of the step at which the customer is. A sign-in or an approval that the step
 * has opened doesn't count.
 */
export const currentStepKey = (): string | undefined => {
  const findStep = (places: Place[]): string | undefined => {
    const place = places.findLast((other) => !isCalledFor(other));
    return place?.state ? findStep(placesIn(place.state)) : place?.key;
  };
  return findStep(ReactNavigationHelper.getRootRoutes());
};

/**
 * Returns a function that an answer calls when it arrives. It returns true if the customer is
 * still at the step that asked.
 */
export const useIsAtStep = (): (() => boolean) => {
  const { key } = useRoute();
  return useCallback(() => isAtStep(key), [key]);
};

/**
 * Returns a function that is true while the present screen is in front. Any sign-in or approval may cover it,
 * even one that the screen hasn't opened.
 */
export const rememberStep = (): (() => boolean) => {
  const { key = '' } = ReactNavigationHelper.getCurrentRoute() ?? {};
  return () =>
    isInFront(key, (place) => AuthNavigationHelper.isSignIn(place) || APPROVAL_SCREENS.has(place.name));
};

/**
 * True if the screen below has opened this one and waits for it. It doesn't wait for an approval that a push
 * or the list of operations has opened.
 */
const isCalledFor: Covers = (place) =>
  AuthNavigationHelper.isSignIn(place) ||
  (APPROVAL_SCREENS.has(place.name) &&
    !!(place.params as { onTransactionRefused?: unknown })?.onTransactionRefused);

const isInFront = (keyOrName: string, covers: Covers): boolean => {
  const isIt = ({ key, name }: Place) => key === keyOrName || name === keyOrName;
  const isIn = (places: Place[]): boolean => {
    const place = places.findLast((other) => isIt(other) || !covers(other));
    return !!place && (isIt(place) || (!!place.state && isIn(placesIn(place.state))));
  };
  return isIn(ReactNavigationHelper.getRootRoutes());
};

/** Returns the open screens of a navigator, the one in front last. */
const placesIn = ({ routes, index = routes.length - 1 }: State): Place[] => routes.slice(0, index + 1);
