import type { Form } from './forms';

/** Forms of the parameters by their names. A name such as "ect_p_*" stands for all that begin like this. */
export type Parameters = Record<string, Form>;

export type Pair = {
  name: string;
  /** Value as it was sent. Undefined if the parameter is its name alone. */
  raw?: string;
  value: string;
};

type Sent = { headers: Headers; pairs: Pair[]; values: Partial<Record<string, string>> };

/** Demand on the request as a whole. Returns what is wrong, or undefined. */
export type Rule = (sent: Sent, parameters: Parameters) => string | undefined;

const header =
  (name: string, form: RegExp, says: string): Rule =>
  ({ headers }) => {
    const value = headers.get(name);
    return form.test(value ?? '')
      ? undefined
      : `the header "${name}" is ${value === null ? 'missing' : `"${value}"`}, but the bank takes ${says}`;
  };

/** Demands the headers that the application's transport adds to every request. */
export const transportHeaders: Rule[] = [
  header('Accept', /^application\/json$/, '"application/json"'),
  header('X-Requested-With', /^XMLHttpRequest$/, '"XMLHttpRequest"'),
  header('Accept-Language', /./, 'a language'),
];

/** Demands the type of a form. Every POST needs it, and so do a few GET requests. */
export const formType = header(
  'Content-Type',
  /^application\/x-www-form-urlencoded(; ?charset=utf-8)?$/i,
  '"application/x-www-form-urlencoded"',
);

/** Demands the sequence in which the parameters are listed. */
export const inOrder: Rule = ({ pairs }, parameters) => {
  const sent = [...new Set(pairs.map(({ name }) => name))].filter((name) => name in parameters);
  const expected = Object.keys(parameters).filter((name) => sent.includes(name));
  return sent.join() === expected.join()
    ? undefined
    : `the parameters come as ${list(sent)}, but the bank takes the sequence ${list(expected)}`;
};

/** Demands all of these parameters or none. */
export const together =
  (...names: string[]): Rule =>
  ({ values }) => {
    const missing = names.filter((name) => !(name in values));
    return missing.length === 0 || missing.length === names.length
      ? undefined
      : `the parameters come without ${list(missing)}, but the bank takes ${list(names)} only together`;
  };

/** Demands exactly one of these parameters. */
export const oneOf =
  (...names: string[]): Rule =>
  ({ values }) => {
    const sent = names.filter((name) => name in values);
    return sent.length === 1
      ? undefined
      : `${list(sent) || 'nothing'} comes, but the bank takes one of ${list(names)}`;
  };

/** Demands values that fit together. */
export const where =
  (holds: (values: Sent['values']) => boolean, says: string): Rule =>
  ({ values }) =>
    holds(values) ? undefined : `the parameters don’t fit together, but the bank takes ${says}`;

export const list = (names: readonly string[]) => names.map((name) => `\`${name}\``).join(', ');
