import { serviceBuilder, type ServerAnswer } from '@zq/core';
import { cboHandleError } from '@/accounts/cboHandleError';

export type CarboInfoAnswer = ServerAnswer<{
  /** "DYNAMIQUE" if the customer uses the service, "STATIQUE" if they can activate it. */
  infosCampagneCarboneStatus: string;
  /** In kilograms. */
  consommationCarbone: number;
  /** Address of the partner's page. */
  redirectTo: string;
}>;

/** Fetches the customer's carbon footprint. The widget itself shows a failure. */
export const getCarboInfoService = serviceBuilder.build<void, CarboInfoAnswer>(
  {
    method: 'GET',
    endpoint: '/icd/cbo/data/get-carbone-informations-authsec.json',
    handleFetchUIErrors: false,
  },
  cboHandleError,
);
