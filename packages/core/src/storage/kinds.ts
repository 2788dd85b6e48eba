/** The kind of value that a key holds. Its type stands here too, so that a table of keys is one list, not two. */
export type Kind<Value> = {
  readonly value?: Value;
  /** For what the application looks into: anything else, as an earlier build may have left it, counts as missing. */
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
