export type Cookie = {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  /** Date in ISO 8601. Without it, the cookie ends with the session. */
  expires?: string;
};

/** Cookies that are sent with requests and with the bank's pages. */
export type CookieStore = {
  /** Returns the cookies that are sent with a request to this address. */
  read: (url: string) => Promise<Cookie[]>;
  write: (url: string, cookie: Cookie) => Promise<void>;
  remove: (url: string, name: string) => Promise<void>;
  /**
   * Removes cookies without a date, even those that `read` doesn't return because of their path. Browsers do
   * this by themselves.
   */
  removeUndated: () => Promise<void>;
  /** Removes the cookies of all sites. */
  clear: () => Promise<void>;
};
