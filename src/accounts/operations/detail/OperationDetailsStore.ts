import { RemoteData, TechnicalError, computedFor } from '@zq/core';
import { actionBound, makeObservable, observable } from 'mobx';
import { mapOperationDTOtoOperationModel, type OperationCourante } from '../models';
import type { OperationsStore } from '../OperationsStore';
import type { OperationCouranteDTO, SourceOperation } from '../records';

/** Operation with the data that apply to its whole list. */
export type OperationDetails = {
  operation: OperationCourante;
  currency: string;
  operationType?: SourceOperation | null;
  typePrestation: string;
};

type CategoryUpdateStatus = 'loading' | 'success' | 'failure' | undefined;

/**
 * Store that finds an operation in the list of its account. It also holds the state of a change of category.
 */
export class OperationDetailsStore {
  categoryUpdateStatus: CategoryUpdateStatus = undefined;

  constructor(private readonly operationsStore: Pick<OperationsStore, 'remoteCurrentOperationsList'>) {
    makeObservable(this, {
      categoryUpdateStatus: observable,
      setCategoryUpdateStatus: actionBound,
      reset: actionBound,
    });
  }

  /** Returns the details of an operation. They follow the list, so they show its changes at once. */
  readonly remoteOperationsDetails = computedFor(
    (idOpe?: string, typePrestation = ''): RemoteData<OperationDetails> => {
      const list = this.operationsStore.remoteCurrentOperationsList;
      if (!idOpe) {
        return RemoteData.initial();
      }
      if (!RemoteData.isSuccess(list)) {
        return list;
      }
      const { operations, devise, operationType } = list.value.donnees;
      const operation = findOperation(operations?.operations, idOpe);
      return operation
        ? RemoteData.success({
            operation: mapOperationDTOtoOperationModel(operation),
            currency: devise?.nomDevise ?? '',
            operationType,
            typePrestation,
          })
        : RemoteData.failure(new TechnicalError(`idOpe ${idOpe} not found`));
    },
  );

  setCategoryUpdateStatus(status: CategoryUpdateStatus): void {
    this.categoryUpdateStatus = status;
  }

  reset(): void {
    this.categoryUpdateStatus = undefined;
  }
}

/** Finds an operation by its id. Looks inside each aggregate before it goes on to the next operation. */
const findOperation = (
  operations: readonly OperationCouranteDTO[] | null | undefined,
  idOpe: string,
): OperationCouranteDTO | undefined => {
  for (const operation of operations ?? []) {
    const found = operation.idOpe === idOpe ? operation : findOperation(operation.listeOpeFilles, idOpe);
    if (found) {
      return found;
    }
  }
  return undefined;
};
