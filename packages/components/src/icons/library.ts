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
export const library = (load: () => LibraryIcon): Row => ({ shapes: () => load().default });
