/**
 * What of a text belongs in the customer number's field. Hardware keyboards and pasted texts bring more than
 * digits; and once the customer touches the masked number nothing of it can be kept.
 */
export const keepTypedDigits = (text: string): string =>
  text.includes('*') ? '' : text.replaceAll(/\D/g, '');
