import { Hono } from 'hono';
import type { BankEnv } from '../bankRoutes';
import { failure } from '../envelope';
import { parametersOf } from '../switches/RequestLog';
import { assistantPage } from './assistantPage';
import { stubPage } from './stubPage';
import { textPage } from './textPage';
import { zonePages } from './zonePages';

const SERVICE_OR_FILE = /\.(json|pdf|png|jpe?g|svg|ico|js|css|map)$/;

/**
 * Routes for everything that no other route handles, so they come last. A missing service or file is reported
 * as missing. A missing page is replaced by a stub.
 */
export const pageRoutes = new Hono<BankEnv>()
  .get('/icd/pch/index-public.html', (c) => c.html(assistantPage))
  .all('*', async (c) => {
    const { path } = c.req;
    return SERVICE_OR_FILE.test(path)
      ? c.json(failure('err_tech'), 404)
      : c.html(zonePages[path] ?? textPage(path) ?? stubPage(path, await parametersOf(c.req)));
  });
