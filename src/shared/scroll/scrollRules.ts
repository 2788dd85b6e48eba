/** Distance that the list must move before its direction changes. */
export const SCROLL_TRIGGER_THRESHOLD_PX = 8;
/**
 * Offset up to which a movement upwards doesn't count, because the list is only coming to rest at its top.
 */
export const TOP_BOUNCE_SLOP_PX = 2;
const HEADER_MARGIN = 10;
/** Hidden distance at which a view with `useFade` has disappeared. */
export const FADED_AT = 20;

export type ScrollDirection = 'none' | 'up' | 'down';

export type ScrollState = {
  /** Distance by which the header is hidden. */
  hidden: number;
  offset: number;
  /** Movement since `direction` was last set. */
  moved: number;
  direction: ScrollDirection;
};

/** Returns the state after a scroll event. The header can hide by `height`. */
export const followScroll = (state: ScrollState, contentOffset: number, height: number): ScrollState => {
  'worklet';
  // An event at the very top changes nothing. The header comes back when the gesture ends (`restingPlace`).
  if (contentOffset === 0) {
    return state;
  }
  const offset = Math.max(0, contentOffset);
  const step = offset - state.offset;
  const hidden = Math.min(Math.max(0, state.hidden + step), height);
  if (offset <= TOP_BOUNCE_SLOP_PX && step < 0) {
    return { ...state, hidden, offset, moved: 0 };
  }
  const moved = state.moved + step;
  return Math.abs(moved) < SCROLL_TRIGGER_THRESHOLD_PX
    ? { ...state, hidden, offset, moved }
    : { hidden, offset, moved: 0, direction: moved > 0 ? 'down' : 'up' };
};

/** Returns how far the header must be hidden after a gesture, or undefined if it can stay where it is. */
export const restingPlace = (hidden: number, offset: number, height: number): number | undefined => {
  'worklet';
  if (hidden < height / 4 || offset < height - HEADER_MARGIN) {
    return 0;
  }
  return offset > height ? height : undefined;
};
