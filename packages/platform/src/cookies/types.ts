export type Cookie = {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  /** ISO 8601; without it the cookie goes with the session. */
  expires?: string;
};

/** The cookies that requests and bank pages send. */
export type CookieStore = {
  /** Those that go with a request to this address. */
  read: (url: string) => Promise<Cookie[]>;
  write: (url: string, cookie: Cookie) => Promise<void>;
  remove: (url: string, name: string) => Promise<void>;
  /** Removes those without a date, also where a path keeps them from being listed. A browser does so by itself. */
  removeUndated: () => Promise<void>;
  /** Removes those of every site. */
  clear: () => Promise<void>;
};
