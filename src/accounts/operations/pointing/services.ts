import { Base64, serviceBuilder, type ServerAnswer } from '@zq/core';
import { cboHandleUnanswered } from '@/accounts/cboHandleError';

/** Operation whose tick the bank left unchanged. */
export type PointageFailure = {
  idOpe: string;
  libOpe: string;
  montantFormate: string;
  codeCategorie: string;
};

export type PointageOutcome = {
  /** Numbers of the operations that changed. */
  operationsModifieesSucces?: string[] | null;
  operationsModifieesNonPointeesEnEchec?: PointageFailure[] | null;
  operationsModifieesPointeesEnEchec?: PointageFailure[] | null;
};

type Query = { b64e200_prestationIdTechnique: string; b64e200_operationsPointage: string };

/** Ticks several operations, or takes their ticks away, in one request. */
export const buildUpdatePointageMultipleOperationsService = serviceBuilder.build<
  Query,
  ServerAnswer<PointageOutcome | null>
>(
  { method: 'POST', endpoint: '/icd/cbo/data/pointage-multiple-operation-compte-authsec.json' },
  cboHandleUnanswered,
);

/** Encodes the changed ticks for the bank. */
export const encodePointage = (wanted: ReadonlyMap<string, boolean>): string =>
  Base64.encode(
    JSON.stringify(
      Array.from(wanted, ([idOpe, isPointed]) => ({
        b64e200_idOperation: idOpe.split('/')[0],
        an200_isPointee: isPointed,
      })),
    ),
  );
