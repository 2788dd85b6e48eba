/** Creates an enumeration of the bank's codes. Each value is the same as its name. */
export const enumOf = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };
