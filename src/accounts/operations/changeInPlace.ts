import { isOperationCouranteDTO, isOperationMereCourante, type OperationCouranteDTO } from './records';

/** The operation can stand in the list and, once more, inside an aggregate. */
export const changeOperation = (
  records: OperationCouranteDTO[],
  idOpe: string,
  change: (operation: OperationCouranteDTO) => void,
): void => {
  for (const operation of [...records, ...insideOf(records)]) {
    if (operation.idOpe === idOpe && isOperationCouranteDTO(operation)) {
      change(operation);
    }
  }
};

/** Ticks what the bank acknowledged: of the listed operations, or of those inside the aggregates. */
export const changePointage = (
  records: OperationCouranteDTO[],
  pointed: ReadonlyMap<string, boolean>,
  inAggregates: boolean,
): void => {
  const candidates = inAggregates ? insideOf(records.filter(isOperationMereCourante)) : records;
  for (const operation of candidates) {
    if (isOperationCouranteDTO(operation) && pointed.has(operation.idOpe)) {
      operation.tagged = !!pointed.get(operation.idOpe);
    }
  }
};

/** What aggregates are made of, and the aggregates among them in turn. */
const insideOf = (records: OperationCouranteDTO[]): OperationCouranteDTO[] =>
  records.flatMap(({ listeOpeFilles }) =>
    listeOpeFilles?.length ? [...listeOpeFilles, ...insideOf(listeOpeFilles)] : [],
  );
