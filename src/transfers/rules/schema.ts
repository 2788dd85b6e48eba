/** What a text has to be, and what the customer reads when it is not. */
export type Rule = readonly [isKept: RegExp | ((text: string) => boolean), message: string];

type FieldRules = (text: string | undefined) => string | undefined;

/** The first broken rule speaks. An absent text only breaks the rule that it is required. */
export const fieldRules =
  (rules: readonly Rule[], requiredMessage?: string): FieldRules =>
  (text) =>
    text
      ? rules.find(([isKept]) => !(isKept instanceof RegExp ? isKept.test(text) : isKept(text)))?.[1]
      : requiredMessage;

/** A schema for `useForm`. */
export const schemaOf = (fields: Record<string, FieldRules>) => ({
  validateSync: (values: Record<string, string | undefined>): void => {
    const refusals = Object.entries(fields).flatMap(([path, findMessage]) => {
      const message = findMessage(values[path]);
      return message ? [{ path, message, inner: [] }] : [];
    });
    if (refusals.length > 0) {
      throw Object.assign(new Error(refusals[0]?.message), { inner: refusals });
    }
  },
});
