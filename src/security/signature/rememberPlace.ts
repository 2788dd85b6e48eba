import { ReactNavigationHelper } from '@zq/core';

/**
 * Returns a function that leads back to the present screen and closes all that have opened over it. It finds
 * the screen by its key. Navigation by name would load a page of the bank again, and the page would miss the
 * answer that it waits for.
 */
export const rememberPlace = (): (() => void) => {
  const place = ReactNavigationHelper.getRootRoutes().at(-1);
  return () => {
    const position = ReactNavigationHelper.getRootRoutes().findIndex(({ key }) => key === place?.key);
    if (position < 0) {
      ReactNavigationHelper.back();
    } else {
      ReactNavigationHelper.changeRootRoutes((routes) => routes.slice(0, position + 1));
    }
  };
};
