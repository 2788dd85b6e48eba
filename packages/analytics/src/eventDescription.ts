/** Fields of an event. Their texts can contain placeholders between dollar signs. */
export type EventDescription = { readonly [field: string]: string | null | undefined };
export type EventTable = { readonly [key: string]: EventDescription };
export type EventValues = { readonly [placeholder: string]: string | null | undefined };

/** Returns a copy of a description with the values filled in. A placeholder without a value stays. */
export const fillPlaceholders = (
  description: EventDescription,
  values: EventValues = {},
): EventDescription => {
  const fill = (text: string) =>
    text.replace(/\$(.+?)\$/g, (placeholder, name: string) => normalise(values[name]) ?? placeholder);
  const filled = Object.fromEntries(
    Object.entries(description).map(([field, text]) => [field, text == null ? text : fill(text)]),
  );
  // The campaign code is an identifier, so it is sent unchanged.
  return values.xtor ? { ...filled, xtor: values.xtor } : filled;
};

/** True if no placeholder is left. Otherwise the event must not be sent. */
export const isComplete = (event: EventDescription): boolean =>
  Object.values(event).every((text) => text == null || !/\$.+?\$/.test(text));

/** Converts "Virement Élevé l'été" to "virement_eleve_l_ete". */
const normalise = (value: string | null | undefined): string | undefined =>
  value
    ?.replace(/[\s']/g, '_')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
