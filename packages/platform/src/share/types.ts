export type SharedText = {
  /** Where the system shows one. */
  title?: string;
  message: string;
};
