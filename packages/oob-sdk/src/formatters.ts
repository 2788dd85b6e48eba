/**
 * Returns "05/03/2024 - 14:07" for "2024-03-05T14:07Z". The time isn't converted to the customer's time zone.
 */
export const formatUtcDate = (text?: string | null): string => {
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)T(\d\d:\d\d)Z$/.exec(text ?? '') ?? [];
  // `Date` turns a day that doesn't exist, such as February 31, into a day of the next month.
  const isValid = new Date(text ?? '').getUTCDate() === Number(day);
  return isValid ? `${day}/${month}/${year} - ${time}` : 'Inconnue';
};

export const isBlank = (text?: string | null): boolean => !text?.trim();
