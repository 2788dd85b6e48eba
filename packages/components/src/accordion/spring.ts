/** Spring that opens a section. It overshoots a little before it settles. */
export const SPRING = { damping: 11, mass: 0.65, stiffness: 120 };
