/**
 * Offers the same two calls in browsers, without any effect.
 */
export const splashScreen = { keep: () => {}, hide: () => {} };
