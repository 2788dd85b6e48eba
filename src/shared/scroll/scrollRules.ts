/** How far the list has to move before it has a direction. */
export const SCROLL_TRIGGER_THRESHOLD_PX = 8;
/** So close to the top, a move upwards is only the list coming to rest. */
export const TOP_BOUNCE_SLOP_PX = 2;
const HEADER_MARGIN = 10;
/** What fades with the header is gone once this much of it has hidden. */
export const FADED_AT = 20;

export type ScrollDirection = 'none' | 'up' | 'down';

export type ScrollState = {
  /** How far the header is hidden. */
  hidden: number;
  offset: number;
  /** Movement since a direction was last told. */
  moved: number;
  direction: ScrollDirection;
};

/** What a scroll event changes, under a header that can hide by `height`. */
export const followScroll = (state: ScrollState, contentOffset: number, height: number): ScrollState => {
  'worklet';
  // The top itself tells nothing: the header comes back when the gesture ends.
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

/** Where a header comes to rest that was left half hidden; nothing when it may stay. */
export const restingPlace = (hidden: number, offset: number, height: number): number | undefined => {
  'worklet';
  if (hidden < height / 4 || offset < height - HEADER_MARGIN) {
    return 0;
  }
  return offset > height ? height : undefined;
};
