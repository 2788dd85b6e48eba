import { getCalendars, getDefaultCalendarSync, type ExpoCalendar } from 'expo-calendar';
import { Platform } from 'react-native';
import type { CalendarEvent } from './types';

/** Adds an event to the phone's main calendar, and returns its identifier. */
export const saveCalendarEvent = async (event: CalendarEvent): Promise<string | undefined> => {
  const calendar = await findCalendar();
  const start = new Date(event.start);
  const { id } = await calendar.createEvent({
    title: event.title,
    location: event.location,
    notes: event.description,
    startDate: start,
    endDate: new Date(event.end),
    // Minutes relative to the start, which both systems understand.
    alarms: event.alarm
      ? [{ relativeOffset: Math.round((new Date(event.alarm).getTime() - start.getTime()) / 60_000) }]
      : [],
  });
  return id;
};

const findCalendar = async () => {
  if (Platform.OS === 'ios') {
    return getDefaultCalendarSync();
  }
  const calendars = await getCalendars();
  // Each account has a main calendar, and the customer may have hidden it. They would neither see the event there
  // nor be reminded of it.
  const shown = calendars.filter(({ isVisible, isSynced }) => isVisible && isSynced);
  const found = findMain(shown) ?? findMain(calendars);
  if (!found) {
    throw new Error('No calendar takes the event');
  }
  return found;
};

const findMain = (calendars: ExpoCalendar[]): ExpoCalendar | undefined =>
  calendars.find(({ isPrimary }) => isPrimary) ??
  calendars.find(({ allowsModifications }) => allowsModifications);
