/** Time and place of a touch. */
export type Touch = { timestamp: number; pageX: number; pageY: number };

const DOUBLE_PRESS_MS = 300;
const FINGER_WIDTH = 40;

/** True if a touch follows the first one so soon and so near that both can be one double press. */
export const isSecondTouch = (first: Touch, { timestamp, pageX, pageY }: Touch): boolean =>
  timestamp - first.timestamp < DOUBLE_PRESS_MS &&
  Math.hypot(pageX - first.pageX, pageY - first.pageY) < FINGER_WIDTH;
