/** Returns a random identifier (UUID version 4) from the system's own source of randomness. */
export const uuidv4 = (): string => globalThis.expo.uuidv4();
