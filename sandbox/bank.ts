import { getCookie } from 'hono/cookie';
import { accountRoutes } from './accounts/routes';
import { sessionRoutes, signInRoutes } from './authentication/routes';
import { SESSION_COOKIE } from './authentication/Sessions';
import { bankRoutes } from './bankRoutes';
import { operationRoutes } from './operations/routes';
import { Faults } from './switches/Faults';
import { RequestLog } from './switches/RequestLog';
import { World } from './world/World';

/** Every feature of the bank; a new one adds its routes here. */
const FEATURES = [signInRoutes, sessionRoutes, accountRoutes, operationRoutes];

/** Where a step-up demand can send the sign-in instead of the usual address. */
const SIGN_IN_PREFIX = '/acces';

export type Bank = ReturnType<typeof createBank>;

export const createBank = () => {
  let world = new World();
  const faults = new Faults();
  const log = new RequestLog();
  const app = bankRoutes();

  app.use(async (c, next) => {
    const session = world.sessions.find(getCookie(c, SESSION_COOKIE));
    c.set('world', world);
    c.set('session', session);
    await log.write(c.req, session?.number ?? null);
    const fault = faults.take(c.req.path);
    if (fault) {
      c.res = fault;
    } else {
      await next();
    }
    await faults.wait(c.req.path);
  });
  FEATURES.forEach((routes) => app.route('/', routes));
  app.route(SIGN_IN_PREFIX, signInRoutes);

  return {
    get world() {
      return world;
    },
    faults,
    log,
    fetch: async (request: string | URL | Request, init?: RequestInit): Promise<Response> =>
      app.fetch(new Request(request, init)),
    reset: () => {
      world = new World();
      faults.clear();
      log.clear();
    },
  };
};
