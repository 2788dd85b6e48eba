import { received } from '../received';
import type { Orientation } from './types';

const turn = (way: typeof received.orientation) => async (): Promise<void> => {
  received.orientation = way;
};

/** Only records the requests, because a page turns with its window. */
export const orientation: Orientation = {
  lockToPortrait: turn('portrait'),
  lockToLandscape: turn('landscape'),
  unlock: turn('free'),
};
