import { CODE_CLIENT_MAX_LENGTH } from '@zq/authentication';

/**
 * What of a text belongs in the customer number's field. Hardware keyboards and pasted texts bring more than
 * digits, so the length counts once they are gone ("1000 0001"); and once the customer touches the masked number
 * nothing of it can be kept.
 */
export const keepTypedDigits = (text: string): string =>
  text.includes('*') ? '' : text.replaceAll(/\D/g, '').slice(0, CODE_CLIENT_MAX_LENGTH);
