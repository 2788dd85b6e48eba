type Cookie = { name: string; value: string };

/** One jar for each host, as requests fill it. */
const jars = new Map<string, Map<string, Cookie>>();

const jarOf = (url: string) => {
  const { host } = new URL(url);
  const jar = jars.get(host) ?? new Map<string, Cookie>();
  jars.set(host, jar);
  return jar;
};

export default {
  getAsArray: async (url: string) => [...jarOf(url).values()],
  set: async (url: string, cookie: Cookie) => {
    jarOf(url).set(cookie.name, cookie);
    return true;
  },
  clearByName: async (url: string, name: string) => jarOf(url).delete(name),
  clearAllStores: async () => {
    jars.clear();
    return true;
  },
};
