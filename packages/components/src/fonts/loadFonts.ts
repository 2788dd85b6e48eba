import { crashlytics } from '@zq/platform';
import { loadAsync } from 'expo-font';
import { fontFiles } from './families';

/**
 * Loads the application's fonts. The start waits for them, because a phone keeps the system's font for a text
 * drawn earlier. Never fails, because customers can read their accounts in any font.
 */
export const loadFonts = async (): Promise<void> => {
  try {
    await loadAsync(fontFiles);
  } catch (error) {
    crashlytics.recordError(error, 'loadFonts');
  }
};
