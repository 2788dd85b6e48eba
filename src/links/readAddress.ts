/** Returns null, because a phone has no address bar. */
export const readAddress = (): string | null => null;
