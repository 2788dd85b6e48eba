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
    : [`${encodeURIComponent(name)}=${encodeURIComponent(value as string)}`];
};

type QueryRecord = { [name: string]: QueryValue };
export type QueryValue = string | QueryRecord | QueryValue[];

/** Reads it back: every value is a text, or a record or list of them. The later of two equal names wins. */
export const decodeQuery = (query: string): QueryRecord => {
  const record: QueryRecord = {};
  for (const field of query.split('&')) {
    const [name, ...value] = field.split('=');
    const path = decodeText(name).replaceAll(']', '').split('[');
    // Such a name would reach into every record of the program.
    if (name && !path.includes('__proto__')) {
      write(record, path, decodeText(value.join('=')));
    }
  }
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, withLists(value)]));
};

/** A text that can't be decoded stays as it is. A plus sign is one: Base64 is full of them. */
export const decodeText = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const write = (record: QueryRecord, [name, ...inner]: string[], value: string) => {
  // A list may leave its places out: "tags[]".
  const key = name || String(Object.keys(record).length);
  if (inner.length === 0) {
    record[key] = value;
    return;
  }
  const known = Object.hasOwn(record, key) ? record[key] : undefined;
  const nested = typeof known === 'object' ? (known as QueryRecord) : {};
  record[key] = nested;
  write(nested, inner, value);
};

const withLists = (value: QueryValue): QueryValue => {
  if (typeof value === 'string') {
    return value;
  }
  const entries = Object.entries(value as QueryRecord).map(
    ([key, inner]) => [key, withLists(inner)] as const,
  );
  return entries.every(([key], index) => key === String(index))
    ? entries.map(([, inner]) => inner)
    : Object.fromEntries(entries);
};

/** An address as strangers may know it: its fields, also those behind the route of its page, name accounts and cards. */
export const withoutFields = (address: string): string => {
  const [page = '', route] = address.split(/#(.*)/s);
  return [page, route].flatMap((part) => part?.split(/[?&]/)[0] ?? []).join('#');
};
