import type { DatePickerProps } from './types';

const isDate = (date?: Date): date is Date => date !== undefined && !Number.isNaN(date.getTime());

const toDay = (date: Date): Date => new Date(date.toISOString().slice(0, 10));

const today = (): Date => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
};

/** What a picker can be given: a date that is none sets no bound, and stands for today where one is needed. */
export const daysOf = ({ date, minimumDate, maximumDate }: DatePickerProps) => ({
  value: isDate(date) ? toDay(date) : today(),
  minimumDate: isDate(minimumDate) ? toDay(minimumDate) : undefined,
  maximumDate: isDate(maximumDate) ? toDay(maximumDate) : undefined,
});

export { toDay };
