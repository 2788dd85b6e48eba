import { countOpenings, isSheetOpen } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { isSecondTouch, type Touch } from './doublePress';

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

/** Milliseconds that slow hands take longer for a double press. */
const SLOW_HANDS_MS = 400;

/** True if a touch can be the second half of a double press by slow hands. */
export const isSlowSecondTouch = (first: Touch, { timestamp, pageX, pageY }: Touch): boolean =>
  isSecondTouch(first, { timestamp: timestamp - SLOW_HANDS_MS, pageX, pageY });
