import { icons } from './icons';
import type { Row } from './library';
import { startIcons } from './startIcons';

export type IconName = keyof typeof startIcons | keyof typeof icons;

/** The long table is only read for the icons that stand in it. */
export const findIcon = (name: IconName): Row =>
  name in startIcons ? startIcons[name as keyof typeof startIcons] : icons[name as keyof typeof icons];

export const listIcons = (): IconName[] => Object.keys({ ...startIcons, ...icons }) as IconName[];
