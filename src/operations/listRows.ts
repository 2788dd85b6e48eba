/*
 * Flattens sections of operations into list rows, each operation carrying flags for its place
 * within its day.
 */
import type { OperationsSection } from './models';

type DayRow<Model> = { type: 'day'; section: OperationsSection<Model> };
export type OperationRow<Model> = { type: 'operation'; operation: Model; isFirst: boolean; isLast: boolean };
export type ListRow<Model> = DayRow<Model> | OperationRow<Model>;

/** A virtualised list wants one flat run of rows: each day, then its operations. */
export const toListRows = <Model>(sections: readonly OperationsSection<Model>[]): ListRow<Model>[] => {
  const rows: ListRow<Model>[] = [];
  for (const section of sections) {
    // With three operations `last` is 2, so index 0 is first and index 2 is last; a lone operation
    // is both. An empty section gives -1 and only its day row.
    const last = section.data.length - 1;
    rows.push({ type: 'day', section });
    section.data.forEach((operation, index) => {
      rows.push({ type: 'operation', operation, isFirst: index === 0, isLast: index === last });
    });
  }
  return rows;
};
