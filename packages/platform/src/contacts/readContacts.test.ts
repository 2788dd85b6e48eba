/*
 * Checks how long an answer of `readContacts` is kept.
 */
import { AppState } from 'react-native';
import { readContacts } from './readContacts';

const mockRead = jest.fn();
jest.mock('expo-contacts', () => ({ Contact: { getAllDetails: () => mockRead() }, ContactField: {} }));

test('reads the contacts only once, until the customer may have changed them', async () => {
  // Must come before the first call, because the listener is registered only once.
  const states = jest.spyOn(AppState, 'addEventListener');
  mockRead.mockRejectedValueOnce(new Error('Not now'));
  await expect(readContacts()).rejects.toThrow('Not now');

  mockRead.mockResolvedValue([{ id: '1', fullName: 'Léa', phones: [], emails: [] }]);
  const answers = await Promise.all([readContacts(), readContacts()]);
  expect([...answers, await readContacts()].map(([{ displayName }]) => displayName)).toEqual([
    'Léa',
    'Léa',
    'Léa',
  ]);
  // The failed reading wasn't kept, and the three calls after it shared the second one.
  expect(mockRead).toHaveBeenCalledTimes(2);

  // Runs the registered listener, as if the customer had come back to the application.
  states.mock.calls[0][1]('active');
  await readContacts();
  expect(mockRead).toHaveBeenCalledTimes(3);
});
