/** A phone has none. */
export const readAddress = (): string | null => null;
