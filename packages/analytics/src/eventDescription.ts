/** An event as its table describes it: texts by field, some with placeholders between dollar signs. */
export type EventDescription = { readonly [field: string]: string | null | undefined };
export type EventTable = { readonly [key: string]: EventDescription };
export type EventValues = { readonly [placeholder: string]: string | null | undefined };

/** Puts the values into a copy of a description. A placeholder without a value stays. */
export const fillPlaceholders = (
  description: EventDescription,
  values: EventValues = {},
): EventDescription => {
  const fill = (text: string) =>
    text.replace(/\$(.+?)\$/g, (placeholder, name: string) => normalise(values[name]) ?? placeholder);
  const filled = Object.fromEntries(
    Object.entries(description).map(([field, text]) => [field, text == null ? text : fill(text)]),
  );
  // The campaign code is an identifier: it travels as it came.
  return values.xtor ? { ...filled, xtor: values.xtor } : filled;
};

/** An event that still waits for a value must not be sent. */
export const isComplete = (event: EventDescription): boolean =>
  Object.values(event).every((text) => text == null || !/\$.+?\$/.test(text));

/** "Virement Élevé l'été" becomes "virement_eleve_l_ete". */
const normalise = (value: string | null | undefined): string | undefined =>
  value
    ?.replace(/[\s']/g, '_')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
