/** Form that the value of a parameter must have. */
export type Form = {
  /** Description of the form, for the sentence that says why a request was refused. */
  says: string;
  fits: (value: string) => boolean;
  mayBeMissing?: boolean;
  mayRepeat?: boolean;
  /** True if the application may send the value without encoding it for the address. */
  mayBeRaw?: boolean;
  /** True for a parameter that is its name alone, without "=". */
  isNameOnly?: boolean;
  /** True if the value must not appear in a report, such as a code. */
  isSecret?: boolean;
};

export const matching = (pattern: RegExp, says: string): Form => ({
  says,
  fits: (value) => pattern.test(value),
});

export const one = (...values: string[]): Form => ({
  says: values.map((value) => `"${value}"`).join(' or '),
  fits: (value) => values.includes(value),
});

export const optional = (form: Form): Form => ({ ...form, mayBeMissing: true });
export const optionalAll = (forms: Record<string, Form>): Record<string, Form> =>
  Object.fromEntries(Object.entries(forms).map(([name, form]) => [name, optional(form)]));
export const repeated = (form: Form): Form => ({ ...form, mayBeMissing: true, mayRepeat: true });
export const raw = (form: Form): Form => ({ ...form, mayBeRaw: true });
export const secret = (form: Form): Form => ({ ...form, isSecret: true });
export const orEmpty = (form: Form): Form => ({
  ...form,
  says: `${form.says}, or an empty text`,
  fits: (value) => value === '' || form.fits(value),
});

export const anything = matching(/^/, 'any text');
export const text = matching(/./s, 'a text that is not empty');
export const nameOnly: Form = { ...anything, says: 'the name alone, without "="', isNameOnly: true };
export const number = matching(/^\d+$/, 'a number');
export const integer = matching(/^-?\d+$/, 'a whole number');
export const flag = one('true', 'false');
export const bit = one('1', '0');
export const amount = matching(/^(?=.*[1-9])\d+(\.\d\d?)?$/, 'an amount above 0, such as 12.5');
export const day = matching(/^(0[1-9]|[12]\d|3[01])\/(0[1-9]|1[0-2])\/\d{4}$/, 'a day as DD/MM/YYYY');
export const customerNumber = matching(/^\d{8}$/, 'eight digits');
export const base64 = matching(
  /^(?=.)([A-Za-z\d+/]{4})*([A-Za-z\d+/]{2}==|[A-Za-z\d+/]{3}=)?$/,
  'a text in Base64',
);

export const token = secret(text);
/** Token of the operation that a customer signs. Some operations have none. */
export const operationToken = secret(orEmpty(base64));
export const keypadCodes = secret(
  matching(/^[^,]+(,[^,]+){5}$/, 'six codes of the keypad, joined by commas'),
);
export const smsCode = secret(
  matching(/^(?=.*[A-Z])[A-Z\d]{6}$/, 'six capitals and digits, with at least one capital'),
);

/** Form of a value that is in Base64. `form` describes the text inside. */
export const inBase64 = (form: Form): Form => ({
  ...form,
  says: `${form.says}, in Base64`,
  fits: (value) => base64.fits(value) && form.fits(Buffer.from(value, 'base64').toString()),
});

/** Form of a value in JSON. `example` shows it to the developer. */
export const json = (example: string, fits: (value: never) => boolean): Form => ({
  says: `JSON such as ${example}`,
  fits: (value) => {
    try {
      return fits(JSON.parse(value) as never);
    } catch {
      return false;
    }
  },
});

/** True if a record has exactly these keys. */
export const hasKeys = (record: object, ...keys: string[]) =>
  Object.keys(record).toSorted().join() === keys.toSorted().join();
