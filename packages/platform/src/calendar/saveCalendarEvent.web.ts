import { received } from '../received';
import type { CalendarEvent } from './types';

/** A browser reaches no calendar: the event stays in `__platform`. */
export const saveCalendarEvent = async (event: CalendarEvent): Promise<string | undefined> => {
  // Calendars refuse it too.
  if (!event.start || !event.end) {
    throw new Error('The event has no beginning or no end');
  }
  return String(received.calendarEvents.push(event));
};
