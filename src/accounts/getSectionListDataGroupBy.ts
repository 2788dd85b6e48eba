export type Section<A> = { key: string; data: A[] };

/** Entries under their keys, in the order of the list; keys that are whole numbers come first. */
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
