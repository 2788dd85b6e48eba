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
  // A missing list counts as empty, except in degraded mode. The bank may then have failed to read it, and
  // the card would seem to have nothing to debit.
  (answer) =>
    readLists(answer.donnees.modeDegrade ? requireFields('operations')(answer) : answer, {
      donnees: { operations: [{ operationsFilles: [] }] },
    }),
);

export const fetchOperationsDeferredDebitCardRequest = (idTechnique: string) =>
  fetchOutstanding({ b64e200_prestationIdTechnique: idTechnique });

/** Store of the future debits of one card, the last one requested. */
export class OperationsCardStore {
  private readonly outstanding = new RemoteField<EncoursCarteAnswer>();

  get operationsDeferredDebitCard(): RemoteData<EncoursCarteAnswer> {
    return this.outstanding.data;
  }

  fetchOperationsDeferredDebitCard = (idTechnique: string) =>
    this.outstanding.load(() => fetchOperationsDeferredDebitCardRequest(idTechnique));

  reset = (): void => this.outstanding.reset();
}
