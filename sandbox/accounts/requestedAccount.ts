import { createMiddleware } from 'hono/factory';
import type { Session } from '../authentication/Sessions';
import { failure } from '../envelope';
import { readForm } from '../readForm';
import type { Account } from './Account';

type Needs = { Variables: { session: Session; account: Account } };

const NAME = 'b64e200_prestationIdTechnique';

/**
 * Finds the account that the address or the form names, for the route that follows. Refuses accounts of other
 * customers.
 */
export const requestedAccount = createMiddleware<Needs>(async (c, next) => {
  // If a caller doesn't encode the "+" of an identifier, it arrives as a blank.
  const named = c.req.query(NAME) ?? (c.req.method === 'POST' ? (await readForm(c.req)).get(NAME) : null);
  const id = (named ?? '').replaceAll(' ', '+');
  const account = c.var.session.customer.accounts.find((one) => one.isNamed(id));
  if (!account) {
    return c.json(failure('err_is'));
  }
  c.set('account', account);
  return next();
});
