export type Clipboard = {
  /** Gives false when the system refused the text. */
  setText: (text: string) => Promise<boolean>;
};
