import { toParisClock } from '@zq/core';

type Period = readonly [from: string, to: string];

export type OpeningSchedule = {
  /** "2026-12-25" */
  closedDays: readonly string[];
  /** By day of the week, from Monday as "1" to Sunday as "7": [["08:00", "12:30"], ["14:00", "20:00"]]. */
  dailyOpeningHoursWeekMap: Readonly<Partial<Record<string, readonly Period[] | null>>>;
};

/**
 * True if the service is open, by the clock in Paris. The minute at which a period ends is already closed.
 */
export const isServiceOpenOnDatetime = (
  moment: Date,
  { closedDays, dailyOpeningHoursWeekMap }: OpeningSchedule,
): boolean => {
  const clock = toParisClock(moment);
  const [day, time] = clock.toISOString().split('T');
  const periods = dailyOpeningHoursWeekMap[clock.getUTCDay() || 7];
  return (
    // The bank writes the file by hand. A day may say "fermé", and the closed days may be a list, a text or a
    // record. Such a mistake must not hide the phone numbers.
    Array.isArray(periods) &&
    !JSON.stringify(closedDays).includes(day) &&
    periods.filter(Array.isArray).some(([from, to]) => inFull(from) <= time && time < inFull(to))
  );
};

/** Returns "8:00" as "08:00", because hours are compared as texts. */
const inFull = (hour: unknown): string => String(hour).padStart(5, '0');
