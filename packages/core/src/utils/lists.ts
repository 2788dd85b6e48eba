/** Returns the items that pass an asynchronous test, in their order. */
export const filterAsync = async <Item>(
  items: readonly Item[],
  test: (item: Item) => Promise<boolean>,
): Promise<Item[]> => {
  const verdicts = await Promise.all(items.map(test));
  return items.filter((_, index) => verdicts[index]);
};

/** Returns the values as a list. The compiler then knows its length and the type of each item. */
export const tuple = <Values extends unknown[]>(...values: Values): Values => values;
