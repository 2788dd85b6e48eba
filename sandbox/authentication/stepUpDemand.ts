import { failure } from '../envelope';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';
import { LEVELS, type Session } from './Sessions';

export type Procedure = {
  type_proc: string;
  priorite: number;
  reason?: string;
  unavailability_reason?: string;
  ts?: string;
};

export type FurtherSteps = {
  /** Steps in their order, each with the procedures among which the customer can choose. */
  steps: Procedure[][];
  /**
   * Place where the bank demands a step.
   * - answer: the answer that accepts the step before it.
   * - refusal: a refusal instead of that answer.
   * - nextRequest: the answer to the next request.
   */
  demandedIn: 'answer' | 'refusal' | 'nextRequest';
};

const BY_TOKEN: Procedure[] = [{ type_proc: 'authniv1', priorite: 1 }];
/** Step for a customer whose device the bank doesn't know yet. */
const BY_SMS: Procedure[] = [{ type_proc: 'auth_csa', priorite: 1, reason: 'new_device' }];

/**
 * Returns the steps that a customer must still take after the step `taken`. If their sign-in is already under
 * way in the session `before`, these are its remaining steps. Otherwise a new sign-in begins with this step.
 */
export const stepsAfter = (
  { furtherSteps }: World,
  customer: Customer,
  taken: string,
  before?: Session,
): Procedure[][] => {
  const isStep = (procedures: Procedure[] = []) => procedures.some(({ type_proc }) => type_proc === taken);
  const isUnderWay = before?.customer === customer && before.level >= LEVELS.secretCode;
  if (isUnderWay && isStep(before.stepsLeft[0])) {
    return before.stepsLeft.slice(1);
  }
  const steps = furtherSteps?.steps ?? (customer.needsSecurityCode ? [BY_SMS] : []);
  return isStep(steps[0]) ? steps.slice(1) : steps;
};

/** Returns the procedures by which a customer can reach the target level. */
export const offeredTo = (world: World, session?: Session, target = LEVELS.full): readonly Procedure[] => {
  if (session && session.stepsLeft.length > 0 && session.level >= LEVELS.secretCode) {
    return session.stepsLeft[0];
  }
  return target > LEVELS.device ? world.stepUp.procedures : BY_TOKEN;
};

/** Returns the refusal of a request for which the customer must first reach the target level. */
export const stepUpDemand = (world: World, session?: Session, target = LEVELS.full) => ({
  ...failure('niv_auth_insuff', { origine: 'SAS' }),
  chgtnivauth: demand(world, session, target),
});

export const demand = (world: World, session?: Session, target = LEVELS.full) => ({
  cible: String(target),
  courant: String(session?.level ?? 0),
  prefix: world.stepUp.prefix,
  list_proc: offeredTo(world, session, target).map((procedure) =>
    procedure.type_proc === 'auth_csa' ? { ts: session?.customer.securityPhone, ...procedure } : procedure,
  ),
});
