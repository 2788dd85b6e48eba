/*
 * Maps the cookie store onto `document.cookie`, where `clear` removes one by one the names that
 * `read` finds.
 */
import type { CookieStore } from './types';

/** Cookies of the page's own origin, whatever `url` says. A browser shows no others. */
export const cookies: CookieStore = {
  read: async () =>
    document.cookie
      .split('; ')
      .filter(Boolean)
      .map((pair) => {
        // A value can itself contain "=". "a=b=c" splits into "a", "b" and "c", and joining the
        // rest gives "b=c" back.
        const [name = '', ...value] = pair.split('=');
        return { name, value: value.join('=') };
      }),
  write: async (_url, { name, value, path = '/', expires }) => {
    document.cookie = `${name}=${value}; path=${path}${expires ? `; expires=${new Date(expires).toUTCString()}` : ''}`;
  },
  remove: async (_url, name) => {
    document.cookie = `${name}=; path=/; max-age=0`;
  },
  removeUndated: async () => {},
  clear: async () => {
    for (const { name } of await cookies.read('')) {
      await cookies.remove('', name);
    }
  },
};
