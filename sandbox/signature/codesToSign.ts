/*
 * Handles codes by SMS that sign an operation, and passes everything else to the next handler.
 * Sending stores the context of the operation for the customer, and checking marks the typed code
 * as accepted for that context. Only then can `useCode` take it, once, when the operation itself
 * arrives.
 */
import { createMiddleware } from 'hono/factory';
import { SAS, refuse } from '../authentication/answers';
import type { BankEnv } from '../bankRoutes';
import { success } from '../envelope';
import { readForm } from '../readForm';

/** Sends a code by SMS that signs an operation. Lets requests for a sign-in pass, which have the same address. */
export const sendCodeToSign = createMiddleware<BankEnv>(async (c, next) => {
  const { world, session } = c.var;
  const form = await readForm(c.req);
  if (!session || form.get('csa_op') !== 'sign') {
    return next();
  }
  // Takes the refusal out of the queue, so it hits one request only. It comes before the code is
  // expected and sent, so a refused request leaves no trace of either.
  const refusal = world.refusals.shift();
  if (refusal) {
    return refuse(c, refusal);
  }
  // Replaces what was expected before: a customer has one context at a time, and a new request
  // makes an older accepted code useless.
  world.signatures.expectCode(session.customer, form.get('context') ?? '');
  world.securityCodes.send(session.customer);
  return c.json(success({ unavailibility_reason: null }, SAS));
});

/** Checks such a code. */
export const checkCodeToSign = createMiddleware<BankEnv>(async (c, next) => {
  const { world, session } = c.var;
  const form = await readForm(c.req);
  if (!session || form.get('csa_op') !== 'sign') {
    return next();
  }
  const code = form.get('code') ?? '';
  // A queued refusal wins over the typed code, which isn't even looked at then.
  const raison = world.refusals.shift()?.raison ?? world.securityCodes.refusalOf(session.customer, code);
  if (raison) {
    return refuse(c, { raison });
  }
  // A correct code is still refused if it was sent for another context.
  return world.signatures.acceptCode(session.customer, form.get('context') ?? '', code)
    ? c.json(success(null, SAS))
    : refuse(c, { raison: 'csa_non_trouve' });
});
