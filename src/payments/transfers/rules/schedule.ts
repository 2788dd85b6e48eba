import { Patterns, currentTimestamp, formatDate, formatDateFr, parseDateFrToUtc } from '@zq/core';
import { stepOf, type Periodicity } from './periodicity';

type Day = Date | null | undefined;
type Word = Periodicity | null | undefined;

const DAY_MS = 86_400_000;

// A day of the bank is a date at midnight UTC, so everything here counts in UTC. In the device's own time
// zone, the first of a month could be the day before.

const addMonths = (date: Date, count: number): Date => {
  const lastDay = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + count + 1, 0)).getUTCDate();
  const result = new Date(date);
  result.setUTCMonth(date.getUTCMonth() + count, Math.min(date.getUTCDate(), lastDay));
  return result;
};

const addSteps = (date: Date, periodicity: Periodicity, steps: number): Date => {
  const { unit, count } = stepOf(periodicity);
  return unit === 'months'
    ? addMonths(date, steps * count)
    : new Date(date.getTime() + steps * count * DAY_MS);
};

/**
 * Returns how many times the rhythm repeats between two days. Months count by the calendar, even if the day
 * in the month isn't reached yet.
 */
const countSteps = (end: Date, start: Date, periodicity: Periodicity): number => {
  const { unit, count } = stepOf(periodicity);
  const between =
    unit === 'months'
      ? 12 * (end.getUTCFullYear() - start.getUTCFullYear()) + end.getUTCMonth() - start.getUTCMonth()
      : Math.floor(end.getTime() / DAY_MS) - Math.floor(start.getTime() / DAY_MS);
  return Math.trunc(between / count);
};

/** Returns the earliest possible end of a permanent transfer, which is one step after its start. */
export const computeNextMinEndDate = (start: Day, periodicity: Word): Date | null => {
  if (!start || !periodicity) {
    return start ?? null;
  }
  return addSteps(start, periodicity, 1);
};

export const isEndDateAcceptable = (start: Day, periodicity: Word, end: Day): boolean => {
  const earliest = computeNextMinEndDate(start, periodicity);
  return !!earliest && !!periodicity && !!end && earliest <= end;
};

/**
 * Returns the day of the last transfer, or null if the end is before the start. If the transfer is repeated
 * by months, that day can lie after the end, but in the same month.
 */
export const computeNextDate = (end: Date, start: Day, periodicity: Word): Date | null => {
  if (!start || !periodicity) {
    return start ?? null;
  }
  return end < start ? null : addSteps(start, periodicity, countSteps(end, start, periodicity));
};

/** Returns the number of transfers. */
export const computeEvents = (end: Date, start: Day, periodicity: Word): number =>
  start && periodicity && end >= start ? 1 + countSteps(end, start, periodicity) : 0;

/**
 * Returns only the month if the transfer is repeated by months, and the whole date if it is repeated by
 * weeks.
 */
export const displayTransferDate = (date: Day, periodicity: Word): string => {
  if (!date || !periodicity) {
    return '';
  }
  const isByMonth = stepOf(periodicity).unit === 'months';
  return formatDate(date, isByMonth ? Patterns.MONTH_DATE_FR : Patterns.DATE_FR);
};

/**
 * Returns the current day at the bank, which can differ from the customer's. The bank refuses orders for a
 * past day.
 */
export const today = (): Date => parseDateFrToUtc(formatDateFr(currentTimestamp()));
