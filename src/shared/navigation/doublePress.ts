type Press = { timestamp: number; pageX: number; pageY: number };

const DOUBLE_PRESS_MS = 300;
const FINGER_WIDTH = 40;

let first: Press = { timestamp: 0, pageX: 0, pageY: 0 };

/**
 * True if a touch follows another one so soon and so near that it can be the second half of a double press.
 */
export const isSecondTouch = ({ timestamp, pageX, pageY }: Press): boolean => {
  const isSecond =
    timestamp - first.timestamp < DOUBLE_PRESS_MS &&
    Math.hypot(pageX - first.pageX, pageY - first.pageY) < FINGER_WIDTH;
  if (!isSecond) {
    first = { timestamp, pageX, pageY };
  }
  return isSecond;
};
