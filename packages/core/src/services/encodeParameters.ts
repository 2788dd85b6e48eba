import { encodeText } from '../utils/queryText';

type Scalar = string | number | boolean | Date | null | undefined;
export type Parameter = Scalar | Parameters | readonly Parameter[];
export type Parameters = { readonly [name: string]: Parameter };

type ArrayForm = 'repeat' | 'comma' | 'indices';

/**
 * Encodes a record as a query string or as the body of a form. For null, only the name is sent. Undefined
 * values are left out. `arrays` chooses how lists are written.
 */
export const encodeParameters = (parameters: object, arrays: ArrayForm): string =>
  Object.entries(parameters as Parameters)
    .flatMap(([name, value]) => encodeMember(name, value, arrays))
    .join('&');

const encodeMember = (name: string, value: Parameter, arrays: ArrayForm): string[] => {
  if (value === undefined) {
    return [];
  }
  if (isList(value)) {
    if (arrays === 'indices') {
      return value.flatMap((element, index) => encodeMember(`${name}[${index}]`, element, arrays));
    }
    const present = value.filter((element) => element !== undefined);
    if (arrays === 'repeat') {
      return present.flatMap((element) => encodeMember(name, element, arrays));
    }
    return present.length > 0 ? [pair(name, present.map(toText).join(','))] : [];
  }
  if (isRecord(value)) {
    return Object.entries(value).flatMap(([key, member]) => encodeMember(`${name}[${key}]`, member, arrays));
  }
  return [pair(name, toText(value))];
};

const isList = (value: Parameter): value is readonly Parameter[] => Array.isArray(value);
const isRecord = (value: Scalar | Parameters): value is Parameters =>
  value !== null && typeof value === 'object' && !(value instanceof Date);

const toText = (value: Parameter): string => {
  if (value instanceof Date) {
    return value.toISOString();
  }
  return typeof value === 'object' || value === undefined ? '' : String(value);
};

const pair = (name: string, text: string) => `${encode(name)}=${encode(text)}`;

/** Encodes a text as RFC 3986 demands. `encodeText` leaves five reserved characters as they are. */
const encode = (text: string) =>
  encodeText(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
