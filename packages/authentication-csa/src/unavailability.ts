import type { StepUpProcedure } from '@zq/core';

type Unavailability = {
  unavailibilityReason: string;
  /** Key of the page that helps the customer. */
  route: 'TelephoneSecuNonEnrole' | 'TelephoneSecuNonActive';
  /** True if the page gets the customer's phone number. */
  hasProcedure: boolean;
};

/** Reasons why the bank can't send a code to the customer's phone. */
const UNAVAILABILITY_REASONS: readonly Unavailability[] = [
  { unavailibilityReason: 'ts_non_enrole', route: 'TelephoneSecuNonEnrole', hasProcedure: false },
  { unavailibilityReason: 'ts_non_active', route: 'TelephoneSecuNonActive', hasProcedure: true },
];

export type SecurityPhoneRoutes = Record<Unavailability['route'], string>;

export const getUnavailabilityReason = ({ unavailability_reason, ts }: StepUpProcedure) => {
  const found = UNAVAILABILITY_REASONS.find(
    ({ unavailibilityReason }) => unavailibilityReason === unavailability_reason,
  );
  return (
    found && {
      route: found.route,
      unavailibilityReason: found.unavailibilityReason,
      params: found.hasProcedure ? { ts } : undefined,
    }
  );
};
