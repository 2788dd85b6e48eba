import type { OperationsSection } from './models';

type DayItem<Model> = { type: 'day'; section: OperationsSection<Model> };
type RowItem<Model> = { type: 'operation'; section: OperationsSection<Model>; index: number };
export type ListItem<Model> = DayItem<Model> | RowItem<Model>;

/** A virtualised list wants one flat run of rows: each day, then its operations. */
export const toListItems = <Model>(sections: readonly OperationsSection<Model>[]): ListItem<Model>[] => {
  const items: ListItem<Model>[] = [];
  for (const section of sections) {
    items.push({ type: 'day', section });
    for (let index = 0; index < section.count; index++) {
      items.push({ type: 'operation', section, index });
    }
  }
  return items;
};
