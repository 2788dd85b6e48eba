let changes = 0;

export const noteChange = (): number => ++changes;

/**
 * Returns a number that grows whenever a sheet or a modal appears or closes. A modal that waits for its turn
 * doesn't count yet.
 */
export const countChanges = (): number => changes;
