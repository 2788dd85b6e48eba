import type { EventDescription, EventValues } from './eventDescription';

/** "Voir l'été" becomes "voir-l-ete": the form of the texts in the event tables. */
export const customSlugify = (text?: string | null): string =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** What a partner's page sent, for the placeholders of a template. One that it left out is empty, not missing. */
export const mappedEvent = (
  template: EventDescription,
  sent: { readonly [name: string]: string | number | boolean | null | undefined },
): EventValues => {
  const names = Object.values(template).flatMap((text) =>
    Array.from((text ?? '').matchAll(/\$(.+?)\$/g), ([, name = '']) => name),
  );
  return Object.fromEntries(names.map((name) => [name, String(sent[name] ?? '')]));
};

/** Makes handlers that report a tap, then do their work. */
export const buildWrapTrackClick =
  <Click extends unknown[]>(trackClick: (...click: Click) => unknown) =>
  (...click: Click) =>
  <Args extends unknown[], Result>(handler: (...args: Args) => Result) =>
  (...args: Args): Result => {
    trackClick(...click);
    return handler(...args);
  };
