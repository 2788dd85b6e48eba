/** Entry of the application that the phone's own search finds. */
export type SearchEntry = {
  title: string;
  contentDescription: string;
  uniqueIdentifier: string;
  domain: string;
  keywords: readonly string[];
};

export type SearchEntries = {
  index: (entries: readonly SearchEntry[]) => Promise<void>;
  /** Returns the identifier of the entry that started the program, or null. */
  getInitial: () => Promise<string | null>;
  /** Returns a function that stops listening. */
  listen: (onTap: (identifier: string) => void) => () => void;
};
