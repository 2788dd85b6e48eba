import { formatAmountWithoutPositiveSymbol } from '@zq/components';
import { formatDateFr } from '@zq/core';

/** "31/12/2026" */
export const formatISODate = (text?: string | null): string => (text ? formatDateFr(text) : '');

/** "18:00" for "180000"; any other text stays as it is. */
export const formatHour = (text?: string | null): string =>
  (text ?? '').replace(/^(\d\d)(\d\d)\d\d$/, '$1:$2');

/** Only " €" without an amount. */
export const formatEuros = (amount?: number | null): string =>
  `${amount == null ? '' : formatAmountWithoutPositiveSymbol(amount)} €`;
