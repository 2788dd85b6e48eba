/** "05/03/2024 - 14:07" of "2024-03-05T14:07Z": the clock that the text shows, wherever the customer is. */
export const formatUtcDate = (text?: string | null): string => {
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)T(\d\d:\d\d)Z$/.exec(text ?? '') ?? [];
  // A day that the month does not have would roll over.
  const isValid = new Date(text ?? '').getUTCDate() === Number(day);
  return isValid ? `${day}/${month}/${year} - ${time}` : 'Inconnue';
};

export const isBlank = (text?: string | null): boolean => !text?.trim();
