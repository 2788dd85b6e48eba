/** Which way the screen may turn. */
export type Orientation = {
  lockToPortrait: () => Promise<void>;
  /** With the phone's top to the left. */
  lockToLandscape: () => Promise<void>;
  unlock: () => Promise<void>;
};
