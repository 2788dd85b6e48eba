import { CategoriesTallyon, getCategoryId, getIconCategory } from './categories';
import type { Operation, OperationCourante, OperationsSection } from './models';
import type { SourceOperation } from './records';

type Sections<Model> = readonly OperationsSection<Model>[];

export const hasOperationsFilles = ({ agregat, operationsFillesByDate }: Operation): boolean =>
  !!agregat && operationsFillesByDate.length > 0;

/** Returns the icon of the category if the operation has details. */
export const getOperationIcon = (operation?: Operation, source?: SourceOperation | null) =>
  operation?.kind === 'OperationCourante' &&
  source &&
  (operation.categorisable || hasOperationsFilles(operation))
    ? getIconCategory(source, operation.cat?.id)
    : undefined;

/**
 * Splits the id of an operation into its number, its date and the id of its account. The latter can contain
 * "/", too.
 */
export const getSplitedOpeInfos = (idOpe?: string) => {
  const [splittedIdOpe, dateOperation, ...account] = idOpe?.split('/') ?? [];
  return {
    splittedIdOpe: splittedIdOpe || null,
    dateOperation: dateOperation || null,
    prestationIdTechnique: account.join('/') || null,
  };
};

/**
 * True if an operation that a list doesn't contain may follow in an older batch. The list is sorted by day,
 * the newest first, and the id of an operation contains its day.
 */
export const canFollow = (idOpe: string | undefined, list: readonly { idOpe: string }[]): boolean => {
  const [day, lastDay] = [idOpe, list.at(-1)?.idOpe].map(dayOf);
  return !!day && !!lastDay && day <= lastDay;
};

/** Returns the day in the id of an operation with the year first, so that days can be compared. */
const dayOf = (idOpe?: string) =>
  getSplitedOpeInfos(idOpe).dateOperation?.replace(/^(\d\d)(\d\d)(\d{4})$/, '$3$2$1');

export const isOperationCategorisee = (operation: OperationCourante): boolean =>
  getCategoryId(operation) !== CategoriesTallyon.NON_CATEGORISEE;

/** Returns the number of operations. An aggregate counts as one. */
export const calculateNumberOfOperations = (sections: Sections<unknown>): number =>
  sections.reduce((total, { count }) => total + count, 0);

export const calculateNumberOfTaggedOperations = (operations: readonly OperationCourante[]): number =>
  operations.reduce((count, { tagged }) => count + (tagged ? 1 : 0), 0);

export const calculateNumberOfAllOperations = (sections: Sections<OperationCourante>) => ({
  compteurOpe: calculateNumberOfOperations(sections),
  compteurOpeTagged: sections.reduce((count, { data }) => count + calculateNumberOfTaggedOperations(data), 0),
});

/**
 * Returns the part of a selection that the bank confirmed. `acknowledged` contains the numbers of the
 * operations.
 */
export const getOperationsPointedFromIds = (
  selection: ReadonlyMap<string, boolean>,
  acknowledged: readonly string[],
): Map<string, boolean> => {
  const numbers = new Set(acknowledged);
  return new Map([...selection].filter(([idOpe]) => numbers.has(idOpe.split('/')[0])));
};
