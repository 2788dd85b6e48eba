/*
 * Serves a customer's alerts: the number of unread ones, a short list of them, a service that
 * marks one as read, and the full list. All four work on the alerts of the session's customer, so
 * a mark shows in the next count.
 */
import { bankRoutes, onKnownDevice, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { number, one } from '../requests/forms';
import { toRecord, unreadOf } from './Alert';

const DATA = '/icd/alerting/data';

export const alertRoutes = bankRoutes()
  .takes()
  .get(`${DATA}/ident-nouvellesalertes.json`, onKnownDevice, (c) => {
    const unread = unreadOf(c.var.session.customer.alerts);
    return c.json(
      success({
        compteur: unread.length,
        // The application opens a single unread alert at once, instead of the list.
        message:
          unread.length === 1 ? { code: 'detail-alerte', idAlerte: unread[0].id } : { code: 'fil-alertes' },
      }),
    );
  })
  .takes({ n10_nombre_alertes: one('5') })
  .get(`${DATA}/listalerts/alertesnonlues-authsec.json`, signedIn, (c) => {
    // A missing number becomes NaN, which isn't above 0, so it is refused just like 0 or a
    // negative number.
    const count = Number(c.req.query('n10_nombre_alertes'));
    return count > 0
      ? c.json(
          success({ listeAlertes: unreadOf(c.var.session.customer.alerts).slice(0, count).map(toRecord) }),
        )
      : c.json(failure('err_is'));
  })
  .takes({ n15_id_alerte: number })
  .post(`${DATA}/listalerts/modifieralertealue-authsec.json`, signedIn, async (c) => {
    const id = Number((await readForm(c.req)).get('n15_id_alerte'));
    const alert = c.var.session.customer.alerts.find((known) => known.id === id);
    if (!alert) {
      return c.json(failure('err_is'));
    }
    // This changes the customer's own alert, not a copy, so `unreadOf` leaves it out from now on.
    // The search above covers read alerts too, so marking one twice also succeeds.
    alert.isRead = true;
    return c.json(success(null));
  })
  // Used only by the bank's own pages, which also show alerts that were already read.
  .forPages()
  .get(`${DATA}/fil-alertes-authsec.json`, signedIn, (c) =>
    c.json(success(c.var.session.customer.alerts.map(toRecord))),
  );
