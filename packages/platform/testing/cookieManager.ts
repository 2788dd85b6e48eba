type Cookie = { name: string; value: string; path?: string; expires?: string };

/** Cookies of each host. */
const jars = new Map<string, Map<string, Cookie>>();

const jarOf = (url: string) => {
  const { host } = new URL(url);
  const jar = jars.get(host) ?? new Map<string, Cookie>();
  jars.set(host, jar);
  return jar;
};

const keyOf = ({ name, path = '/' }: Cookie) => `${name} ${path}`;

/** Returns the cookies that are sent to an address. A cookie with a path isn't visible outside that path. */
const sentTo = (url: string) =>
  [...jarOf(url).values()].filter(({ path = '/' }) => new URL(url).pathname.startsWith(path));

export default {
  getAsArray: async (url: string) => sentTo(url),
  set: async (url: string, cookie: Cookie) => {
    jarOf(url).set(keyOf(cookie), cookie);
    return true;
  },
  clearByName: async (url: string, name: string) =>
    sentTo(url)
      .filter((cookie) => cookie.name === name)
      .map((cookie) => jarOf(url).delete(keyOf(cookie)))
      .includes(true),
  removeSessionCookies: async () => {
    for (const jar of jars.values()) {
      [...jar].forEach(([key, { expires }]) => !expires && jar.delete(key));
    }
    return true;
  },
  clearAllStores: async () => {
    jars.clear();
    return true;
  },
};
