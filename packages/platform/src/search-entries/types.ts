/** What the phone's own search finds of the application. */
export type SearchEntry = {
  title: string;
  contentDescription: string;
  uniqueIdentifier: string;
  domain: string;
  keywords: readonly string[];
};

export type SearchEntries = {
  index: (entries: readonly SearchEntry[]) => Promise<void>;
  /** Identifier of the entry that started the program. */
  getInitial: () => Promise<string | null>;
  /** Gives a function that stops listening. */
  listen: (onTap: (identifier: string) => void) => () => void;
};
