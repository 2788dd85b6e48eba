/** Returns the list unchanged, because its usual scroll events are enough in a browser. */
export const followed = <List extends object>(list: List): List => list;
