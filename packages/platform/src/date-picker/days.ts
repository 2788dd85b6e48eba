import type { DatePickerProps } from './types';

const isDate = (date?: Date): date is Date => date !== undefined && !Number.isNaN(date.getTime());

/** Returns the day of a date, at midnight in UTC. */
export const startOfDay = (date: Date): Date => new Date(date.toISOString().slice(0, 10));

const today = (): Date => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
};

/**
 * Returns the days for a picker. An invalid date sets no limit, or means today if a day is needed. The chosen
 * day is moved inside the limits: an iPhone shows the nearest possible day, and must confirm the same one.
 */
export const daysOf = ({ date, minimumDate, maximumDate }: DatePickerProps) => {
  const bounds = {
    minimumDate: isDate(minimumDate) ? startOfDay(minimumDate) : undefined,
    maximumDate: isDate(maximumDate) ? startOfDay(maximumDate) : undefined,
  };
  const wanted = isDate(date) ? startOfDay(date) : today();
  const first = Math.max(wanted.getTime(), bounds.minimumDate?.getTime() ?? -Infinity);
  return { ...bounds, value: new Date(Math.min(first, bounds.maximumDate?.getTime() ?? Infinity)) };
};
