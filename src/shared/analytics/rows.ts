import { commonValues } from './valueGroups';

type Fields = { readonly [field: string]: string };

type Row<Shared, Own> = typeof commonValues & Omit<Shared, keyof Own> & Own;

/** Rows that share fields; what a row says itself wins. */
export const rows = <const Shared extends Fields, const Own extends { readonly [key: string]: Fields }>(
  shared: Shared,
  own: Own,
) =>
  Object.fromEntries(
    Object.entries(own).map(([key, fields]) => [key, { ...commonValues, ...shared, ...fields }]),
  ) as unknown as { [Key in keyof Own]: Row<Shared, Own[Key]> };
