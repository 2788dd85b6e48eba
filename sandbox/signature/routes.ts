import type { Context } from 'hono';
import { SAS, refuse } from '../authentication/answers';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { success } from '../envelope';
import type { World } from '../world/World';

/** Services of the signature, which a page can ask for behind a prefix. */
export const signatureRoutes = bankRoutes()
  .get('/sec/sign_info.json', signedIn, (c) => c.json(signInfo(c.var, c.req.query('action_level'))))
  .post('/sec/sign_info.json', signedIn, async (c) =>
    c.json(signInfo(c.var, (await readForm(c)).get('action_level'))),
  )
  // The sign-in has its codes checked at the same addresses.
  .post('/sec/csa/send.json', async (c, next) => {
    const { world, session } = c.var;
    const form = await readForm(c);
    if (!session || form.get('csa_op') !== 'sign') {
      return next();
    }
    const refusal = world.refusals.shift();
    if (refusal) {
      return refuse(c, refusal);
    }
    world.signatures.expectCode(session.customer, form.get('context') ?? '');
    world.securityCodes.send(session.customer);
    return c.json(success({ unavailibility_reason: null }, SAS));
  })
  .post('/sec/csa/check.json', async (c, next) => {
    const { world, session } = c.var;
    const form = await readForm(c);
    if (!session || form.get('csa_op') !== 'sign') {
      return next();
    }
    const code = form.get('code') ?? '';
    const raison = world.refusals.shift()?.raison ?? world.securityCodes.refusalOf(session.customer, code);
    if (raison) {
      return refuse(c, { raison });
    }
    return world.signatures.acceptCode(session.customer, form.get('context') ?? '', code)
      ? c.json(success(null, SAS))
      : refuse(c, { raison: 'csa_non_trouve' });
  });

const readForm = async (c: Context) => new URLSearchParams(await c.req.text());

type SignedIn = { world: World; session: Session };

const signInfo = ({ world: { signatures }, session: { customer } }: SignedIn, level?: string | null) =>
  success(
    {
      sign_proc: signatures.procedureFor(customer, Number(level)),
      unavailibility_reason: signatures.refusals.shift() ?? null,
      terminal: [],
      ts: customer.securityPhone,
    },
    SAS,
  );
