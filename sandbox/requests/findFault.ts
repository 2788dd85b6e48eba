/*
 * Compares a request with the parameters and rules declared for its route and describes the first
 * fault in a sentence. The text of the form or of the address is split into pairs, and each check
 * works on these. Checks go from the whole to the detail: where the parameters stand, whether they
 * are pairs at all, each pair by itself, how often each name comes, and last the rules over the
 * whole request. A later check can therefore count on what the earlier ones have established.
 */
import type { Form } from './forms';
import { formType, list, type Pair, type Parameters, type Rule } from './rules';

/** Returns what is wrong with a request and what the bank takes, or undefined if the request is right. */
export const findFault = (
  parameters: Parameters,
  rules: Rule[],
  { method, url, headers }: Request,
  body: string,
): string | undefined => {
  const isPost = method === 'POST';
  // Three cases stay apart: without "?" the query is undefined, with a bare "?" at the end it is
  // empty, and otherwise it is all that follows the first "?".
  const [, query] = /\?(.*)$/s.exec(url) ?? [];
  if (isPost && query !== undefined) {
    return 'parameters come in the address, but the bank takes them in the form';
  }
  if (query === '' && Object.keys(parameters).length === 0) {
    return 'the address ends with "?", but the bank takes no parameters';
  }
  // Only one source is read: the body of a POST, or else the query. No query at all counts as an
  // empty text and gives no pairs.
  const pairs = readPairs((isPost ? body : query) ?? '');
  // A body in JSON such as {"a":1} has no "=" and becomes one long name, which fails here because
  // of its braces and quotes. The sentence leaves the text out, since it could hold a secret.
  if (pairs.some(({ name }) => !/^[\w[\]-]+$/.test(name))) {
    return 'the parameters aren’t a form, but the bank takes pairs such as "name=value"';
  }
  // If a name comes more than once, `values` keeps its last value, while `pairs` keeps them all.
  const sent = { headers, pairs, values: Object.fromEntries(pairs.map(({ name, value }) => [name, value])) };
  const wholeRules = isPost ? [...rules, formType] : rules;
  // Each step runs only if the one before found nothing, so a rule sees only requests whose pairs
  // fit and whose required parameters are there.
  return (
    pairs.map((pair) => faultOfPair(pair, parameters)).find(Boolean) ??
    Object.entries(parameters)
      .map(([name, form]) => faultOfCount(name, form, pairs))
      .find(Boolean) ??
    wholeRules.map((rule) => rule(sent, parameters)).find(Boolean)
  );
};

const readPairs = (text: string): Pair[] =>
  text
    .split('&')
    .filter(Boolean)
    .map((pair) => {
      // Splits at the first "=": "a=b=c" gives the name "a" and the raw value "b=c". For "a"
      // alone, `raw` stays undefined, while "a=" gives an empty text. The pattern matches any
      // text, which is why the "!" holds.
      const [, name, raw] = /^([^=]*)(?:=(.*))?$/s.exec(pair)!;
      return { name: decode(name), raw, value: decode(raw ?? '') };
    });

/**
 * A broken escape such as "%zz" makes `decodeURIComponent` throw, and the text then stays as it
 * came, so that the checks can still report it. A "+" isn't turned into a space.
 */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const faultOfPair = ({ name, raw, value }: Pair, parameters: Parameters): string | undefined => {
  const form = formOf(name, parameters);
  if (!form) {
    // Without "=", this can be a part of a value, and so of a secret.
    const found = raw === undefined ? 'a text without "="' : `\`${name}\``;
    return `${found} is unknown, but the bank takes ${list(Object.keys(parameters)) || 'no parameters'}`;
  }
  if (raw === undefined) {
    return form.isNameOnly ? undefined : `\`${name}\` is its name alone, but the bank takes ${form.says}`;
  }
  // Each sentence that quotes a value goes through this, so a secret shows only its length.
  const shown = (text: string) => (form.isSecret ? `a secret of ${text.length} characters` : `"${text}"`);
  if (form.isNameOnly || !form.fits(value)) {
    return `\`${name}\` is ${shown(value)}, but the bank takes ${form.says}`;
  }
  // Compares the encoding only after the decoded value has proved right, so a wrong value is
  // reported as such first.
  return form.mayBeRaw || isEncoded(raw, value)
    ? undefined
    : `\`${name}\` comes as ${shown(raw)}, but the bank takes it percent-encoded, and only once`;
};

/**
 * A declared name that ends with "*" stands for each name with that beginning: "a*" takes "a1".
 * The first match in the order of declaration wins, so an exact name must come before a pattern
 * that covers it.
 */
const formOf = (name: string, parameters: Parameters): Form | undefined =>
  Object.entries(parameters).find(
    ([known]) => known === name || (known.endsWith('*') && name.startsWith(known.slice(0, -1))),
  )?.[1];

/**
 * Encodes the decoded value again and compares it with what came: "a%20b" passes, but "a b" and
 * "a+b" don't. `encodeURIComponent` leaves !'()* as they are, so these are encoded by hand, "(" as
 * "%28". Lower case on both sides lets "%2F" and "%2f" count as equal.
 */
const isEncoded = (raw: string, value: string) =>
  raw.toLowerCase() ===
  encodeURIComponent(value)
    .replaceAll(/[!'()*]/g, (character) => `%${character.charCodeAt(0).toString(16)}`)
    .toLowerCase();

/**
 * Counts exact names only. A name with "*" never occurs in a request that got this far, so its
 * form must have `mayBeMissing`, or each request would be refused. Repeats of names that a pattern
 * covers aren't counted.
 */
const faultOfCount = (
  name: string,
  { says, mayBeMissing, mayRepeat }: Form,
  pairs: Pair[],
): string | undefined => {
  const count = pairs.filter((pair) => pair.name === name).length;
  if (count === 0) {
    return mayBeMissing ? undefined : `\`${name}\` is missing, but the bank takes ${says}`;
  }
  return count === 1 || mayRepeat
    ? undefined
    : `\`${name}\` comes ${count} times, but the bank takes it once`;
};
