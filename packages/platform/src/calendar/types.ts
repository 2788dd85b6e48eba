export type CalendarEvent = {
  title: string;
  location?: string;
  description?: string;
  /** ISO 8601, as the other moments. */
  start: string;
  end: string;
  alarm?: string;
};
