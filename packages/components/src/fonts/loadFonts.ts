import { crashlytics } from '@zq/platform';
import { loadAsync } from 'expo-font';
import { fontFiles } from './families';

/**
 * Brings the application's fonts. On a phone a text that is drawn earlier keeps the system's font, so that the start
 * waits for this; it never fails, for a customer can read their accounts in any font.
 */
export const loadFonts = async (): Promise<void> => {
  try {
    await loadAsync(fontFiles);
  } catch (error) {
    crashlytics.recordError(error as Error, 'loadFonts');
  }
};
