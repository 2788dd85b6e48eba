export type Section<A> = { key: string; data: A[] };

/**
 * Groups the entries of a list by a key. Unless `isSorted` is true, the groups follow the order of the list,
 * except that keys which are whole numbers come first.
 */
export const getSectionListDataGroupBy = <A>(
  list: readonly A[],
  keyOf: (entry: A) => string | number | null | undefined,
  isSorted = false,
): Section<A>[] => {
  const groups: Record<string, A[]> = {};
  for (const entry of list) {
    (groups[keyOf(entry) ?? ''] ??= []).push(entry);
  }
  const sections = Object.entries(groups).map(([key, data]) => ({ key, data }));
  return isSorted ? sections.toSorted((a, b) => (a.key < b.key ? -1 : 1)) : sections;
};
