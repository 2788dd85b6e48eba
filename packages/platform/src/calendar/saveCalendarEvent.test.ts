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

test('an appointment goes into the calendar that an iPhone uses for new ones', async () => {
  // The list of an iPhone holds its reminders too, to which it gives us no access.
  jest.mocked(getCalendars).mockRejectedValue(new Error('Missing permission: REMINDERS'));
  jest.mocked(getDefaultCalendarSync).mockReturnValue(calendar('private'));
  expect(await saveCalendarEvent(event)).toBe('in private');
});

test.each([
  [
    'the main calendar',
    [{ allowsModifications: true }, { allowsModifications: true, isPrimary: true }],
    'in 1',
  ],
  ['one that can be written', [{ allowsModifications: false }, { allowsModifications: true }], 'in 1'],
])('on Android it goes into %s', async (_, calendars, place) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest
    .mocked(getCalendars)
    .mockResolvedValue(calendars.map((facts, index) => calendar(String(index), facts)));
  expect(await saveCalendarEvent(event)).toBe(place);
});

test('a phone without a calendar does not keep it in silence', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(getCalendars).mockResolvedValue([]);
  await expect(saveCalendarEvent(event)).rejects.toThrow('No calendar');
});
