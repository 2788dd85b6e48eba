/** A browser's lists tell of their scrolling anyway. */
export const followed = <List extends object>(list: List): List => list;
