import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';

/** Gives the way back to where the customer is now, past whatever opens in between. */
export const rememberPlace = (): (() => void) => {
  const root = ReactNavigationHelper.isReady()
    ? ReactNavigationHelper.navigationRef.getRootState()
    : undefined;
  const place = root?.routes[root.index];
  if (!place) {
    return ReactNavigationHelper.back;
  }
  // A tab keeps what it shows; any other screen needs what it was opened with.
  const params = place.name === Routes.MainAppSection ? undefined : place.params;
  return () => ReactNavigationHelper.navigate(place.name, params);
};
