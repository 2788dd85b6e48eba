import { setCookie } from 'hono/cookie';
import { targetingOf } from '../adverts/Adverts';
import type { BankContext } from '../bankRoutes';
import { failure, success } from '../envelope';
import type { Customer } from '../world/Customer';
import type { Refusal } from './refusals';
import { LEVELS, SESSION_COOKIE } from './Sessions';
import { signInData } from './signInData';
import { securityCodeDemand } from './stepUpDemand';

/** How the sign-in server signs its answers. */
export const SAS = { origine: 'SAS' };

type Terms = {
  /** Of the session. Some customers have a further step to make before it counts in full. */
  level?: number;
  consentProof?: string;
};

/** Opens a session. Up to the level of a known device it is a mere visit, which nothing can come after. */
export const signIn = (
  c: BankContext,
  customer: Customer,
  device: string,
  { level = LEVELS.full, consentProof }: Terms = {},
) => {
  const { world, session: before } = c.var;
  const isVisit = level <= LEVELS.device;
  const needsCode = !isVisit && customer.needsSecurityCode;
  const session = world.sessions.signIn(customer, before, needsCode ? LEVELS.secretCode : level);
  session.device = device;
  setCookie(c, SESSION_COOKIE, session.id, { path: '/', sameSite: 'Lax' });
  // Scripts may read it, and it is escaped already.
  c.header('Set-Cookie', `ciblage=${targetingOf(customer)}; Path=/; SameSite=Lax`, { append: true });
  const zone = isVisit ? undefined : world.zones.shift();
  const data = signInData(world, customer, device, consentProof);
  if (!isVisit) {
    customer.lastConnection = new Date();
  }
  const answer = success(data, {
    ...SAS,
    raison: zone?.name ?? '',
    ...(zone && { action: 'BLOCAGE', blocage: zone.page }),
  });
  return c.json(needsCode ? { ...answer, chgtnivauth: securityCodeDemand(world, session) } : answer);
};

export const refuse = (c: BankContext, { raison, action = '', statut = 'NOK' }: Refusal) =>
  c.json(failure(raison, { ...SAS, action, statut }));
