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

/** Which of the bank's applications this is: their identifiers end with the customers they serve. */
export const getAppType = (bundleId: string): AppType =>
  Object.entries(APP_TYPES).find(([customers]) => bundleId.endsWith(`.${customers}`))?.[1] ?? 'PRI';

export const openLinkInExternalBrowser = async (url: string): Promise<void> =>
  openLink(url).catch(() => recordFailure('openLinkInExternalBrowser'));

/** Opens the dialler. False on a device that has none. */
export const callPhoneNumber = async (phoneNumber: string): Promise<boolean> => {
  // "+33 (0)9 …": the zero is for calls inside the country alone.
  const dialled = phoneNumber.replace(/^(\s*(?:\+|00)[\d\s.]*)\(0\)/, '$1').replace(/[^\d+*#]/g, '');
  try {
    await openLink(`tel:${dialled}`);
    return true;
  } catch {
    recordFailure('callPhoneNumber');
    return false;
  }
};

/** The system's own error quotes the whole address, and with it keys and telephone numbers. */
const recordFailure = (origin: string) => crashlytics.recordError(new Error(`${origin} failed`), origin);
