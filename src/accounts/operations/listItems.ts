import type { OperationsSection } from './models';

/** Where an operation stands among those of its day. */
type Place = 'only' | 'first' | 'middle' | 'last';

/** Rows of one type look alike, so that the list knows their height beforehand. */
export type ListItem<Model> = { section: OperationsSection<Model> } & (
  | { type: 'day' }
  | { type: Place; index: number }
);

/** A virtualised list wants one flat run of rows: each day, then its operations. */
export const toListItems = <Model>(sections: readonly OperationsSection<Model>[]): ListItem<Model>[] => {
  const items: ListItem<Model>[] = [];
  for (const section of sections) {
    items.push({ type: 'day', section });
    for (let index = 0; index < section.count; index++) {
      items.push({ type: placeOf(index, section.count), section, index });
    }
  }
  return items;
};

/** The operation that stands in one of these rows. */
export const operationAt = <Model>(
  sections: readonly OperationsSection<Model>[],
  row: number,
): Model | undefined => {
  let day = 0;
  for (const { count, data } of sections) {
    if (row <= day + count) {
      return data[row - day - 1];
    }
    day += count + 1;
  }
  return undefined;
};

const placeOf = (index: number, count: number): Place => {
  if (count === 1) {
    return 'only';
  }
  return index === 0 ? 'first' : index === count - 1 ? 'last' : 'middle';
};
