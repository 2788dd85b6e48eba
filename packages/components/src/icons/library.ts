import type { Shape } from './shapes';

export type Row = {
  /** A drawing is only made when it is first shown. */
  shapes: () => readonly Shape[];
  /** The colour of the drawing where nobody tints it. */
  color?: string;
  /** Of a drawing that is larger than an icon. */
  viewBox?: string;
};

type LibraryIcon = { default: readonly Shape[] };

/** An icon of the library, which is brought in when it is first shown. */
export const library = (load: () => LibraryIcon): Row => ({ shapes: () => joinLines(load().default) });

/**
 * Each shape is a view of its own, and a list shows hundreds of them: the lines of an icon are drawn as one. Each
 * starts from the corner again, as if it stood alone.
 */
const joinLines = (shapes: readonly Shape[]): readonly Shape[] => [
  ...shapes.filter(([element]) => element !== 'path'),
  ['path', { d: shapes.flatMap(([element, { d }]) => (element === 'path' ? [d] : [])).join('M0 0') }],
];
