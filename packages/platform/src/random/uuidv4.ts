/** A random version-4 identifier, from the system's own source of randomness. */
export const uuidv4 = (): string => globalThis.expo.uuidv4();
