import { serviceBuilder, type ServerAnswer } from '@zq/core';
import { cboHandleError } from '@/accounts/cboHandleError';

export type CarboInfoAnswer = ServerAnswer<{
  /** Whether the customer uses the service, and may. */
  infosCampagneCarboneStatus: string;
  /** In kilograms. */
  consommationCarbone: number;
  /** The partner's page. */
  redirectTo: string;
}>;

/** The customer's carbon footprint. Whoever shows it also shows that it is missing. */
export const getCarboInfoService = serviceBuilder.build<void, CarboInfoAnswer>(
  {
    method: 'GET',
    endpoint: '/icd/cbo/data/get-carbone-informations-authsec.json',
    handleFetchUIErrors: false,
  },
  cboHandleError,
);
