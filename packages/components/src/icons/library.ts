import type { Shape } from './shapes';

export type Row = {
  /** Builds the drawing when it is first shown. */
  shapes: () => readonly Shape[];
  /** Colour of the drawing unless it is tinted. */
  color?: string;
  /** For a drawing that isn't on the grid of 24 by 24. */
  viewBox?: string;
};

type LibraryIcon = { default: readonly Shape[] };

/** Returns the row of an icon from the library. Its file loads when the icon is first shown. */
export const library = (load: () => LibraryIcon): Row => ({ shapes: () => joinLines(load().default) });

/**
 * Joins the lines of an icon into one path. Each shape is a view of its own, and a list shows hundreds of
 * them. `M0 0` returns to the corner, from which each line starts.
 */
const joinLines = (shapes: readonly Shape[]): readonly Shape[] => [
  ...shapes.filter(([element]) => element !== 'path'),
  ['path', { d: shapes.flatMap(([element, { d }]) => (element === 'path' ? [d] : [])).join('M0 0') }],
];
