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
 * Copies cookies between web pages ("webKit") and requests ("foundation"), which only an iPhone stores
 * separately. The library refuses some cookies of other sites, which must not stop those of the bank.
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

/**
 * Returns the stores for cookies. iOS has one for requests and one for web pages, and a customer's session
 * needs both.
 */
const stores = (): IOSCookieStoreOptions[] =>
  Platform.OS === 'ios' ? [{ iosCookieStore: 'foundation' }, { iosCookieStore: 'webKit' }] : [{}];

const inEachStore = async <Result>(
  act: (manager: typeof CookieManager, store: IOSCookieStoreOptions) => Promise<Result>,
): Promise<Result[]> => {
  const manager = findManager();
  return manager ? Promise.all(stores().map((store) => act(manager, store))) : [];
};

/** Loads the library, or returns undefined if the application lacks its native module. */
const findManager = (): typeof CookieManager | undefined => {
  try {
    return (require('@preeternal/react-native-cookie-manager') as { default: typeof CookieManager }).default;
  } catch {
    return undefined;
  }
};
