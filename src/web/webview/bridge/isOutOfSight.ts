import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { isAtStepOrOutcome } from '@/shared/presence/useIsAtStep';
import type { BridgeCall } from './BridgeCall';

/**
 * True if the customer has left a page open and is at another screen. A sign-in or an approval that the page
 * has asked for doesn't count as another screen. Neither does the outcome of any approval, because the page may
 * have waited for it. False for a page that has just closed itself, because it can still open another place.
 */
export const isOutOfSight = (screen: BridgeCall['route']): boolean =>
  !!screen &&
  // Once a security zone has ended, another screen can cover its page before that leads on.
  screen.name !== Routes.ZoneSecu &&
  isOpen(screen.key, ReactNavigationHelper.getRootRoutes()) &&
  !isAtStepOrOutcome(screen.key);

/**
 * Resolves once the customer looks at the page on a screen. Never resolves if the page closes before they come
 * back to it.
 */
export const untilInSight = (screen: BridgeCall['route']): Promise<void> =>
  new Promise((resolve) => {
    if (!screen || !isOutOfSight(screen)) {
      resolve();
      return;
    }
    const stopFollowing = ReactNavigationHelper.navigationRef.addListener('state', () => {
      if (!isOutOfSight(screen)) {
        stopFollowing();
        if (isOpen(screen.key, ReactNavigationHelper.getRootRoutes())) {
          resolve();
        }
      }
    });
  });

type Place = { key?: string; state?: { routes: Place[] } };

const isOpen = (key: string, places: Place[] = []): boolean =>
  places.some((place) => place.key === key || isOpen(key, place.state?.routes));
