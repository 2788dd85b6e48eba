import { crashlytics, openLink } from '@zq/platform';
import { Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export const isIOS = Platform.OS === 'ios';

export const statusBarHeight = initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;

const APP_TYPES = {
  particuliers: 'PRI',
  professionnels: 'PRO',
  entreprises: 'ENT',
  sae: 'SAE',
} as const;
export type AppType = (typeof APP_TYPES)[keyof typeof APP_TYPES];

/** Returns which of the bank's applications this is. Their identifiers end with the kind of customer. */
export const getAppType = (bundleId: string): AppType =>
  Object.entries(APP_TYPES).find(([customers]) => bundleId.endsWith(`.${customers}`))?.[1] ?? 'PRI';

/** True for the two applications for companies. */
export const isForCompanies = (appType: AppType): boolean => appType === 'ENT' || appType === 'SAE';

export const openLinkInExternalBrowser = async (url: string): Promise<void> =>
  openLink(url).catch(() => recordFailure('openLinkInExternalBrowser'));

/** Opens the phone's dialler. Returns false on a device that has none. */
export const callPhoneNumber = async (phoneNumber: string): Promise<boolean> => {
  // In "+33 (0)9 …", the zero is only for calls inside the country.
  const dialled = phoneNumber.replace(/^(\s*(?:\+|00)[\d\s.]*)\(0\)/, '$1').replace(/[^\d+*#]/g, '');
  try {
    await openLink(`tel:${dialled}`);
    return true;
  } catch {
    recordFailure('callPhoneNumber');
    return false;
  }
};

/**
 * Reports a failure without the system's own error, which contains the whole address with
 * its keys and phone numbers.
 */
const recordFailure = (origin: string) => crashlytics.recordError(new Error(`${origin} failed`), origin);
