import { setCookie } from 'hono/cookie';
import { targetingOf } from '../adverts/Adverts';
import type { BankContext } from '../bankRoutes';
import { failure, success } from '../envelope';
import type { Customer } from '../world/Customer';
import type { Refusal } from './refusals';
import { LEVELS, SESSION_COOKIE, type Session } from './Sessions';
import { signInData } from './signInData';
import { demand, offeredTo, stepUpDemand, stepsAfter } from './stepUpDemand';

/** Mark of an answer that comes from the sign-in server. */
export const SAS = { origine: 'SAS' };

type Terms = {
  /** Procedure by which the customer signs in. */
  by: string;
  /** Level that the session reaches once no further step is left. */
  level?: number;
  consentProof?: string;
};

/**
 * Opens a session. If it only reaches the level of a known device, it needs no further step, and doesn't
 * count as a connection of the customer.
 */
export const signIn = (
  c: BankContext,
  customer: Customer,
  device: string,
  { by, level = LEVELS.full, consentProof }: Terms,
) => {
  const { world, session: before } = c.var;
  const isVisit = level <= LEVELS.device;
  const stepsLeft = isVisit ? [] : stepsAfter(world, customer, by, before);
  const session = world.sessions.signIn(customer, before, level);
  session.device = device;
  setCookie(c, SESSION_COOKIE, session.id, { path: '/', sameSite: 'Lax' });
  // `setCookie` would escape the value again.
  c.header('Set-Cookie', `ciblage=${targetingOf(customer)}; Path=/; SameSite=Lax`, { append: true });
  const data = signInData(world, customer, device, consentProof);
  if (isVisit) {
    return c.json(success(data, { ...SAS, raison: '' }));
  }
  customer.lastConnection = new Date();
  return acceptStep(c, session, stepsLeft, data);
};

/** Answers a customer who has taken a step of their sign-in. The sign-in is complete once no step is left. */
export const acceptStep = (
  c: BankContext,
  session: Session,
  stepsLeft: Session['stepsLeft'],
  data: object | null,
) => {
  const { world } = c.var;
  const demandedIn = stepsLeft.length > 0 ? (world.furtherSteps?.demandedIn ?? 'answer') : undefined;
  session.stepsLeft = stepsLeft;
  if (demandedIn) {
    session.level = LEVELS.secretCode;
  }
  if (demandedIn === 'refusal') {
    return c.json(stepUpDemand(world, session));
  }
  const zone = world.zones.shift();
  const answer = success(data, {
    ...SAS,
    raison: zone?.name ?? '',
    ...(zone && { action: 'BLOCAGE', blocage: zone.page }),
  });
  return c.json(demandedIn === 'answer' ? { ...answer, chgtnivauth: demand(world, session) } : answer);
};

/**
 * True if the session has ended and the customer can't continue it by this procedure.
 * They must sign in again.
 */
export const mustSignInAgain = ({ var: { world, session } }: BankContext, procedure: string): boolean =>
  session?.level === 0 && !offeredTo(world, session).some(({ type_proc }) => type_proc === procedure);

export const refuse = (c: BankContext, { raison, action = '', statut = 'NOK' }: Refusal) =>
  c.json(failure(raison, { ...SAS, action, statut }));
