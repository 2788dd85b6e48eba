/*
 * Checks which message `toError` gives for each kind of thrown value.
 */
import { toError } from './toError';

const circular: { self?: object } = {};
// An object that contains itself makes `JSON.stringify` throw, which leads into the `catch`.
circular.self = circular;

test.each([
  ['the error itself', new Error('No sensor'), 'No sensor'],
  ['a text', 'No sensor', 'No sensor'],
  ['the fields of an answer', { code: 7 }, '{"code":7}'],
  ['a rejection without a reason', undefined, 'Unknown error'],
  ['a value that can’t be written', circular, 'Unknown error'],
])('reports %s', (_, thrown, message) => {
  expect(toError(thrown)).toMatchObject({ name: 'Error', message });
});
