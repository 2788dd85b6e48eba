/** A `Date`, or a date as the bank sends it: a time stamp as a number or a text, or a French or ISO date. */
export type DateValue = Date | number | string;

export const Patterns = { DATE_FR: 'dd/MM/yyyy', MONTH_DATE_FR: 'MMMM yyyy' } as const;
type Pattern = (typeof Patterns)[keyof typeof Patterns] | 'd MMMM yyyy';

/**
 * Formats a date as a calendar day, which is the same wherever the customer is. Midnight UTC stands for a
 * day. Other dates of the bank count by the clock in Paris, and a `Date` by the clock of the device. A text
 * that isn't a date is returned as it is.
 */
export const formatDate = (date: DateValue | null | undefined, pattern: Pattern): string => {
  const day = toCalendarDay(date);
  if (Number.isNaN(day.getTime())) {
    return typeof date === 'string' ? date : '';
  }
  const [dayOfMonth, month] = [day.getUTCDate(), day.getUTCMonth()];
  const parts: Record<string, string> = {
    dd: twoDigits(dayOfMonth),
    d: dayOfMonth === 1 ? '1er' : String(dayOfMonth),
    MM: twoDigits(month + 1),
    MMMM: MONTHS[month] ?? '',
    yyyy: String(day.getUTCFullYear()).padStart(4, '0'),
  };
  return pattern.replace(/[a-z]+/gi, (part) => parts[part] ?? part);
};

/** Returns a date like "05/03/2026". */
export const formatDateFr = (date: DateValue): string => formatDate(date, Patterns.DATE_FR);

/** Returns a date like "5 mars 2026". */
export const formatDisplayDateFr = (date: DateValue): string => formatDate(date, 'd MMMM yyyy');
export const formatDateMoisLettreFr = formatDisplayDateFr;
export const formatTo_D_MMMM_YYYY = formatDisplayDateFr;

/** Returns a date and time of the bank as an ISO text in UTC, or an empty text if it is invalid. */
export const formatToDateUtc = (date: DateValue): string => {
  const moment = toMoment(date);
  return Number.isNaN(moment.getTime()) ? '' : moment.toISOString();
};

/**
 * Returns midnight UTC of a day like "05/03/2026". A time after it doesn't count. For any other text, returns an
 * invalid date.
 */
export const parseDateFrToUtc = (text: string): Date => {
  const [, day, month, year] = (/^(\d\d)\/(\d\d)\/(\d{4})(?:[T ]|$)/.exec(text) ?? []).map(Number);
  const date = new Date(Date.UTC(year ?? Number.NaN, (month ?? 0) - 1, day));
  const isPossible = date.getUTCDate() === day && date.getUTCMonth() + 1 === month;
  return isPossible ? date : new Date(Number.NaN);
};

/** Like `parseDateFrToUtc`, but returns undefined if the date is missing or unreadable. */
export const parseDateOptionFrToDate = (text?: string | null): Date | undefined => {
  const date = parseDateFrToUtc(text ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
};

export const currentDate = (): Date => new Date();
export const currentTimestamp = (): number => Date.now();
export const isDateExpired = (date: DateValue): boolean => toMoment(date).getTime() < Date.now();

/**
 * True if a time that the device has stored is more than a day ahead. Its clock was wrong then, so the time says
 * nothing about today.
 */
export const wasClockAhead = (storedAt: number): boolean => storedAt - Date.now() > DAY_IN_MS;

const MONTHS = [
  'janvier',
  'février',
  'mars',
  'avril',
  'mai',
  'juin',
  'juillet',
  'août',
  'septembre',
  'octobre',
  'novembre',
  'décembre',
];
const DAY_IN_MS = 86_400_000;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Returns a `Date` whose day in UTC is the calendar day of the value. */
const toCalendarDay = (date: DateValue | null | undefined): Date => {
  const moment = toMoment(date);
  // Midnight UTC is on the same day in Paris. This saves the clock, which is slow to create.
  if (moment.getTime() % DAY_IN_MS === 0) {
    return moment;
  }
  return date instanceof Date
    ? new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()))
    : toParisClock(moment);
};

const WRITTEN_DATE =
  /^(?:(\d\d)\/(\d\d)\/(\d{4})|(\d{4})-(\d\d)-(\d\d))(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.\d+)?)?)?$/;

const toMoment = (date: DateValue | null | undefined): Date => {
  if (typeof date !== 'string') {
    // `new Date(null)` would be the beginning of 1970.
    return new Date(date ?? Number.NaN);
  }
  if (/^-?\d+$/.test(date)) {
    return new Date(Number(date));
  }
  const written = WRITTEN_DATE.exec(date);
  if (!written) {
    return new Date(date);
  }
  const [, dayFr, monthFr, yearFr, year = yearFr, month = monthFr, day = dayFr, ...time] = written;
  const [hours = 0, minutes = 0, seconds = 0] = time.map((part) => Number(part ?? 0));
  const onTheClock = new Date(
    Date.UTC(Number(year), Number(month) - 1, Number(day), hours, minutes, seconds),
  );
  // A day without a time is midnight UTC. A time counts by the clocks in Paris.
  return time[0] === undefined
    ? onTheClock
    : new Date(2 * onTheClock.getTime() - toParisClock(onTheClock).getTime());
};

let parisClock: Intl.DateTimeFormat | undefined;

/** Returns a `Date` whose fields in UTC show the time of the clocks in Paris. */
export const toParisClock = (moment: Date): Date => {
  if (Number.isNaN(moment.getTime())) {
    return moment;
  }
  parisClock ??= new Intl.DateTimeFormat('en-GB', {
    // Without this, an iPhone with the Buddhist calendar writes the year 2570 for 2027.
    calendar: 'gregory',
    timeZone: 'Europe/Paris',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
    hourCycle: 'h23',
  });
  const text = parisClock.format(moment);
  const [day, month, year, hours = 0, minutes, seconds] = text.split(/\D+/).map(Number);
  // An iPhone that is set to twelve hours may write them in spite of `hourCycle`.
  const half = /[ap]m/i.exec(text)?.[0].toLowerCase();
  const hour = half ? (hours % 12) + (half === 'pm' ? 12 : 0) : hours;
  return new Date(Date.UTC(year ?? 0, (month ?? 1) - 1, day, hour, minutes, seconds));
};
