import { CODE_CLIENT_MAX_LENGTH } from '@zq/authentication';
import { withWesternDigits } from '@zq/core';

/**
 * Returns the digits that a customer has typed or pasted into the field of the customer number, even from a
 * text such as "1000 0001". If the field holds the remembered number, such as "******78", digits typed beside
 * it replace it. If the customer changes the remembered number itself, the result is empty, because the
 * digits that are left are no whole number.
 */
export const keepTypedDigits = (text: string, remembered: string): string => {
  const typed = withWesternDigits(text.replace(remembered, ''));
  return typed.includes('*') ? '' : typed.replaceAll(/\D/g, '').slice(0, CODE_CLIENT_MAX_LENGTH);
};
