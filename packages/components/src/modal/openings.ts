let openings = 0;

export const noteOpening = (): number => ++openings;

/**
 * Returns a number that grows whenever a new sheet or modal is requested, and again when a waiting modal
 * appears.
 */
export const countOpenings = (): number => openings;
