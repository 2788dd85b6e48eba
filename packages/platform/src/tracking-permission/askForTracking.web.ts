/** A browser has nothing to ask. */
export const askForTracking = async (): Promise<void> => {};
