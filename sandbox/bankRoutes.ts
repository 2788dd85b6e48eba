import { Hono, type Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { LEVELS, type Session } from './authentication/Sessions';
import { stepUpDemand } from './authentication/stepUpDemand';
import type { World } from './world/World';

type Bank = { Variables: { world: World; session: Session | undefined } };
export type BankContext = Context<Bank>;

/** The routes of one feature. */
export const bankRoutes = () => new Hono<Bank>();

const atLevel = (level: number) =>
  createMiddleware<{ Variables: { session: Session } }>(async (c, next) => {
    const { world, session } = (c as unknown as BankContext).var;
    return session && session.level >= level ? next() : c.json(stepUpDemand(world, session, level));
  });

/** Lets signed-in customers through and asks the others to authenticate. */
export const signedIn = atLevel(LEVELS.full);

/** For the little that a customer sees before they sign in: their device's token is enough. */
export const onKnownDevice = atLevel(LEVELS.device);
