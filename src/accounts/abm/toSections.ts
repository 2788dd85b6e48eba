import { formatToDateUtc } from '@zq/core';
import { mapOperationsSectionByDate, type OperationsSection } from '@/accounts/operations/models';
import type { ProductOperation, ProductOperations } from './records';

/**
 * The newest day first, whichever end of the journal the bank begins with: older pages then come below, where the
 * customer has asked for them.
 */
export const toSections = ({ blocOperations }: ProductOperations): OperationsSection<ProductOperation>[] =>
  mapOperationsSectionByDate(
    blocOperations?.elements,
    'dateJournal',
    (operation: ProductOperation) => operation,
  ).toSorted((one, other) => dayOf(other).localeCompare(dayOf(one)));

const dayOf = ({ data: [first] }: OperationsSection<ProductOperation>) => formatToDateUtc(first.dateJournal);
