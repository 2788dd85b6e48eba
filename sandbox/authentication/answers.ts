import { setCookie } from 'hono/cookie';
import { targetingOf } from '../adverts/Adverts';
import type { BankContext } from '../bankRoutes';
import { failure, success } from '../envelope';
import type { Customer } from '../world/Customer';
import type { Refusal } from './refusals';
import { SESSION_COOKIE } from './Sessions';
import { signInData } from './signInData';
import { securityCodeDemand } from './stepUpDemand';

/** How the sign-in server signs its answers. */
export const SAS = { origine: 'SAS' };

const FULL_LEVEL = 300;
const LEVEL_BEFORE_SECURITY_CODE = 200;

/** Opens a session. Some customers have a further step to make before it counts. */
export const signIn = (c: BankContext, customer: Customer, device: string, consentProof = '') => {
  const { world, session: before } = c.var;
  const needsCode = customer.needsSecurityCode;
  const session = world.sessions.signIn(
    customer,
    before,
    needsCode ? LEVEL_BEFORE_SECURITY_CODE : FULL_LEVEL,
  );
  session.device = device;
  setCookie(c, SESSION_COOKIE, session.id, { path: '/', sameSite: 'Lax' });
  // Scripts may read it, and it is escaped already.
  c.header('Set-Cookie', `ciblage=${targetingOf(customer)}; Path=/; SameSite=Lax`, { append: true });
  const zone = world.zones.shift();
  const answer = success(signInData(world, customer, device, consentProof), {
    ...SAS,
    raison: zone?.name ?? '',
    ...(zone && { action: 'BLOCAGE', blocage: zone.page }),
  });
  return c.json(needsCode ? { ...answer, chgtnivauth: securityCodeDemand(world, session) } : answer);
};

export const refuse = (c: BankContext, { raison, action = '', statut = 'NOK' }: Refusal) =>
  c.json(failure(raison, { ...SAS, action, statut }));
