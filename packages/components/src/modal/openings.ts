let openings = 0;

export const noteOpening = (): number => ++openings;

/**
 * Returns a number that grows whenever a sheet or a modal appears, and when a modal closes. A modal that waits
 * for its turn doesn't count yet.
 */
export const countOpenings = (): number => openings;
