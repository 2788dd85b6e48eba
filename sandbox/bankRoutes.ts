import { Hono, type Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Session } from './authentication/Sessions';
import { stepUpDemand } from './authentication/stepUpDemand';
import type { World } from './world/World';

type Bank = { Variables: { world: World; session: Session | undefined } };
export type BankContext = Context<Bank>;

/** The routes of one feature. */
export const bankRoutes = () => new Hono<Bank>();

/** Lets signed-in customers through and asks the others to authenticate. */
export const signedIn = createMiddleware<{ Variables: { session: Session } }>(async (c, next) => {
  const { world, session } = (c as unknown as BankContext).var;
  const isSignedIn = session !== undefined && session.level >= 300;
  return isSignedIn ? next() : c.json(stepUpDemand(world, session));
});
