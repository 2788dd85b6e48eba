/*
 * Copies text on a phone, and turns a failure of the library into false.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setText: async (text) => {
    try {
      // Without `await`, a rejection would bypass the `catch`.
      return await setStringAsync(text);
    } catch {
      return false;
    }
  },
};
