import type { WeroMessage } from '../services/records';

/** "12.50" is "12.5"; what follows a number does not count. */
export const toAmountText = (text: string): string => String(Number.parseFloat(text));

export const toWeroMessage = (message?: WeroMessage | null): WeroMessage | null =>
  message?.motif || message?.reaction ? message : null;
