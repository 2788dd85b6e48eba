/*
 * Lets a signed-in customer ask whether approvals by phone are available, and sends an activation
 * code for a phone that has already registered itself. The phone must return `jeton_ca` together
 * with that code.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { one, optional, text } from '../requests/forms';
import { inOrder } from '../requests/rules';

/** Services with which a signed-in customer registers a phone for approvals. */
export const enrolmentRoutes = bankRoutes()
  .takes({ a50_moyen: one('oob') })
  .post('/sec/oob_check.json', signedIn, (c) => {
    const { customer } = c.var.session;
    const { phones } = c.var.world;
    // A reason waiting in `refusals` takes precedence and is used up by this request. Otherwise,
    // the reason is empty as soon as the customer has one active phone.
    const known = phones.activePhonesOf(customer).length > 0 ? '' : 'oob_non_enrole';
    return c.json(
      success({ ts: customer.securityPhone, unavailibility_reason: phones.refusals.shift() ?? known }),
    );
  })
  .takes({ n10_id_sse: text, a50_nom_du_terminal: text, autofill_google_hash: optional(text) }, inOrder)
  .post('/sec/:request{oob_request_enrolment(?:_again)?\\.json}', signedIn, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    const token = world.phones.sendCode(
      form.get('n10_id_sse') ?? '',
      session.customer,
      form.get('a50_nom_du_terminal') ?? '',
    );
    return c.json(token ? success({ jeton_ca: token }) : failure('err_tech'));
  });
