import { ReactNavigationHelper } from '@zq/core';

/**
 * Gives the way back to where the customer is now, past whatever opens in between. It goes by the key of the screen:
 * a page of the bank that is asked for by its name begins anew, and hears no answer that is meant for it.
 */
export const rememberPlace = (): (() => void) => {
  const place = openScreens().at(-1);
  return () => {
    const position = openScreens().findIndex(({ key }) => key === place?.key);
    if (position < 0) {
      ReactNavigationHelper.back();
    } else {
      ReactNavigationHelper.changeRootRoutes((routes) => routes.slice(0, position + 1));
    }
  };
};

const openScreens = () =>
  (ReactNavigationHelper.isReady() && ReactNavigationHelper.navigationRef.getRootState()?.routes) || [];
