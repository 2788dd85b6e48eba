import { bankRoutes, type BankContext } from '../bankRoutes';
import { success } from '../envelope';
import { readForm } from '../readForm';
import { SAS, acceptStep, mustSignInAgain, refuse, signIn } from './answers';
import { LEVELS } from './Sessions';
import { stepUpDemand, stepsAfter } from './stepUpDemand';

/** Services for the sign-in by a code sent by SMS, by biometrics, or by an approval on a phone. */
export const strongSignInRoutes = bankRoutes()
  .post('/sec/csa/send.json', (c) => {
    const { world, session } = c.var;
    if (mustSignInAgain(c, 'auth_csa')) {
      return c.json(stepUpDemand(world, session));
    }
    const refusal = world.refusals.shift();
    if (refusal || !session) {
      return refuse(c, refusal ?? { raison: '4036' });
    }
    world.securityCodes.send(session.customer);
    return c.json(success({ unavailibility_reason: null }, SAS));
  })
  .post('/sec/csa/check.json', async (c) => {
    const { world, session } = c.var;
    if (mustSignInAgain(c, 'auth_csa')) {
      return c.json(stepUpDemand(world, session));
    }
    const code = (await readForm(c.req)).get('code') ?? '';
    const raison = session ? world.securityCodes.refusalOf(session.customer, code) : '4036';
    const refusal = world.refusals.shift();
    if (refusal || raison || !session) {
      return refuse(c, refusal ?? { raison: raison ?? '4036' });
    }
    const stepsLeft = stepsAfter(world, session.customer, 'auth_csa', session);
    session.level = LEVELS.full;
    return acceptStep(c, session, stepsLeft, null);
  })
  .post('/sec/ktoken/authent.json', async (c) => {
    const { world } = c.var;
    const form = await readForm(c.req);
    const found = world.deviceKeys.find(form.get('ktoken_bio') ?? '');
    const refusal = world.refusals.shift() ?? ('raison' in found ? found : undefined);
    return refusal || 'raison' in found
      ? refuse(c, refusal!)
      : signIn(c, found.customer, form.get('dpe') ?? '', { by: 'authbio' });
  })
  .post('/sec/oob_sendooba.json', (c) => askForApproval(c))
  .post('/sec/oob_sendooba_inapp.json', (c) => askForApproval(c))
  .post('/sec/oob_authent.json', async (c) => {
    const { world } = c.var;
    const form = await readForm(c.req);
    const customer = world.approvals.use(form.get('idTransaction') ?? '', form.get('idSSE') ?? '');
    const refusal = world.refusals.shift();
    return customer && !refusal
      ? signIn(c, customer, form.get('dpe') ?? '', { by: 'auth_oob' })
      : refuse(c, refusal ?? { raison: 'echec_authent' });
  });

const askForApproval = async (c: BankContext) => {
  const { world, session } = c.var;
  if (mustSignInAgain(c, 'auth_oob')) {
    return c.json(stepUpDemand(world, session));
  }
  const form = await readForm(c.req);
  const customer = world.phones.ownerOf(form.get('n10_id_sse') ?? '');
  const number = form.get('user_id');
  return customer && (!number || number === customer.number)
    ? c.json(success({ 'id-transaction': world.approvals.ask(customer) }, SAS))
    : refuse(c, { raison: 'echec_authent' });
};
