import { isOperationCouranteDTO, isOperationMereCourante, type OperationCouranteDTO } from './records';

/** Changes every record with this id. An operation can be in the list and once more inside an aggregate. */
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

/** Sets the ticks that the bank confirmed, either on the listed operations or on those inside aggregates. */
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

/** Returns the operations inside aggregates, at any depth. */
const insideOf = (records: OperationCouranteDTO[]): OperationCouranteDTO[] =>
  records.flatMap(({ listeOpeFilles }) =>
    listeOpeFilles?.length ? [...listeOpeFilles, ...insideOf(listeOpeFilles)] : [],
  );
