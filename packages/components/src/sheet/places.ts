/** How far below its highest place a sheet can rest, from there down. The last place is out of sight. */
export const placesOf = (snapPoints: readonly number[], height: number): number[] => {
  const highest = Math.max(...snapPoints);
  return [...snapPoints, 0].toSorted((a, b) => b - a).map((point) => Math.round((highest - point) * height));
};

/** How long a sheet that is let go would glide on at its speed, in seconds. */
const GLIDE = 0.15;

/** Where it comes to rest: the place nearest to the end of its glide, by its index. */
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
