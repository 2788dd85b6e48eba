import { failure } from '../envelope';
import type { World } from '../world/World';
import type { Session } from './Sessions';

export type Procedure = {
  type_proc: string;
  priorite: number;
  reason?: string;
  unavailability_reason?: string;
  ts?: string;
};

/** Refuses a request until the customer has authenticated at the target level. */
export const stepUpDemand = ({ stepUp }: World, session: Session | undefined, target = 300) => ({
  ...failure('niv_auth_insuff', { origine: 'SAS' }),
  chgtnivauth: {
    cible: String(target),
    courant: String(session?.level ?? 0),
    prefix: stepUp.prefix,
    list_proc: stepUp.procedures,
  },
});
