/** Does nothing, because a browser has no such question. */
export const askForTracking = async (): Promise<void> => {};

export const isTrackingAllowed = async (): Promise<boolean> => true;
