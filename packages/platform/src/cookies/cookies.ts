import type CookieManager from '@preeternal/react-native-cookie-manager';
import type { IOSCookieStore, IOSCookieStoreOptions } from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';
import type { Cookie, CookieStore } from './types';

export const cookies: CookieStore = {
  read: async (url) => {
    const found = await inEachStore((manager, store) => manager.getAsArray(url, store));
    return [...new Map(found.flat().map((cookie) => [cookie.name, cookie])).values()];
  },
  write: async (url, cookie) => {
    await inEachStore((manager, store) => manager.set(url, cookie, store));
  },
  remove: async (url, name) => {
    await inEachStore((manager, store) => manager.clearByName(url, name, store));
  },
  removeUndated: async () => {
    await findManager()?.removeSessionCookies();
  },
  clear: async () => {
    await findManager()?.clearAllStores();
  },
};

/**
 * From the cookies of web pages ("webKit") to those of requests ("foundation"), or back; on an iPhone alone. The kit
 * refuses some that a stranger's site has set, which keep none of the bank's.
 */
export const copyCookies = async (from: IOSCookieStore, to: IOSCookieStore): Promise<void> => {
  const manager = findManager();
  if (manager) {
    const found = await manager.getAllAsArray({ iosCookieStore: from });
    await Promise.allSettled(
      found.map((cookie) => manager.set(addressOf(cookie), cookie, { iosCookieStore: to })),
    );
  }
};

const addressOf = ({ domain = '', path = '/' }: Cookie) => `https://${domain.replace(/^\./, '')}${path}`;

/** On iOS requests and web pages keep their cookies apart, and a customer's session lives in both. */
const stores = (): IOSCookieStoreOptions[] =>
  Platform.OS === 'ios' ? [{ iosCookieStore: 'foundation' }, { iosCookieStore: 'webKit' }] : [{}];

const inEachStore = async <Result>(
  act: (manager: typeof CookieManager, store: IOSCookieStoreOptions) => Promise<Result>,
): Promise<Result[]> => {
  const manager = findManager();
  return manager ? Promise.all(stores().map((store) => act(manager, store))) : [];
};

/** The library throws when it is loaded into an application that lacks its native half. */
const findManager = (): typeof CookieManager | undefined => {
  try {
    return (require('@preeternal/react-native-cookie-manager') as { default: typeof CookieManager }).default;
  } catch {
    return undefined;
  }
};
