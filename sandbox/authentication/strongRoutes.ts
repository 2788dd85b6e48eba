import { bankRoutes, type BankContext } from '../bankRoutes';
import { success } from '../envelope';
import { readForm } from '../readForm';
import {
  bit,
  customerNumber,
  number,
  one,
  operationToken,
  optional,
  smsCode,
  text,
  token,
} from '../requests/forms';
import { inOrder, where } from '../requests/rules';
import { checkCodeToSign, sendCodeToSign } from '../signature/codesToSign';
import { SAS, acceptStep, mustSignInAgain, refuse, signIn } from './answers';
import { LEVELS } from './Sessions';
import { stepUpDemand, stepsAfter } from './stepUpDemand';

const contextToSign = where(
  ({ csa_op, context }) => (csa_op === 'sign') === (context !== undefined),
  'a `context` to sign, and only then',
);

/** Services for the sign-in by a code sent by SMS, by biometrics, or by an approval on a phone. */
export const strongSignInRoutes = bankRoutes()
  .takes({ csa_op: one('auth', 'sign'), context: optional(operationToken) }, contextToSign)
  .post('/sec/csa/send.json', sendCodeToSign, (c) => {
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
  .takes({ csa_op: one('auth', 'sign'), context: optional(operationToken), code: smsCode }, contextToSign)
  .post('/sec/csa/check.json', checkCodeToSign, async (c) => {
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
  .takes(
    { ktoken_bio: token, op_ktoken: one('auth'), dpe: text, cible: number, profil_id: optional(text) },
    inOrder,
  )
  .post('/sec/ktoken/authent.json', async (c) => {
    const { world } = c.var;
    const form = await readForm(c.req);
    const found = world.deviceKeys.find(form.get('ktoken_bio') ?? '');
    const refusal = world.refusals.shift() ?? ('raison' in found ? found : undefined);
    return refusal || 'raison' in found
      ? refuse(c, refusal!)
      : signIn(c, found.customer, form.get('dpe') ?? '', { by: 'authbio' });
  })
  .takes({ user_id: optional(customerNumber), n10_id_sse: text, profil_id: optional(text) }, inOrder)
  .post('/sec/oob_sendooba.json', (c) => askForApproval(c))
  .takes({ user_id: optional(customerNumber), n10_id_sse: text, profil_id: optional(text) }, inOrder)
  .post('/sec/oob_sendooba_inapp.json', (c) => askForApproval(c))
  .takes({ cible: number, idTransaction: text, idSSE: text, topIdent: bit, topCodeEtoile: bit, dpe: text })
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
