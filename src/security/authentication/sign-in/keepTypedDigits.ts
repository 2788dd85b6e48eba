import { CODE_CLIENT_MAX_LENGTH } from '@zq/authentication';
import { withWesternDigits } from '@zq/core';

/**
 * Returns the digits of a text that is typed or pasted into the field of the customer number ("1000 0001"). The text
 * may hold more than digits, so the length is cut last. Digits beside the remembered number replace it. If the customer
 * changes the remembered number itself, nothing is kept, because what they typed can't be told from it.
 */
export const keepTypedDigits = (text: string, remembered: string): string => {
  const typed = withWesternDigits(text.replace(remembered, ''));
  return typed.includes('*') ? '' : typed.replaceAll(/\D/g, '').slice(0, CODE_CLIENT_MAX_LENGTH);
};
