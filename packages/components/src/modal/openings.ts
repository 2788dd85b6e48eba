let openings = 0;

export const noteOpening = (): number => ++openings;

/** How many messages and sheets have come over the application so far. */
export const countOpenings = (): number => openings;
