import type { DatePickerProps } from './types';

const isDate = (date?: Date): date is Date => date !== undefined && !Number.isNaN(date.getTime());

/** Returns the day of a date, at midnight in UTC. */
export const startOfDay = (date: Date): Date => new Date(date.toISOString().slice(0, 10));

const today = (): Date => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
};

/**
 * Returns the days for a picker. An invalid date sets no limit, or means today if a day is needed. A last day
 * before the first one sets no limit either, because the phone's calendar throws an error for it. The chosen day
 * is moved inside the limits: an iPhone shows the nearest possible day, and must confirm the same one.
 * `earliest` is the first day if the caller gives none.
 */
export const daysOf = ({ date, minimumDate, maximumDate }: DatePickerProps, earliest?: Date) => {
  const from = isDate(minimumDate) ? startOfDay(minimumDate) : earliest;
  const to = isDate(maximumDate) ? startOfDay(maximumDate) : undefined;
  const bounds = { minimumDate: from, maximumDate: from && to && to < from ? undefined : to };
  const wanted = isDate(date) ? startOfDay(date) : today();
  const first = Math.max(wanted.getTime(), bounds.minimumDate?.getTime() ?? -Infinity);
  return { ...bounds, value: new Date(Math.min(first, bounds.maximumDate?.getTime() ?? Infinity)) };
};
