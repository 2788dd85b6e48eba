/*
 * Checks which calendar `saveCalendarEvent` picks on each system. Fake calendars name themselves
 * in the identifier of the event they create, so the returned identifier shows the choice.
 */
import { getCalendars, getDefaultCalendarSync, type ExpoCalendar } from 'expo-calendar';
import { Platform } from 'react-native';
import { saveCalendarEvent } from './saveCalendarEvent';

const calendar = (id: string, facts: object = {}) =>
  ({ ...facts, createEvent: async () => ({ id: `in ${id}` }) }) as unknown as ExpoCalendar;

jest.mock('expo-calendar', () => ({
  getCalendars: jest.fn(),
  getDefaultCalendarSync: jest.fn(),
}));

const event = {
  title: 'Rendez-vous',
  location: 'Agence',
  description: '',
  start: '2027-01-04T09:00:00.000Z',
  end: '2027-01-04T10:00:00.000Z',
};

test('an iPhone adds an event to its default calendar', async () => {
  // On an iPhone, this list also contains the reminders, to which the application has no access.
  jest.mocked(getCalendars).mockRejectedValue(new Error('Missing permission: REMINDERS'));
  // The event can only end up here if the code doesn't ask for the list, which rejects.
  jest.mocked(getDefaultCalendarSync).mockReturnValue(calendar('private'));
  expect(await saveCalendarEvent(event)).toBe('in private');
});

// The identifier of a calendar is its index in the list. In the first two cases no calendar is
// marked as visible and synced, so the search falls back to the whole list; there, a main calendar
// wins over an earlier one that allows changes. In the last case, calendars 0 and 1 each lack one
// of the two marks, which leaves 2.
test.each([
  [
    'the main calendar',
    [{ allowsModifications: true }, { allowsModifications: true, isPrimary: true }],
    'in 1',
  ],
  ['a calendar that allows changes', [{ allowsModifications: false }, { allowsModifications: true }], 'in 1'],
  [
    'the main calendar that it shows, if the customer has hidden or stopped those of other accounts',
    [
      { isPrimary: true, isVisible: false, isSynced: true },
      { isPrimary: true, isVisible: true, isSynced: false },
      { isPrimary: true, isVisible: true, isSynced: true },
    ],
    'in 2',
  ],
])('Android adds an event to %s', async (_, calendars, place) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest
    .mocked(getCalendars)
    .mockResolvedValue(calendars.map((facts, index) => calendar(String(index), facts)));
  expect(await saveCalendarEvent(event)).toBe(place);
});

test('fails on a phone without a calendar', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(getCalendars).mockResolvedValue([]);
  await expect(saveCalendarEvent(event)).rejects.toThrow('No calendar');
});
