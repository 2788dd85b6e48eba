/*
 * Checks `initialsOf` with extra spaces, brackets, hyphens, emojis, digits and names without
 * letters.
 */
import { initialsOf } from './Userpic';

test.each([
  ['Anna Keller', 'AK'],
  ['  élise  ', 'É'],
  ['Café des Quais (bar)', 'CB'],
  ['🌻 Jean-Marc', 'J'],
  ['+33 6', '36'],
  ['🌻', ''],
])('"%s" is shown as "%s"', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});
