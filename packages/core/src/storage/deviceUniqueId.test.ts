/*
 * Tests that a stored identifier wins over the system's, and that the system's is stored
 * otherwise.
 */
import { getUniqueId } from '@zq/platform';
import { getDeviceUniqueId, storage } from '.';

test('keeps the identifier that an earlier version stored', async () => {
  storage.User.setItem('deviceUniqueId', 'earlier');
  expect(await getDeviceUniqueId()).toBe('earlier');
});

test("stores the system's identifier if there is none", async () => {
  // Removes the "earlier" that the first test left in the shared store.
  storage.User.clearAll();
  const id = await getDeviceUniqueId();
  expect(id).toBe(await getUniqueId());
  expect(storage.User.getItem('deviceUniqueId')).toBe(id);
});
