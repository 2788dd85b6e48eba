import type { StepUpProcedure } from '@zq/core';

type Unavailability = {
  unavailibilityReason: string;
  /** The page that helps the customer, by the key of its route. */
  route: 'TelephoneSecuNonEnrole' | 'TelephoneSecuNonActive';
  /** The page is given the security phone. */
  hasProcedure: boolean;
};

/** Why the bank can't send a code to the customer's security phone. */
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
