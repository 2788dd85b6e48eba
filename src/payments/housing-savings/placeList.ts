/** Greatest height of a list. */
const MAX_HEIGHT = 300;
const EDGE = 16;

export type ListPlace = { top: number; maxHeight: number };

type Tile = {
  top: number;
  height: number;
  /** Number of accounts in the list. */
  count: number;
  windowHeight: number;
};

/**
 * Returns the place of a list: below the tile that opens it, or above a tile near the lower edge. The whole
 * list stays on the screen.
 */
export const placeList = ({ top, height, count, windowHeight }: Tile): ListPlace => {
  const isAbove = count > 0 && top + 3 * height > windowHeight;
  const wanted = top - (count >= 4 ? MAX_HEIGHT : Math.min(MAX_HEIGHT, count * height));
  const listTop = isAbove ? Math.max(EDGE, wanted) : top + height;
  const end = isAbove ? top : windowHeight - EDGE;
  return { top: listTop, maxHeight: Math.min(MAX_HEIGHT, end - listTop) };
};
