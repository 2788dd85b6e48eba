import { countChanges } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';

/** Page, messages and panels on the screen. */
export type Place = {
  /** Key of the page in front. */
  page: string;
  /** Number that changes when a message or a panel opens or closes. */
  panels: number;
};

export const getPlace = (): Place => ({
  page: ReactNavigationHelper.getCurrentRoute()?.key ?? '',
  panels: countChanges(),
});

/**
 * True if a page, a message or a panel has opened or closed since a press at `former`. False for a second press
 * on the same tab, because the tabs stay in place when a page opens. `isInPlace` returns true if the control of
 * the first press is still there.
 *
 * Customers with slow hands press again after half a second, so the guard then stops a later press, too. Those
 * who press the back arrow again and again still go back, by one page each second.
 */
export const isElsewhere = (former: Place, isInPlace: () => boolean): boolean => {
  const { page, panels } = getPlace();
  return panels !== former.panels || (page !== former.page && !isInPlace());
};
