/*
 * Tests how remote values are parsed, activated, stored and fetched under a time limit. Each
 * configuration gets its own fetch function but opens its store by id, so two with the same id
 * share what was activated.
 */
import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { RemoteValues } from './RemoteValues';

const newConfig = (fetchValues: () => Promise<Record<string, string>>, id = 'remote-test') =>
  new RemoteValues(fetchValues, openKeyValueStore(id));

test.each([
  ['missing', undefined, [true, 90, 'default']],
  ['unreadable', 'maybe', [true, 90, 'maybe']],
  ['empty', '', [false, 90, '']],
  ['a number', '0', [false, 0, '0']],
  ['true', 'TRUE', [true, 90, 'TRUE']],
])('reads a value that is %s', async (_, text, expected) => {
  // The same text is read as all three types. An empty text, for example, gives false for the
  // flag, but is no number, so the days fall back to 90.
  const fetched: Record<string, string> = text === undefined ? {} : { flag: text, days: text, name: text };
  const config = newConfig(async () => fetched);
  await config.setDefaults({ flag: true, days: 90, name: 'default' });
  await config.fetch();
  await config.activate();
  expect([config.getBoolean('flag'), config.getNumber('days'), config.getString('name')]).toEqual(expected);
});

test('fetched values count once they are activated, and after the next start', async () => {
  const fetchValues = jest.fn(async () => ({ flag: 'true' }));
  const config = newConfig(fetchValues, 'activated');
  await config.fetch(300);
  // The first answer is younger than 300 seconds, so this call returns without fetching.
  await config.fetch(300);
  expect([fetchValues.mock.calls.length, config.getBoolean('flag')]).toEqual([1, false]);
  expect([await config.activate(), await config.activate()]).toEqual([true, false]);
  expect(config.getBoolean('flag')).toBe(true);

  // The same id finds the stored values, although this instance never gets an answer.
  const nextStart = newConfig(() => Promise.reject(new Error('offline')), 'activated');
  await expect(nextStart.fetch()).rejects.toThrow('offline');
  expect(nextStart.getBoolean('flag')).toBe(true);
});

test('a fetch fails if the answer is slow, but the answer counts at the next activation', async () => {
  let answer: (values: Record<string, string>) => void = () => {};
  const config = newConfig(() => new Promise((resolve) => (answer = resolve)));
  await config.setConfigSettings({ fetchTimeMillis: 20 });
  await expect(config.fetch()).rejects.toThrow('did not answer in time');
  expect(await config.activate()).toBe(false);

  answer({ flag: 'true' });
  // Lets the handler that keeps the late answer run before the activation.
  await Promise.resolve();
  expect([await config.activate(), config.getBoolean('flag')]).toEqual([true, true]);
});
