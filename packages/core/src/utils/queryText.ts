/** Writes a query text; records and lists inside it in brackets, absent values not at all. */
export const encodeQuery = (record: object): string =>
  Object.entries(record)
    .flatMap(([name, value]) => encodeField(name, value))
    .join('&');

const encodeField = (name: string, value: unknown): string[] => {
  if (value === undefined || value === null) {
    return [];
  }
  return typeof value === 'object'
    ? Object.entries(value).flatMap(([key, inner]) => encodeField(`${name}[${key}]`, inner))
    : [`${encodeText(name)}=${encodeText(value as string)}`];
};

/** A link can hold half of a surrogate pair, and so can a text that was cut: it can't be encoded, and is replaced. */
export const encodeText = (text: string): string => {
  try {
    return encodeURIComponent(text);
  } catch {
    return encodeURIComponent(text.replaceAll(/[\uD800-\uDFFF]/gu, '\uFFFD'));
  }
};

type QueryRecord = { [name: string]: QueryValue };
export type QueryValue = string | QueryRecord | QueryValue[];

const DEEPEST_NAME = 10;

/** Reads it back: every value is a text, or a record or list of them. The later of two equal names wins. */
export const decodeQuery = (query: string): QueryRecord => {
  const fields: Fields = new Map();
  for (const field of query.split('&')) {
    const [name, ...value] = field.split('=');
    const path = decodeText(name).replaceAll(']', '').split('[');
    // Such a name would reach into every record of the program, or keep it busy for seconds.
    if (name && !path.includes('__proto__') && path.length <= DEEPEST_NAME) {
      write(fields, path, decodeText(value.join('=')));
    }
  }
  return toRecord(fields);
};

/** A text that can't be decoded stays as it is. A plus sign is one: Base64 is full of them. */
export const decodeText = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Knows its size at once, however long the list that somebody sends. */
type Fields = Map<string, string | Fields>;

const write = (fields: Fields, [name, ...inner]: string[], value: string) => {
  // A list may leave its places out: "tags[]".
  const key = name || String(fields.size);
  if (inner.length === 0) {
    fields.set(key, value);
    return;
  }
  const known = fields.get(key);
  const nested: Fields = known instanceof Map ? known : new Map();
  fields.set(key, nested);
  write(nested, inner, value);
};

const toRecord = (fields: Fields): QueryRecord =>
  Object.fromEntries(
    Array.from(fields, ([name, value]) => [name, typeof value === 'string' ? value : withLists(value)]),
  );

const withLists = (fields: Fields): QueryValue => {
  const record = toRecord(fields);
  return Object.keys(record).every((key, index) => key === String(index)) ? Object.values(record) : record;
};

/**
 * An address as strangers may know it. Its fields name accounts and cards, and so may the steps of a page's route: this
 * one is told up to the first step that is no word.
 */
export const withoutFields = (address: string): string => {
  const [page = '', route] = address.split(/#(.*)/s).map((part) => part.split(/[?&]/)[0]);
  return route === undefined ? page : `${page}#${WORDS.exec(route)?.[0] ?? ''}`;
};

const WORDS = /^[a-z_-]*(?:\/[a-z_-]*)*(?![^/])/i;
