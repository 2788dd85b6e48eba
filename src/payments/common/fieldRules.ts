import type { FieldRule } from '@zq/components';

/** Condition for a text, and the message for the customer if the text doesn't meet it. */
export type Rule = readonly [isKept: RegExp | ((text: string) => boolean), message: string];

/**
 * Returns a check that answers with the message of the first broken rule. An empty text only breaks the rule
 * that it is required.
 */
export const fieldRules =
  (rules: readonly Rule[], requiredMessage?: string): FieldRule =>
  (text) =>
    text
      ? rules.find(([isKept]) => !(isKept instanceof RegExp ? isKept.test(text) : isKept(text)))?.[1]
      : requiredMessage;
