// What our code calls and the phones' engine lacks. It comes before everything else: kits look for such functions when
// they are loaded. Animations have an engine of their own, which gets none of this.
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
