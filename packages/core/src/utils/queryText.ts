/**
 * Encodes a record as a query string. Writes the names of inner records and lists in brackets, and
 * leaves missing values out.
 */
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

/**
 * Encodes a text. Half of a surrogate pair, which a link or a cut text can contain, can't be
 * encoded and is replaced.
 */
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

/**
 * Decodes a query string. Each value is a text, a record or a list. If two fields have the same
 * name, the later one counts.
 */
export const decodeQuery = (query: string): QueryRecord => {
  const fields: Fields = new Map();
  for (const field of query.split('&')) {
    const [name, ...value] = field.split('=');
    const path = decodeText(name).replaceAll(']', '').split('[');
    // With "__proto__", a link could change objects of the program. A very deep name
    // would block it for seconds.
    if (name && !path.includes('__proto__') && path.length <= DEEPEST_NAME) {
      write(fields, path, decodeText(value.join('=')));
    }
  }
  return toRecord(fields);
};

/**
 * Decodes a text, or returns it unchanged if that fails. A plus sign stays, because it can be part of Base64.
 */
export const decodeText = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** A map knows its size at once, even if somebody sends a very long list. */
type Fields = Map<string, string | Fields>;

const write = (fields: Fields, [name, ...inner]: string[], value: string) => {
  // The fields of a list can come without their positions, as in "tags[]".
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
 * Returns an address without private data, for reports to other companies. The fields of an address name
 * accounts and cards, so they are removed. The steps of a page's route can name them too, so the route ends
 * before the first step that isn't a plain word.
 */
export const withoutFields = (address: string): string => {
  const [page = '', route] = address.split(/#(.*)/s).map((part) => part.split(/[?&]/)[0]);
  return route === undefined ? page : `${page}#${WORDS.exec(route)?.[0] ?? ''}`;
};

const WORDS = /^[a-z_-]*(?:\/[a-z_-]*)*(?![^/])/i;
