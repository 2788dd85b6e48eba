import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setText: async (text) => {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      // Without a secure address there is no clipboard, and the customer can keep a page from it.
      return false;
    }
  },
};
