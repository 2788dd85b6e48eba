import { getAppType } from './device';
import { filterAsync, tuple } from './lists';
import { Matcher } from './Matcher';
import { withoutFields } from './queryText';
import { Base64, prependUrlSlashIfNecessary } from './texts';

test.each([
  ['Relevé d’été à 3 €', 'UmVsZXbDqSBk4oCZw6l0w6kgw6AgMyDigqw='],
  ['', ''],
])('Base64 of "%s" and back', (text, base64) => {
  expect(Base64.encode(text)).toBe(base64);
  expect(Base64.decode(base64, 'utf-8')).toBe(text);
});

test('small helpers', async () => {
  expect(['img/a.png', '/img/a.png'].map(prependUrlSlashIfNecessary)).toEqual(['/img/a.png', '/img/a.png']);
  expect([tuple(), tuple(1, 'a')]).toEqual([[], [1, 'a']]);
  expect(['fr.zq.particuliers', 'fr.zq.professionnels', 'zqmobile'].map(getAppType)).toEqual([
    'PRI',
    'PRO',
    'PRI',
  ]);
  const slowFirst = async (wait: number) => {
    await new Promise((resolve) => setTimeout(resolve, wait));
    return wait !== 5;
  };
  expect(await filterAsync([20, 5, 1], slowFirst)).toEqual([20, 1]);
});

test.each([
  ['https://bank.test/icd/a.html?carte=1', 'https://bank.test/icd/a.html'],
  ['https://bank.test/icd/a.html#/form?compte=1#2', 'https://bank.test/icd/a.html#/form'],
  ['https://bank.test/a?b=1#/c', 'https://bank.test/a#/c'],
  // A page whose address has fields gets further ones at its end, behind the route.
  ['https://bank.test/a.html?b=1#/c&carte=2268', 'https://bank.test/a.html#/c'],
  ['about:blank', 'about:blank'],
])('strangers may know %s as %s', (address, known) => {
  expect(withoutFields(address)).toBe(known);
});

test('the first rule that holds decides, also when it gives nothing, and no later one is asked', () => {
  const later = jest.fn();
  const chosen = Matcher(3)
    .on((value) => value > 5, later)
    .on(
      (value) => value > 2,
      () => undefined,
    )
    .on(later, later)
    .otherwise(later);
  expect(chosen).toBeUndefined();
  expect(later).not.toHaveBeenCalled();
  expect(Matcher('a').otherwise((value) => `${value}!`)).toBe('a!');
});
