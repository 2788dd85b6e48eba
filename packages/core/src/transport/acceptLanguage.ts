/**
 * Returns the device's languages in order, for example "fr-FR,fr;q=0.9,en;q=0.8".
 * Without any, returns French.
 */
export const buildAcceptLanguage = (preferredLanguages: readonly string[]): string =>
  (preferredLanguages.length > 0 ? preferredLanguages : ['fr-FR'])
    .map((tag, index) => (index === 0 ? tag : `${tag};q=${Math.max(0.1, 1 - index / 10).toFixed(1)}`))
    .join(',');
