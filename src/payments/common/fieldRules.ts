import type { FieldRule } from '@zq/components';

/** What a text has to be, and what the customer reads when it is not. */
export type Rule = readonly [isKept: RegExp | ((text: string) => boolean), message: string];

/** The first broken rule speaks. An absent text only breaks the rule that it is required. */
export const fieldRules =
  (rules: readonly Rule[], requiredMessage?: string): FieldRule =>
  (text) =>
    text
      ? rules.find(([isKept]) => !(isKept instanceof RegExp ? isKept.test(text) : isKept(text)))?.[1]
      : requiredMessage;
