import type { DatePickerProps } from './types';

const isDate = (date?: Date): date is Date => date !== undefined && !Number.isNaN(date.getTime());

const toDay = (date: Date): Date => new Date(date.toISOString().slice(0, 10));

const today = (): Date => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
};

/**
 * What a picker can be given: a date that is none sets no bound, and stands for today where one is needed. An iPhone
 * shows the nearest possible day in the place of one out of bounds, which must then be the one that is confirmed.
 */
export const daysOf = ({ date, minimumDate, maximumDate }: DatePickerProps) => {
  const bounds = {
    minimumDate: isDate(minimumDate) ? toDay(minimumDate) : undefined,
    maximumDate: isDate(maximumDate) ? toDay(maximumDate) : undefined,
  };
  const wanted = isDate(date) ? toDay(date) : today();
  const first = Math.max(wanted.getTime(), bounds.minimumDate?.getTime() ?? -Infinity);
  return { ...bounds, value: new Date(Math.min(first, bounds.maximumDate?.getTime() ?? Infinity)) };
};

export { toDay };
