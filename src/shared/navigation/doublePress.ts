/** Time and place of a touch. */
export type Touch = { timestamp: number; pageX: number; pageY: number };

const DOUBLE_PRESS_MS = 300;
/** Time for customers with slow hands. */
const SLOW_DOUBLE_PRESS_MS = 700;
const FINGER_WIDTH = 40;

/** True if a touch follows the first one so soon and so near that both can be one double press. */
export const isSecondTouch = (first: Touch, touch: Touch): boolean =>
  touch.timestamp - first.timestamp < DOUBLE_PRESS_MS && isNear(first, touch);

/** True if a touch can be the second half of a double press by slow hands. */
export const isSlowSecondTouch = (first: Touch, touch: Touch): boolean =>
  touch.timestamp - first.timestamp < SLOW_DOUBLE_PRESS_MS && isNear(first, touch);

const isNear = (first: Touch, { pageX, pageY }: Touch): boolean =>
  Math.hypot(pageX - first.pageX, pageY - first.pageY) < FINGER_WIDTH;
