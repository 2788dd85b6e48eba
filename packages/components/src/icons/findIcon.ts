import { icons } from './icons';
import type { Row } from './library';
import { startIcons } from './startIcons';

export type IconName = keyof typeof startIcons | keyof typeof icons;

/** Returns the row of an icon. Loads the long table only for an icon that isn't in the short one. */
export const findIcon = (name: IconName): Row =>
  name in startIcons ? startIcons[name as keyof typeof startIcons] : icons[name as keyof typeof icons];

export const listIcons = (): IconName[] => Object.keys({ ...startIcons, ...icons }) as IconName[];
