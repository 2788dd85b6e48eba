/** A browser can't keep its pages out of a picture. */
export const screenshots = { allow: async (): Promise<void> => {}, block: async (): Promise<void> => {} };
