/** Distance from the top of one row to the top of the next. */
export const ROW_PITCH = 72;

/** Distance from an edge of the list within which the list scrolls under the dragged row. */
const EDGE = 96;
const POINTS_PER_FRAME = 7;

/** Place of each row, counted from 0. */
export type Places = Readonly<Record<string, number>>;

export const placesOf = (types: readonly string[]): Places =>
  Object.fromEntries(types.map((type, place) => [type, place]));

export const orderOf = (places: Places): string[] =>
  Object.keys(places).toSorted((a, b) => places[a] - places[b]);

/** Returns the places after a row was dragged to `top`. The rows that it has passed move by one place. */
export const moveTo = (places: Places, type: string, top: number): Places => {
  'worklet';
  const types = Object.keys(places);
  const from = places[type];
  const to = Math.max(0, Math.min(types.length - 1, Math.round(top / ROW_PITCH)));
  if (from === to) {
    return places;
  }
  const moved: Record<string, number> = {};
  for (const other of types) {
    const place = places[other];
    const isPassed = from < to ? place > from && place <= to : place >= to && place < from;
    moved[other] = isPassed ? place + (from < to ? -1 : 1) : place;
  }
  moved[type] = to;
  return moved;
};

/**
 * Returns how far the list scrolls in one frame. `finger` is the distance of the finger from the list's upper
 * edge.
 */
export const scrollStep = (finger: number, height: number): number => {
  'worklet';
  if (finger < EDGE) {
    return -POINTS_PER_FRAME;
  }
  return finger > height - EDGE ? POINTS_PER_FRAME : 0;
};
