import { ReactNavigationHelper } from '@zq/core';
import { followedValue } from '@zq/platform';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

/*
 * On Android, the program can go on without a window. If the customer opens it again at once, the new window
 * can open before the former one has closed.
 */

const newest = followedValue(0);

/** False once a newer window has opened, which must not share its customer with this one. */
export const useIsNewestWindow = (): boolean => {
  const [number] = useState(() => newest.get() + 1);
  useLayoutEffect(() => newest.set(number), [number]);
  return useSyncExternalStore(newest.follow, () => newest.get() <= number);
};

const { navigationRef } = ReactNavigationHelper;

/** Registers the navigation of a window. A former window that closes late doesn't remove it. */
export const registerNavigation = (container: typeof navigationRef.current) => {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) {
      navigationRef.current = null;
    }
  };
};
