import { CODE_CLIENT_MAX_LENGTH } from '@zq/authentication';

/**
 * What of a text belongs in the customer number's field. Hardware keyboards and pasted texts bring more than
 * digits, so the length counts once they are gone ("1000 0001"). What is typed beside the remembered number replaces
 * it; one that was cut into cannot be told from what was typed, and nothing is kept.
 */
export const keepTypedDigits = (text: string, remembered: string): string => {
  const typed = text.replace(remembered, '');
  return typed.includes('*') ? '' : typed.replaceAll(/\D/g, '').slice(0, CODE_CLIENT_MAX_LENGTH);
};
