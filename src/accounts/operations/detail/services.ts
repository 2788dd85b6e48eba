import type { ServiceBuilder } from '@zq/core';
import { cboHandleUnanswered } from '@/accounts/cboHandleError';

type Pointage = {
  /** Number of the operation. */
  an200_idOpe: string;
  an200_isPointee: boolean;
};

/** Builds the service that ticks an operation or removes its tick. */
export const buildUpdatePointageOperationService = (builder: ServiceBuilder) =>
  builder.build<Pointage, unknown>(
    { method: 'POST', endpoint: '/icd/cbo/data/pointage-authsec.json' },
    cboHandleUnanswered,
  );
