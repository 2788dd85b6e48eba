/*
 * Checks the amount and the reason that the customer types, and writes the amount with a comma and
 * two decimals.
 */
import { formSchema } from '@zq/components';
import { withoutBlanks } from '@zq/core';
import { fieldRules } from '@/payments/common/fieldRules';

const toNumber = (text: string) => Number(withoutBlanks(text).replace(',', '.'));
const isWritten = (pattern: RegExp) => (text: string) => pattern.test(withoutBlanks(text));

const TWO_DECIMALS = 'Le montant est limité à 2 chiffres après la virgule.';

/**
 * The order of the rules decides which message comes first: "-5" passes the first pattern, so it
 * is refused as too small and not for its decimals. In the last pattern, zeros after the second
 * decimal don't count: "12.500" passes, "12,345" doesn't.
 */
export const validationSchema = formSchema({
  amount: fieldRules(
    [
      // Refuses "1e3" and "0x10", which `Number` would accept.
      [isWritten(/^-?(\d+[,.]?\d*|[,.]\d+)$/), TWO_DECIMALS],
      [(text) => toNumber(text) >= 1, 'Montant supérieur à 1€.'],
      [(text) => toNumber(text) <= 99_999, 'Montant inférieur à 99999€.'],
      [isWritten(/^\d*([,.]\d{0,2}0*)?$/), TWO_DECIMALS],
    ],
    'Montant obligatoire.',
  ),
  reason: fieldRules([
    [
      /^[a-zA-Z0-9 /?:().,'´’+]*$/,
      "Seuls les caractères alphanumériques (sans accent) et les caractères suivants : /?:().,'´’+ sont autorisés.",
    ],
  ]),
});

/** Formats "12.5" as "12,50". */
export const formatFrenchAmount = (text: string): string => toNumber(text).toFixed(2).replace('.', ',');
