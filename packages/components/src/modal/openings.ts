let openings = 0;

export const noteOpening = (): number => ++openings;

/** Returns how many modals and sheets have opened since the start. */
export const countOpenings = (): number => openings;
