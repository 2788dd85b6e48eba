import { formSchema } from '@zq/components';
import { withoutBlanks } from '@zq/core';

/** Balances at which the gauge is empty and full, as the customer types them. */
export type Thresholds = { min: string; max: string };

const LARGEST = 99_999;

export const validationSchema = formSchema({
  min: (text) => {
    if (!text || !Number.isInteger(toNumber(text))) {
      return refuseText('Min', text);
    }
    return Math.abs(toNumber(text)) > LARGEST
      ? 'La borne Min doit être comprise entre -99 999€ et 99 999€'
      : undefined;
  },
  max: (text, { min }) => {
    if (!text || !Number.isInteger(toNumber(text))) {
      return refuseText('Max', text);
    }
    if (toNumber(text) > LARGEST) {
      return 'Le montant maximum autorisé est 99 999€';
    }
    return toNumber(text) > toNumber(min) ? undefined : 'Veuillez modifier le montant des bornes';
  },
});

const refuseText = (name: string, text?: string) => {
  if (!text) {
    return `Veuillez saisir la borne ${name}`;
  }
  return Number.isNaN(toNumber(text)) ? `${name} doit être un nombre` : `${name} doit être un nombre entier`;
};

/** Returns the number that the bank gets, or `NaN` if the text is not a plain number. */
export const toNumber = (text = ''): number => {
  const typed = withoutBlanks(text);
  // `Number` would also accept "1e3" and "0x10".
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(typed) ? Number(typed) : Number.NaN;
};

/** Returns the whole number at the start of a text, for the preview while the customer types. */
export const readWhole = (text: string): number => Number.parseInt(withoutBlanks(text), 10);
