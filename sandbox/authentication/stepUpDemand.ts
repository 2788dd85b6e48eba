import { failure } from '../envelope';
import type { World } from '../world/World';
import { LEVELS, type Session } from './Sessions';

export type Procedure = {
  type_proc: string;
  priorite: number;
  reason?: string;
  unavailability_reason?: string;
  ts?: string;
};

const BY_TOKEN: Procedure[] = [{ type_proc: 'authniv1', priorite: 1 }];

/** Refuses a request until the customer has authenticated at the target level. */
export const stepUpDemand = (world: World, session: Session | undefined, target = 300) => ({
  ...failure('niv_auth_insuff', { origine: 'SAS' }),
  chgtnivauth:
    session?.customer.needsSecurityCode && session.level >= LEVELS.secretCode
      ? securityCodeDemand(world, session, target)
      : demand(world, session, target, target > LEVELS.device ? world.stepUp.procedures : BY_TOKEN),
});

/** For a customer who has signed in, on a device that the bank does not know yet. */
export const securityCodeDemand = (world: World, session: Session, target = 300) =>
  demand(world, session, target, [{ type_proc: 'auth_csa', priorite: 1, reason: 'new_device' }]);

const demand = (
  { stepUp }: World,
  session: Session | undefined,
  target: number,
  procedures: readonly Procedure[],
) => ({
  cible: String(target),
  courant: String(session?.level ?? 0),
  prefix: stepUp.prefix,
  list_proc: procedures.map((procedure) =>
    procedure.type_proc === 'auth_csa' ? { ts: session?.customer.securityPhone, ...procedure } : procedure,
  ),
});
