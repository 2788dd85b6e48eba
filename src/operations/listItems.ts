import type { OperationsSection } from './models';

type DayItem<Model> = { type: 'day'; section: OperationsSection<Model> };
export type OperationItem<Model> = { type: 'operation'; operation: Model; isFirst: boolean; isLast: boolean };
export type ListItem<Model> = DayItem<Model> | OperationItem<Model>;

/** A virtualised list wants one flat run of rows: each day, then its operations. */
export const toListItems = <Model>(sections: readonly OperationsSection<Model>[]): ListItem<Model>[] => {
  const items: ListItem<Model>[] = [];
  for (const section of sections) {
    const last = section.data.length - 1;
    items.push({ type: 'day', section });
    section.data.forEach((operation, index) => {
      items.push({ type: 'operation', operation, isFirst: index === 0, isLast: index === last });
    });
  }
  return items;
};
