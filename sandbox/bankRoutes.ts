import { Hono, type Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { LEVELS, type Session } from './authentication/Sessions';
import { stepUpDemand } from './authentication/stepUpDemand';
import type { World } from './world/World';

type Bank = { Variables: { world: World; session: Session | undefined } };
export type BankContext = Context<Bank>;

/** Returns an empty router for a feature. Its handlers find the world and the session in `c.var`. */
export const bankRoutes = () => new Hono<Bank>();

const atLevel = (level: number) =>
  createMiddleware<{ Variables: { session: Session } }>(async (c, next) => {
    const { world, session } = (c as unknown as BankContext).var;
    return session && session.level >= level ? next() : c.json(stepUpDemand(world, session, level));
  });

/** Lets signed-in customers through, and demands a sign-in from all others. */
export const signedIn = atLevel(LEVELS.full);

/**
 * Lets customers through whose device the bank knows. Its token is enough for the little that they
 * see before they sign in.
 */
export const onKnownDevice = atLevel(LEVELS.device);
