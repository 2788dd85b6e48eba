import { followedValue } from '@zq/platform';
import type { ReactElement, RefObject } from 'react';
import type { View } from 'react-native';
import { noteChange } from '../modal/changes';

type Sheet = {
  /** New for each opening. So a sheet starts afresh, even if the one before is still closing. */
  key: number;
  content: ReactElement;
  /** Control that opened the sheet. It gets the focus back when the sheet closes. */
  opener: RefObject<View | null>;
  /** False while the sheet is closing. The sheet is removed once it has left the screen. */
  isOpen: boolean;
};

const sheet = followedValue<Sheet | null>(null);

export const useSheet = sheet.useValue;

export const isSheetOpen = (): boolean => sheet.get()?.isOpen ?? false;

/** Calls `onChange` whenever a sheet opens or closes. Returns a function that stops it. */
export const followSheets = sheet.follow;

/**
 * Opens a `BottomSheet` over the screens. It replaces one that is already open. Modals still appear above it.
 */
export const openSheet = (content: ReactElement, opener: Sheet['opener']): void =>
  sheet.set({ key: noteChange(), content, opener, isOpen: true });

/** Closes the open sheet, if there is one. */
export const dismissSheet = (): void => {
  const open = sheet.get();
  if (open?.isOpen) {
    noteChange();
    sheet.set({ ...open, isOpen: false });
  }
};

export const removeSheet = (): void => sheet.set(null);
