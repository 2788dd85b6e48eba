import { Patterns, currentTimestamp, formatDate, formatDateFr, parseDateFrToUtc } from '@zq/core';
import { stepOf, type Periodicity } from './periodicity';

type Day = Date | null | undefined;
type Word = Periodicity | null | undefined;

const DAY_MS = 86_400_000;

// The bank's days are midnight UTC: counted on the device's own clock, the first of a month could be the day before.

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

/** Whole steps from one day to another, months counted by the calendar. */
const countSteps = (end: Date, start: Date, periodicity: Periodicity): number => {
  const { unit, count } = stepOf(periodicity);
  const between =
    unit === 'months'
      ? 12 * (end.getUTCFullYear() - start.getUTCFullYear()) + end.getUTCMonth() - start.getUTCMonth()
      : Math.floor(end.getTime() / DAY_MS) - Math.floor(start.getTime() / DAY_MS);
  return Math.trunc(between / count);
};

/** The earliest end of a permanent transfer. */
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

/** When the last transfer is made. */
export const computeNextDate = (end: Date, start: Day, periodicity: Word): Date | null => {
  if (!start || !periodicity) {
    return start ?? null;
  }
  return end < start ? null : addSteps(start, periodicity, countSteps(end, start, periodicity));
};

/** How many transfers are made. */
export const computeEvents = (end: Date, start: Day, periodicity: Word): number =>
  start && periodicity && end >= start ? 1 + countSteps(end, start, periodicity) : 0;

/** The month alone for a transfer that is made by the month. */
export const displayTransferDate = (date: Day, periodicity: Word): string => {
  if (!date || !periodicity) {
    return '';
  }
  const isByMonth = stepOf(periodicity).unit === 'months';
  return formatDate(date, isByMonth ? Patterns.MONTH_DATE_FR : Patterns.DATE_FR);
};

/** The bank's day, wherever the customer is: it takes no order for the day before. */
export const today = (): Date => parseDateFrToUtc(formatDateFr(currentTimestamp()));
