/*
 * Calls `getUniqueId` twice on a store that holds nothing and throws on writing, so the second
 * answer comes from the variable in memory.
 */
import { getUniqueId } from './uniqueId';

jest.mock('../key-value-store/keyValueStore', () => ({
  openKeyValueStore: () => ({
    get: () => undefined,
    set: () => {
      throw new Error('no space left');
    },
  }),
}));

test('a device with full storage still has an identifier, which stays the same', async () => {
  const id = await getUniqueId();
  expect(id).toMatch(/./);
  expect(await getUniqueId()).toBe(id);
});
