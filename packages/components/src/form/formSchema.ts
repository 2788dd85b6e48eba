type Texts = Record<string, string | undefined>;

/** Gives the message of what is wrong with a field's text, maybe beside the others; an empty one comes as nothing. */
export type FieldRule = (text: string | undefined, texts: Texts) => string | undefined;

/** The rules of a form, one for each field, in the form that `useForm` asks. */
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
