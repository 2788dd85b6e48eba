/** How a section opens: it goes a little too far before it settles. */
export const SPRING = { damping: 11, mass: 0.65, stiffness: 120 };
