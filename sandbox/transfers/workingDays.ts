import { addDays, type Day } from '../world/days';

/** Returns the day itself, or the next Monday if it lies in a weekend. */
export const nextWorkingDay = (day: Day): Day => {
  const dayOfWeek = new Date(day).getUTCDay();
  return addDays(day, dayOfWeek === 6 ? 2 : dayOfWeek === 0 ? 1 : 0);
};

/** Returns "2026-03-05" for "05/03/2026", and undefined if the text has another form. */
export const fromFrenchDay = (text: string | null): Day | undefined =>
  /^\d\d\/\d\d\/\d{4}$/.test(text ?? '') ? text?.split('/').toReversed().join('-') : undefined;
