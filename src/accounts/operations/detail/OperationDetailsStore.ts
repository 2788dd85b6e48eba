import { RemoteData, TechnicalError, computedFor } from '@zq/core';
import { actionBound, makeObservable, observable } from 'mobx';
import { mapOperationDTOtoOperationModel, type OperationCourante } from '../models';
import type { OperationsStore } from '../OperationsStore';
import type { OperationCouranteDTO, SourceOperation } from '../records';

/** One operation, with what the list says of all of them. */
export type OperationDetails = {
  operation: OperationCourante;
  currency: string;
  operationType?: SourceOperation | null;
  typePrestation: string;
};

type CategoryUpdateStatus = 'loading' | 'success' | 'failure' | undefined;

/** The operation that is looked at, which the list of its account holds, and the change of its category. */
export class OperationDetailsStore {
  categoryUpdateStatus: CategoryUpdateStatus = undefined;

  constructor(private readonly operationsStore: Pick<OperationsStore, 'remoteCurrentOperationsList'>) {
    makeObservable(this, {
      categoryUpdateStatus: observable,
      setCategoryUpdateStatus: actionBound,
      reset: actionBound,
    });
  }

  /** Follows the list: what is changed there shows in the details at once. */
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

/** Looks into an aggregate before it goes on to the next operation. */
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
