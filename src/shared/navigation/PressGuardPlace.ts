import { countOpenings, isSheetOpen } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { isSecondTouch, type Touch } from './doublePress';

/** What is open on the screen. */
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

/** Press with a finger. */
export type FingerPress = { touch: Touch; isOnBackArrow: boolean };

/**
 * True if a press can be the second half of a double press by slow hands. Two back arrows are an exception:
 * customers who go back by several pages press them in turn, at the same place.
 */
export const isSlowSecondPress = (first: FingerPress, { touch, isOnBackArrow }: FingerPress): boolean => {
  const { timestamp, pageX, pageY } = touch;
  const delay = first.isOnBackArrow && isOnBackArrow ? 0 : SLOW_HANDS_MS;
  return isSecondTouch(first.touch, { timestamp: timestamp - delay, pageX, pageY });
};
