/** Directions in which the screen may turn. */
export type Orientation = {
  lockToPortrait: () => Promise<void>;
  /** Locks the screen with the top of the phone to the right. */
  lockToLandscape: () => Promise<void>;
  unlock: () => Promise<void>;
};
