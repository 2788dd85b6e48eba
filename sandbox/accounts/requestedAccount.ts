import { createMiddleware } from 'hono/factory';
import type { Session } from '../authentication/Sessions';
import { failure } from '../envelope';
import { readForm } from '../readForm';
import type { Account } from './Account';

type Needs = { Variables: { session: Session; account: Account } };

const NAME = 'b64e200_prestationIdTechnique';

/** Gives the route the account that the address or the form names, and refuses those that are not the customer's. */
export const requestedAccount = createMiddleware<Needs>(async (c, next) => {
  // Callers may send the "+" of an id as it stands, which a query reads as a blank.
  const named = c.req.query(NAME) ?? (c.req.method === 'POST' ? (await readForm(c.req)).get(NAME) : null);
  const id = (named ?? '').replaceAll(' ', '+');
  const account = c.var.session.customer.accounts.find((one) => one.isNamed(id));
  if (!account) {
    return c.json(failure('err_is'));
  }
  c.set('account', account);
  return next();
});
