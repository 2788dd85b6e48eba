import { moveTo, orderOf, placesOf, ROW_PITCH, scrollStep } from './dragRules';

test.each([
  ['a row dropped near its place goes back', 'b', 1.4, 'abcd'],
  ['down, past two rows', 'a', 2.1, 'bcad'],
  ['up, past two rows', 'd', 0.6, 'adbc'],
  ['above the list', 'c', -3, 'cabd'],
  ['below the list', 'b', 20, 'acdb'],
])('%s', (_, type, rows, order) => {
  expect(orderOf(moveTo(placesOf('abcd'.split('')), type, rows * ROW_PITCH)).join('')).toBe(order);
});

test('the list scrolls on near its edges only', () => {
  expect([20, 400, 780].map((finger) => Math.sign(scrollStep(finger, 800)))).toEqual([-1, 0, 1]);
});
