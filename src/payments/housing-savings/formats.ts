import { formatDateFr } from '@zq/core';

/** Formats "2026-12-31" as "31/12/2026". */
export const formatISODate = (text?: string | number | null): string => (text ? formatDateFr(text) : '');

/** Formats "180000" as "18:00", even if it is a number. Any other text stays as it is. */
export const formatHour = (text?: string | number | null): string =>
  String(text ?? '').replace(/^(\d\d)(\d\d)\d\d$/, '$1:$2');
