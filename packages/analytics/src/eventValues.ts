import type { EventDescription, EventValues } from './eventDescription';

/** Converts "Voir l'été" to "voir-l-ete", the form of the texts in the event tables. */
export const customSlugify = (text?: string | number | null): string =>
  // The bank can send a number, such as the state of an order.
  String(text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * Returns the values for the placeholders of a template, from what a partner's page sent. A value that it
 * left out becomes an empty text.
 */
export const mappedEvent = (
  template: EventDescription,
  sent: { readonly [name: string]: string | number | boolean | null | undefined },
): EventValues => {
  const names = Object.values(template).flatMap((text) =>
    Array.from((text ?? '').matchAll(/\$(.+?)\$/g), ([, name = '']) => name),
  );
  return Object.fromEntries(names.map((name) => [name, String(sent[name] ?? '')]));
};

/** Returns a function that wraps a handler, so that it reports a tap before it runs. */
export const buildWrapTrackClick =
  <Click extends unknown[]>(trackClick: (...click: Click) => unknown) =>
  (...click: Click) =>
  <Args extends unknown[], Result>(handler: (...args: Args) => Result) =>
  (...args: Args): Result => {
    trackClick(...click);
    return handler(...args);
  };
