import { received } from '../received';
import type { Shortcuts } from './types';

/** Shortcuts for browsers, which have no menu for them. `__platform.tapShortcut` replaces a tap. */
export const shortcuts: Shortcuts = {
  set: async (items) => {
    received.shortcuts = [...items];
  },
  getInitial: async () => null,
  listen: (onTap) => {
    received.tapShortcut = (title) => {
      const tapped = received.shortcuts.find((shortcut) => shortcut.title === title);
      if (tapped) {
        onTap(tapped);
      }
    };
    return () => {
      received.tapShortcut = undefined;
    };
  },
};
