/** Does nothing, because a browser can't block screenshots. */
export const screenshots = { allow: async (): Promise<void> => {}, block: async (): Promise<void> => {} };
