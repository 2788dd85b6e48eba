import type { OperationsSection } from './models';

/** Position of an operation within its day. */
type Place = 'only' | 'first' | 'middle' | 'last';

/** Row of the list. Rows of the same type look alike, so that the list can estimate their height. */
export type ListItem<Model> = { section: OperationsSection<Model> } & (
  | { type: 'day' }
  | { type: Place; index: number }
);

/**
 * Returns a row for each day, followed by a row for each of its operations. A virtualised list needs such a
 * flat array.
 */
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

/** Returns the operation in a row of that flat array. */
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
