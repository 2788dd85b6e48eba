/*
 * Checks the arithmetic of dragging rows: the order after a drop, and the direction in which the
 * list scrolls.
 */
import { moveTo, orderOf, placesOf, ROW_PITCH, scrollStep } from './dragRules';

test.each([
  ['a row dropped near its place returns to it', 'b', 1.4, 'abcd'],
  ['a row moves down past two others', 'a', 2.1, 'bcad'],
  ['a row moves up past two others', 'd', 0.6, 'adbc'],
  ['a row dropped above the list becomes the first', 'c', -3, 'cabd'],
  ['a row dropped below the list becomes the last', 'b', 20, 'acdb'],
])('%s', (_, type, rows, order) => {
  // The height is given in rows: 2.1 rounds to place 2, so "a" becomes the third row in "bcad".
  expect(orderOf(moveTo(placesOf('abcd'.split('')), type, rows * ROW_PITCH)).join('')).toBe(order);
});

test('the list only scrolls while the finger is near its edges', () => {
  expect([20, 400, 780].map((finger) => Math.sign(scrollStep(finger, 800)))).toEqual([-1, 0, 1]);
});
