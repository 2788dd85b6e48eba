import { TechnicalError } from '../errors';

/** Where an answer holds lists: the answer in small, `{ donnees: { comptes: [{ cartes: [] }] } }`. */
export type Lists<Answer> = [NonNullable<Answer>] extends [readonly (infer Row)[]]
  ? readonly [Lists<Row>?]
  : { readonly [Name in keyof NonNullable<Answer>]?: Lists<NonNullable<Answer>[Name]> };

/**
 * For what is only read: an answer without its data leads nowhere, and counts as failed. Never for what moves money, of
 * which such an answer would say that it was refused.
 */
export const WITH_DATA = { lists: { donnees: {} } } as const;

/** The same for fields of the data without which the rest leads nowhere. It goes where a row reads its answer. */
export const requireFields =
  <Name extends string>(...names: readonly Name[]) =>
  <Answer extends { donnees: { [Key in Name]?: unknown } }>(answer: Answer): Answer =>
    names.some((name) => answer.donnees[name] == null) ? refuse() : answer;

type Example = readonly [Example?] | { readonly [name: string]: Example };
type Value = Record<string, unknown>;

/**
 * Returns the answer with a list in each place where `lists` has one. An absent list becomes an empty one, also if the
 * whole answer is null. A row that is no record is left out. Anything else in place of a list is a failure, and so is an
 * answer without its data: a damaged answer would stop every screen that draws from the same store.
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
