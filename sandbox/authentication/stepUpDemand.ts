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
  /** One after the other; the customer chooses one of the procedures of each. */
  steps: Procedure[][];
  /**
   * Where the bank asks for a step: in the answer that accepts the step before it, in a refusal that takes the place of
   * this answer, or only when the next request comes.
   */
  demandedIn: 'answer' | 'refusal' | 'nextRequest';
};

const BY_TOKEN: Procedure[] = [{ type_proc: 'authniv1', priorite: 1 }];
/** For a customer whose device the bank does not know yet. */
const BY_SMS: Procedure[] = [{ type_proc: 'auth_csa', priorite: 1, reason: 'new_device' }];

/** The steps that are left once a customer has taken one: the next ones of their sign-in, or all that follow a new one. */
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

/** The procedures that bring a customer up to the target level. */
export const offeredTo = (world: World, session?: Session, target = LEVELS.full): readonly Procedure[] => {
  if (session && session.stepsLeft.length > 0 && session.level >= LEVELS.secretCode) {
    return session.stepsLeft[0];
  }
  return target > LEVELS.device ? world.stepUp.procedures : BY_TOKEN;
};

/** Refuses a request until the customer has authenticated at the target level. */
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
