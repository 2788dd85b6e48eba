import type { FieldRule } from '@zq/components';

/** Condition for a text, and the message for the customer if the text doesn't meet it. */
export type Rule = readonly [isKept: RegExp | ((text: string) => boolean), message: string];

/**
 * Returns a function that checks a text and returns the message of the first broken rule. For an empty text,
 * it returns only `requiredMessage`, if there is one.
 */
export const fieldRules =
  (rules: readonly Rule[], requiredMessage?: string): FieldRule =>
  (text) =>
    text
      ? rules.find(([isKept]) => !(isKept instanceof RegExp ? isKept.test(text) : isKept(text)))?.[1]
      : requiredMessage;
