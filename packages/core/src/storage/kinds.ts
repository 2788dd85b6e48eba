/**
 * Kind of value that a key can hold. `value` is never set. It only carries the type, so that a table of keys
 * needs no second list with their types.
 */
export type Kind<Value> = {
  readonly value?: Value;
  /**
   * True if a stored value can be used. An earlier version may have stored something else under this key,
   * which then counts as missing.
   */
  readonly accepts?: (stored: unknown) => boolean;
};

const isRecord = (stored: unknown): boolean => typeof stored === 'object' && stored !== null;

export const text: Kind<string> = {};
export const flag: Kind<boolean> = {};
export const number: Kind<number> = {};
export const texts: Kind<string[]> = { accepts: Array.isArray };
export const numbers: Kind<number[]> = { accepts: Array.isArray };
export const textByName: Kind<Record<string, string>> = { accepts: isRecord };
export const flagByName: Kind<Partial<Record<string, boolean>>> = { accepts: isRecord };
export const anything: Kind<unknown> = {};

export type ValuesOf<Table> = {
  [Key in keyof Table]: Table[Key] extends Kind<infer Value> ? Value : never;
};
