import { commonValues } from './valueGroups';

type Fields = { readonly [field: string]: string };

type Row<Shared, Own> = typeof commonValues & Omit<Shared, keyof Own> & Own;

/** Adds the shared fields to each row. If a row has the same field, its own value counts. */
export const rows = <const Shared extends Fields, const Own extends { readonly [key: string]: Fields }>(
  shared: Shared,
  own: Own,
) =>
  Object.fromEntries(
    Object.entries(own).map(([key, fields]) => [key, { ...commonValues, ...shared, ...fields }]),
  ) as unknown as { [Key in keyof Own]: Row<Shared, Own[Key]> };
