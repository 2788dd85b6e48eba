/*
 * Lists a customer's orders, shows the detail of one and cancels one-off transfers. The handlers
 * take `world` and `session` from `c.var` and look up orders through the session's customer, so an
 * id that belongs to somebody else counts as absent. Cancelling takes two services: the check only
 * reports whether it is possible, and the validation repeats the same tests before it changes the
 * order. The validation therefore does not rely on an earlier check.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { one, text } from '../requests/forms';
import { inOrder } from '../requests/rules';
import { refusalOfSignature } from '../signature/judge';
import { isOpen } from './Order';
import { toListEntries, toOrderDetail } from './orderRecords';
import { unplan } from './transferMoney';

const DATA = '/icd/vupri/data';

/** Services that list and show a customer's orders, and cancel a one-off transfer before its day. */
export const orderRoutes = bankRoutes()
  .takes({ an200_isPremierAppel: one('true'), an200_nbOrdres: one('25') }, inOrder)
  .get(`${DATA}/vupri-liste-ordres.json`, signedIn, (c) => {
    const { world, session } = c.var;
    // `shift` takes one mark off the queue, so a mark spoils a single list and the following
    // request gets the permanent transfers again. An empty queue gives `undefined`, which means a
    // whole list.
    const isWhole = world.transfers.incompleteLists.shift() === undefined;
    const orders = world.transfers
      .list(session.customer)
      // The bank reads permanent transfers from another system. If that fails, the list has only the others.
      .filter(({ schedule }) => isWhole || !schedule);
    return c.json(
      success({
        listeDesOrdres: toListEntries(orders, world.today).slice(0, Number(c.req.query('an200_nbOrdres'))),
        indicateurServiceSvuFailed: false,
        indicateurServiceSycaFailed: !isWhole,
      }),
    );
  })
  .takes({ an200_idVirement: text })
  .get(`${DATA}/vupri-detail-ordre.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const order = world.transfers.findOrder(session.customer, c.req.query('an200_idVirement'));
    return c.json(order ? success(toOrderDetail(order, world.today)) : failure('err_is'));
  })
  .takes({ an200_idVirement: text })
  .post(`${DATA}/vupri-annulation-check.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const order = world.transfers.findOrder(
      session.customer,
      (await readForm(c.req)).get('an200_idVirement'),
    );
    return c.json(order && !order.schedule && isOpen(order, world.today) ? success(null) : TOO_LATE);
  })
  .takesSigned({ an200_idVirement: text })
  .post(`${DATA}/vupri-annulation-validate.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    const order = world.transfers.findOrder(session.customer, form.get('an200_idVirement'));
    const refusal = refusalOfSignature(world, session.customer, form);
    // A bad signature is answered before the state of the order, so a request that fails on both
    // counts gets the signature's refusal.
    if (refusal) {
      return c.json(refusal);
    }
    if (!order || order.schedule || !isOpen(order, world.today)) {
      return c.json(TOO_LATE);
    }
    order.status = 'ANNULE';
    // The status alone would leave the payment among the planned operations of the account.
    unplan(session.customer, order);
    return c.json(success(null));
  });

const TOO_LATE = failure('err_funct_23510', { action: 'Ce virement ne peut plus être annulé.' });
