export type Clipboard = {
  /** Returns false if the system refused the text. */
  setText: (text: string) => Promise<boolean>;
};
