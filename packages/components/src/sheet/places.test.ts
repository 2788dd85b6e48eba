/*
 * Checks where a sheet can rest and which place it picks on release.
 */
import { placesOf, placeToRest } from './places';

const places = placesOf([0.5, 0.9], 1000);

test('a sheet rests at its snap points, or below the screen', () => {
  expect(places).toEqual([0, 400, 900]);
});

// Speed adds 0.15 seconds of movement: 100 + 1500 * 0.15 = 325, which is nearer to 400 than to 0.
test.each([
  ['released near the top', 150, 0, 0],
  ['released near the middle', 250, 0, 1],
  ['released near the bottom', 700, 0, 2],
  ['thrown down from the top', 100, 1500, 1],
  ['thrown up from the middle', 380, -1500, 0],
  ['thrown far down from the top', 100, 5000, 2],
])('%s, a sheet moves to the place nearest to the end of its glide', (_case, top, speed, index) => {
  expect(placeToRest(top, speed, places)).toBe(index);
});
