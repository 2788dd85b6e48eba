/** Telephone number that a customer reads if their provisional code has expired. */
export const customerServiceNumber = process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_NUMBER ?? '01 99 00 10 10';

export type StorePages = { android: string; ios: string };

/** Returns the store pages of an application. If the build sets none, they search the store for its name. */
const storePages = (appName: string, android?: string, ios?: string): StorePages => ({
  android: android ?? `https://play.google.com/store/search?c=apps&q=${encodeURIComponent(appName)}`,
  ios: ios ?? `https://apps.apple.com/fr/search?term=${encodeURIComponent(appName)}`,
});

export const priStorePages = storePages(
  "Z'Idade ZQ",
  process.env.EXPO_PUBLIC_STORE_PRI_ANDROID,
  process.env.EXPO_PUBLIC_STORE_PRI_IOS,
);
export const proStorePages = storePages(
  "Z'Idade ZQ PRO",
  process.env.EXPO_PUBLIC_STORE_PRO_ANDROID,
  process.env.EXPO_PUBLIC_STORE_PRO_IOS,
);
export const entStorePages = storePages(
  "Z'Idade Tresoral Net",
  process.env.EXPO_PUBLIC_STORE_ENT_ANDROID,
  process.env.EXPO_PUBLIC_STORE_ENT_IOS,
);
