/** The items that pass an asynchronous test, in their order. */
export const filterAsync = async <Item>(
  items: readonly Item[],
  test: (item: Item) => Promise<boolean>,
): Promise<Item[]> => {
  const verdicts = await Promise.all(items.map(test));
  return items.filter((_, index) => verdicts[index]);
};

/** Several results as one list whose length and types are known. */
export const tuple = <Values extends unknown[]>(...values: Values): Values => values;
