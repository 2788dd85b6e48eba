import { Hono, type Context, type Env, type Handler, type MiddlewareHandler } from 'hono';
import { createMiddleware } from 'hono/factory';
import { LEVELS, type Session } from './authentication/Sessions';
import { stepUpDemand } from './authentication/stepUpDemand';
import { refuseApplication, refuseOthers } from './requests/refuseWrong';
import { transportHeaders, type Parameters, type Rule } from './requests/rules';
import type { WrongRequests } from './requests/WrongRequests';
import { oneSignature, signatureFields } from './signature/signed';
import type { World } from './world/World';

export type BankEnv = {
  Variables: { world: World; session: Session | undefined; wrongRequests: WrongRequests };
};
export type BankContext = Context<BankEnv>;

/** Adds a route to a feature. Conditions, such as `signedIn`, can stand before the handler. */
type AddRoute = {
  <Path extends string>(path: Path, handler: Handler<BankEnv, Path>): BankRoutes;
  <Path extends string, First extends Env>(
    path: Path,
    first: MiddlewareHandler<First>,
    handler: Handler<BankEnv & First, Path>,
  ): BankRoutes;
  <Path extends string, First extends Env, Second extends Env>(
    path: Path,
    first: MiddlewareHandler<First>,
    second: MiddlewareHandler<Second>,
    handler: Handler<BankEnv & First & Second, Path>,
  ): BankRoutes;
};

/**
 * Routes of a feature. `get` and `post` only exist after a line that says what the application may send, so
 * that the sandbox can refuse what the real bank would refuse.
 */
class BankRoutes {
  readonly router = new Hono<BankEnv>();

  /** Says what the next service takes from the application: by default, no parameters. */
  takes(parameters: Parameters = {}, ...rules: Rule[]) {
    return this.after(refuseOthers(parameters, [...transportHeaders, ...rules]));
  }

  /** Says what the next service takes besides the fields of a signature. */
  takesSigned(parameters: Parameters, ...rules: Rule[]) {
    return this.takes({ ...parameters, ...signatureFields }, ...rules, oneSignature);
  }

  /** Says the same as `takes` for a request without the headers of the transport, such as one for a picture. */
  takesDirectly(parameters: Parameters = {}, ...rules: Rule[]) {
    return this.after(refuseOthers(parameters, rules));
  }

  /** Says that the next address is a page, a file, or a service that only the bank's own pages call. */
  forPages() {
    return this.after(refuseApplication);
  }

  /** Says that only the vendor's SDK calls the next service. */
  forSdk() {
    return this.after();
  }

  route(prefix: string, { router }: BankRoutes) {
    this.router.route(prefix, router);
    return this;
  }

  private after(...checks: MiddlewareHandler[]) {
    const adderOf = (method: string) =>
      ((path: string, ...handlers: Handler[]) => {
        this.router.on(method, [path], ...checks, ...handlers);
        return this;
      }) as AddRoute;
    return { get: adderOf('GET'), post: adderOf('POST') };
  }
}

/** Returns the empty routes of a feature. The handlers find the world and the session in `c.var`. */
export const bankRoutes = () => new BankRoutes();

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
