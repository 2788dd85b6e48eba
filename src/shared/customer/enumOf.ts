/** An enumeration of the bank's codes, each of which is its own name. */
export const enumOf = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };
