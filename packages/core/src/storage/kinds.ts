/** The kind of value that a key holds. It lives in the types only, so that a table of keys is one list, not two. */
export type Kind<Value> = { readonly value?: Value };

export const text: Kind<string> = {};
export const flag: Kind<boolean> = {};
export const number: Kind<number> = {};
export const texts: Kind<string[]> = {};
export const numbers: Kind<number[]> = {};
export const textByName: Kind<Record<string, string>> = {};
export const anything: Kind<unknown> = {};

export type ValuesOf<Table> = {
  [Key in keyof Table]: Table[Key] extends Kind<infer Value> ? Value : never;
};
