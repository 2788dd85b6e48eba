/** Does nothing, because browsers end requests by themselves. */
export const limitRequests = (): void => {};
