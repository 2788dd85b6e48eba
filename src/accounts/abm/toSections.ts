import { formatToDateUtc } from '@zq/core';
import { mapOperationsSectionByDate, type OperationsSection } from '@/accounts/operations/models';
import type { ProductOperation, ProductOperations } from './records';

/**
 * Groups a product's operations by day, the newest day first. The bank can begin at either end. Older pages
 * must appear at the bottom, where the customer has scrolled to load them.
 */
export const toSections = ({ blocOperations }: ProductOperations): OperationsSection<ProductOperation>[] =>
  mapOperationsSectionByDate(
    blocOperations?.elements,
    'dateJournal',
    (operation: ProductOperation) => operation,
  ).toSorted((one, other) => dayOf(other).localeCompare(dayOf(one)));

const dayOf = ({ data: [first] }: OperationsSection<ProductOperation>) => formatToDateUtc(first.dateJournal);
