/** A browser ends them by itself. */
export const limitRequests = (): void => {};
