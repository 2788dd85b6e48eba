import { received } from '../received';
import type { CalendarEvent } from './types';

/** Records the event in `__platform`, because browsers have no access to a calendar. */
export const saveCalendarEvent = async (event: CalendarEvent): Promise<string | undefined> => {
  // Calendars refuse such an event, too.
  if (!event.start || !event.end) {
    throw new Error('The event has no beginning or no end');
  }
  return String(received.calendarEvents.push(event));
};
