import { TechnicalError } from '../errors';

/**
 * Shape of an answer, with a list in each place where the answer has one:
 * `{ donnees: { comptes: [{ cartes: [] }] } }`
 */
export type Lists<Answer> = [NonNullable<Answer>] extends [readonly (infer Row)[]]
  ? readonly [Lists<Row>?]
  : { readonly [Name in keyof NonNullable<Answer>]?: Lists<NonNullable<Answer>[Name]> };

/**
 * Part of an `EndpointDescriptor` that makes an answer fail if it has no data. Not for orders: the customer
 * would read that the bank has refused, although it may have carried out the order.
 */
export const WITH_DATA = { lists: { donnees: {} } } as const;

/**
 * Returns a function that throws if the data of an answer lacks one of these fields. Pass it to `build` as
 * `toResult`. Like `WITH_DATA`, it isn't for orders.
 */
export const requireFields =
  <Name extends string>(...names: readonly Name[]) =>
  <Answer extends { donnees: { [Key in Name]?: unknown } }>(answer: Answer): Answer =>
    names.some((name) => answer.donnees[name] == null) ? refuse() : answer;

type Example = readonly [Example?] | { readonly [name: string]: Example };
type Value = Record<string, unknown>;

/**
 * Returns the answer with a list in each place where `lists` has one. A missing list becomes an empty
 * one, even if the whole answer is null. Rows that aren't records are left out. Throws if there is
 * anything else in place of a list, or if the answer has no data. A damaged answer would break every
 * screen that uses the same store.
 */
export const readLists = <Answer>(answer: Answer, lists: Lists<Answer>): Answer => {
  const members = Object.entries(lists as Record<string, Example>);
  const isWhole = members.every(([name, inner]) => isList(inner) || (answer as Value | null)?.[name]);
  const present = answer ?? (Array.isArray(lists) ? [] : {});
  return isWhole ? (read(present, lists as Example) as Answer) : refuse();
};

const read = (value: unknown, example: Example): unknown => {
  if (isList(example)) {
    const [row] = example;
    const rows = Array.isArray(value) ? value.filter(isRecord) : value == null ? [] : refuse();
    return row ? rows.map((each) => read(each, row)) : rows;
  }
  if (value == null) {
    return value;
  }
  if (!isRecord(value)) {
    return refuse();
  }
  const members = Object.entries(example).map(([name, inner]) => [name, read(value[name], inner)]);
  return { ...value, ...Object.fromEntries(members) };
};

const isList = (example: Example): example is readonly [Example?] => Array.isArray(example);

const isRecord = (value: unknown): value is Value =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const refuse = (): never => {
  throw new TechnicalError('The answer does not hold what it should');
};
