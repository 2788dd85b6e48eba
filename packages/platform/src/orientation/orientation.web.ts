import type { Orientation } from './types';

/** A page turns with its window. */
export const orientation: Orientation = { lockToPortrait: async () => {}, unlock: async () => {} };
