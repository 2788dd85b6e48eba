export type SharedText = {
  /** Shown only by some systems. */
  title?: string;
  message: string;
};
