/**
 * Returns where a sheet can rest, as distances below its highest place, from top to bottom. The last place is
 * below the screen.
 */
export const placesOf = (snapPoints: readonly number[], height: number): number[] => {
  const highest = Math.max(...snapPoints);
  return [...snapPoints, 0].toSorted((a, b) => b - a).map((point) => Math.round((highest - point) * height));
};

/** Seconds for which a released sheet would glide on at its speed. */
const GLIDE = 0.15;

/** Returns the index of the place nearest to the end of the glide. */
export const placeToRest = (top: number, speed: number, places: readonly number[]): number => {
  'worklet';
  const end = top + speed * GLIDE;
  let nearest = 0;
  for (let index = 1; index < places.length; index++) {
    if (Math.abs(places[index] - end) < Math.abs(places[nearest] - end)) {
      nearest = index;
    }
  }
  return nearest;
};
