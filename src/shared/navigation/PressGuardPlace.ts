import { countOpenings, isSheetOpen } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';

/** Page, messages and panels on the screen. */
export type Place = {
  /** Key of the page in front. */
  page: string;
  /** Text that changes when a message or a panel opens or closes. */
  panels: string;
};

export const getPlace = (): Place => ({
  page: ReactNavigationHelper.getCurrentRoute()?.key ?? '',
  panels: `${countOpenings()} ${isSheetOpen()}`,
});
