import type { HonoRequest } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { RouterRoute } from 'hono/types';
import type { BankEnv } from '../bankRoutes';
import { failure } from '../envelope';
import { isBankPage } from '../pages/isBankPage';
import { findFault } from './findFault';
import type { Parameters, Rule } from './rules';

type Find = (request: HonoRequest) => string | undefined | Promise<string | undefined>;

/**
 * Refuses a request of the application if `find` returns a fault, and reports it. Tests and the bank's own
 * pages may send what they like.
 */
const refuseIf = (find: Find) =>
  createMiddleware<BankEnv>(async (c, next) => {
    const fault = isFromApplication(c.req) && (await find(c.req));
    if (!fault) {
      return next();
    }
    c.var.wrongRequests.report(c.req, fault);
    return c.json(failure('err_tech'));
  });

/** Refuses requests with other parameters or headers than these. */
export const refuseOthers = (parameters: Parameters, rules: Rule[]) =>
  refuseIf(async (request) => findFault(parameters, rules, request.raw, await request.text()));

/** Refuses the application, because only the bank's own pages may call this service. */
export const refuseApplication = refuseIf((request) =>
  asksForService(request) ? 'only the bank’s own pages may call this service' : undefined,
);

/** Refuses what no route of the bank takes. */
export const refuseUnknown = (routes: RouterRoute[]) =>
  refuseIf((request) => {
    const known = routes.find(({ path, method }) => path === request.path && method !== 'ALL');
    return asksForService(request)
      ? `the bank ${known ? `takes ${known.method} here` : 'has no such service'}`
      : undefined;
  });

/**
 * True for what the application requests by itself. Browsers mark their requests. On a phone, only the
 * transport does.
 */
const isFromApplication = (request: HonoRequest) => {
  const mode = request.header('Sec-Fetch-Mode');
  const sender = request.header('Referer');
  return (
    (mode ? mode !== 'navigate' : request.header('X-Requested-With') === 'XMLHttpRequest') &&
    !(sender && isBankPage(new URL(sender).pathname))
  );
};

/** False for pages, pictures and documents. */
const asksForService = (request: HonoRequest) =>
  (request.header('Sec-Fetch-Dest') ?? 'empty') === 'empty' && /(\.(json|php)|\/[^.]*)$/i.test(request.path);
