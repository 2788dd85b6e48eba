/** Gives the message of what is wrong with a field's text; an empty one comes as nothing. */
export type FieldRule = (text?: string) => string | undefined;

/** The rules of a form, one for each field, in the form that `useForm` asks. */
export const formSchema = <Field extends string>(rules: Record<Field, FieldRule>) => ({
  validateSync: (values: Partial<Record<Field, string>>): void => {
    const refusals = (Object.keys(rules) as Field[]).flatMap((path) => {
      const message = rules[path](values[path]);
      return message ? [{ path, message, inner: [] }] : [];
    });
    if (refusals.length > 0) {
      throw Object.assign(new Error(refusals[0]?.message), { inner: refusals });
    }
  },
});
