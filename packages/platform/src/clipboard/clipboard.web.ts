import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setText: async (text) => {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      // A page on an insecure connection has no clipboard, and the customer can block access to it.
      return false;
    }
  },
};
