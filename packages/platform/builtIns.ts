// Adds the functions that our code calls but the phones' engine lacks. Must run first, because some libraries
// look for them while they load. The separate engine that runs animations doesn't get them.
const fill = (target: object, name: string, value: unknown) => {
  if (!(name in target)) {
    Object.defineProperty(target, name, { value, configurable: true, writable: true });
  }
};

fill(Array.prototype, 'toSorted', function toSorted<
  Item,
>(this: readonly Item[], compare?: (one: Item, other: Item) => number) {
  // oxlint-disable-next-line unicorn/no-array-sort -- the copy alone is sorted
  return [...this].sort(compare);
});
