import type { ReactElement, RefObject } from 'react';
import type { View } from 'react-native';
import { noteOpening } from '../modal/openings';

type Sheet = {
  /** Each opening begins anew, also while the sheet before is on its way out. */
  key: number;
  content: ReactElement;
  /** Where the customer goes on after it. */
  opener: RefObject<View | null>;
  /** Once closed, it stays until it has left the screen. */
  isOpen: boolean;
};

let sheet: Sheet | null = null;
const followers = new Set<() => void>();

const change = (next: Sheet | null) => {
  sheet = next;
  followers.forEach((tell) => tell());
};

export const currentSheet = (): Sheet | null => sheet;

export const followSheets = (onChange: () => void): (() => void) => {
  followers.add(onChange);
  return () => followers.delete(onChange);
};

/** Shows a `BottomSheet` over the screens, in place of the one that may be there. Messages still show above it. */
export const openSheet = (content: ReactElement, opener: Sheet['opener']): void =>
  change({ key: noteOpening(), content, opener, isOpen: true });

/** Does nothing when no sheet is open. */
export const dismissSheet = (): void => {
  if (sheet?.isOpen) {
    change({ ...sheet, isOpen: false });
  }
};

export const removeSheet = (): void => change(null);
