type Texts = Record<string, string | undefined>;

/**
 * Returns the message to show if a field's text is wrong. `texts` has the other fields. An empty text arrives
 * as undefined.
 */
export type FieldRule = (text: string | undefined, texts: Texts) => string | undefined;

/** Builds the schema that `useForm` needs from one rule for each field. */
export const formSchema = (rules: Record<string, FieldRule>) => ({
  validateSync: (values: object): void => {
    const texts = values as Texts;
    const refusals = Object.entries(rules).flatMap(([path, findMessage]) => {
      const message = findMessage(texts[path], texts);
      return message ? [{ path, message, inner: [] }] : [];
    });
    if (refusals.length > 0) {
      throw Object.assign(new Error(refusals[0]?.message), { inner: refusals });
    }
  },
});
