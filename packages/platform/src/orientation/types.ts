/** Which way the screen may turn. */
export type Orientation = { lockToPortrait: () => Promise<void>; unlock: () => Promise<void> };
