/*
 * Gives a signed-in customer an identifier bound to one installation, and later enrols the
 * identifiers that an installation sends back. Both steps rely on `world.pushEnrolments`: the GET
 * service appends the suffix computed from the installation, and the POST service has `enrol`
 * compute it again and compare. So an identifier must be fetched with the same installation that
 * enrols it.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { matching, one, optional, text } from '../requests/forms';

export const pushRoutes = bankRoutes()
  .takes({ a50_installId: text })
  .get('/abm/peps/v2/peps_securedCustomId.json', signedIn, (c) => {
    const { world, session } = c.var;
    const suffix = world.pushEnrolments.suffixOf(c.req.query('a50_installId') ?? '');
    // With the statistics identifier 12, the token is "12@" and twelve hexadecimal digits. `enrol`
    // cuts off that ending before it stores the rest.
    return c.json(success({ token: `${session.customer.statisticsId}@${suffix}` }));
  })
  .takes({
    a50_osName: one('IOS', 'AND'),
    b64_installId: text,
    b64_customIds: optional(
      matching(/^[^,@]+@[^,]*(,[^,@]+@[^,]*)*$/, 'identifiers such as 12@zq, joined by commas'),
    ),
  })
  .post('/abm/peps/v2/peps_push_enrollment.json', signedIn, async (c) => {
    const form = await readForm(c.req);
    // Splitting an empty text gives one empty string, which `enrol` would refuse for its missing
    // ending. The filter turns it into an empty list, which passes and replaces the customers
    // enrolled for this installation with none.
    const identifiers = (form.get('b64_customIds') ?? '').split(',').filter(Boolean);
    // Only this service writes its status in small letters.
    return c.var.world.pushEnrolments.enrol(form.get('b64_installId') ?? '', identifiers)
      ? c.json(success(null, { statut: 'ok' }))
      : c.json(failure('err_customid', { statut: 'ko' }));
  });
