/** A calendar day in the form "2026-03-12", the same in every time zone. */
export type Day = string;

const DAY_MS = 86_400_000;

const parisDay = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Europe/Paris' });

export const dayOf = (moment: Date): Day => parisDay.format(moment);

export const addDays = (day: Day, count: number): Day =>
  new Date(Date.parse(day) + count * DAY_MS).toISOString().slice(0, 10);

/** Returns a day in the month that lies `monthsAgo` months before the month of `day`. */
export const dayOfMonth = (day: Day, monthsAgo: number, dayNumber: number): Day => {
  const [year = 0, month = 1] = day.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1 - monthsAgo, dayNumber)).toISOString().slice(0, 10);
};

/**
 * Returns the same day of another month. If that month is too short, the day falls into the month after it.
 */
export const addMonths = (day: Day, count: number): Day => dayOfMonth(day, -count, Number(day.slice(8)));

/** Returns the day in the form "12/03/2026". */
export const toFrenchDay = (day: Day): string => day.split('-').toReversed().join('/');
