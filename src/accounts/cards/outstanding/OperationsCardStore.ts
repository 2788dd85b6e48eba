import {
  RemoteField,
  WITH_DATA,
  readLists,
  requireFields,
  serviceBuilder,
  toTechnicalError,
  type RemoteData,
} from '@zq/core';
import type { EncoursCarteAnswer } from './records';

const fetchOutstanding = serviceBuilder.build<{ b64e200_prestationIdTechnique: string }, EncoursCarteAnswer>(
  { method: 'GET', endpoint: '/icd/cbo/data/get-encours-carte-authsec.json', ...WITH_DATA },
  toTechnicalError,
  // A list that is missing is an empty one. Not in degraded mode: the bank may have been unable to read it, and the card
  // would seem to have nothing to debit.
  (answer) =>
    readLists(answer.donnees.modeDegrade ? requireFields('operations')(answer) : answer, {
      donnees: { operations: [{ operationsFilles: [] }] },
    }),
);

export const fetchOperationsDeferredDebitCardRequest = (idTechnique: string) =>
  fetchOutstanding({ b64e200_prestationIdTechnique: idTechnique });

/** What the deferred-debit card that was asked for last has still to debit. */
export class OperationsCardStore {
  private readonly outstanding = new RemoteField<EncoursCarteAnswer>();

  get operationsDeferredDebitCard(): RemoteData<EncoursCarteAnswer> {
    return this.outstanding.data;
  }

  fetchOperationsDeferredDebitCard = (idTechnique: string) =>
    this.outstanding.load(() => fetchOperationsDeferredDebitCardRequest(idTechnique));

  reset = (): void => this.outstanding.reset();
}
