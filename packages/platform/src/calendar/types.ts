export type CalendarEvent = {
  title: string;
  location?: string;
  description?: string;
  /** ISO 8601, like the other dates. */
  start: string;
  end: string;
  alarm?: string;
};
