/** No list is higher. */
const MAX_HEIGHT = 300;
const EDGE = 16;

export type ListPlace = { top: number; maxHeight: number };

type Tile = {
  top: number;
  height: number;
  /** How many accounts the list holds. */
  count: number;
  windowHeight: number;
};

/** Below the tile that opens the list, or above one that stands near the lower edge; always whole on the screen. */
export const placeList = ({ top, height, count, windowHeight }: Tile): ListPlace => {
  const isAbove = count > 0 && top + 3 * height > windowHeight;
  const wanted = top - (count >= 4 ? MAX_HEIGHT : Math.min(MAX_HEIGHT, count * height));
  const listTop = isAbove ? Math.max(EDGE, wanted) : top + height;
  const end = isAbove ? top : windowHeight - EDGE;
  return { top: listTop, maxHeight: Math.min(MAX_HEIGHT, end - listTop) };
};
