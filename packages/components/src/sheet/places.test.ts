import { placesOf, placeToRest } from './places';

const places = placesOf([0.5, 0.9], 1000);

test('a sheet rests at its snap points, and last of all below the screen', () => {
  expect(places).toEqual([0, 400, 900]);
});

test.each([
  ['left near the top', 150, 0, 0],
  ['left near the middle', 250, 0, 1],
  ['left near the bottom', 700, 0, 2],
  ['thrown down from the top', 100, 1500, 1],
  ['thrown up from the middle', 380, -1500, 0],
  ['thrown far down from the top', 100, 5000, 2],
])('%s, it goes to the place that it glides to', (_case, top, speed, index) => {
  expect(placeToRest(top, speed, places)).toBe(index);
});
