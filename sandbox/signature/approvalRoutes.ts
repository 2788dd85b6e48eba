/*
 * Lets a customer sign on a registered phone in separate steps: request an approval, ask for its
 * status, and cancel it if need be. The request passes the transaction token to `Signatures`,
 * which remembers it under the id of the new approval. The other two services find the approval by
 * that id in the shared world. None of them uses the approval up; `useApproval` does that when the
 * signed operation arrives.
 */
import { SAS } from '../authentication/answers';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { one, operationToken, optional, text } from '../requests/forms';
import type { Approval } from '../vigilo/Approvals';

const MINUTES_TO_ANSWER = 15;

/**
 * Canceled and expired approvals look the same to the caller. The `Record` type makes the compiler
 * demand an entry for each new status.
 */
const STATUSES: Record<Approval['status'], string> = {
  PENDING: 'in_progress',
  ACCEPTED: 'available',
  REFUSED: 'rejected',
  CANCELED: 'aborted',
  TIMEOUT: 'aborted',
};

/** Services that request a customer's approval on a registered phone, return its status and cancel it. */
export const signatureApprovalRoutes = bankRoutes()
  .takes({ b64_jeton_transaction: optional(operationToken), trans_inapp: optional(one('false')) })
  .post('/sec/oob_sendsign.json', signedIn, async (c) => {
    const { world, session } = c.var;
    // Without a token the empty string is passed on. If no operation is stored under it, the
    // approval is requested for `UNNAMED`.
    const token = (await readForm(c.req)).get('b64_jeton_transaction') ?? '';
    const transaction = world.signatures.askForApproval(world, session.customer, token);
    // A customer who can't approve still gets a success. The reason, such as `oob_non_enrole`,
    // stands in the data, and no id is returned.
    if ('reason' in transaction) {
      return c.json(success({ unavailibility_reason: transaction.reason }, SAS));
    }
    // Only the time is sent, without a date: a request at 23:50 in Paris gives "00" and "05".
    const [hour, minute] = inParis(new Date(Date.now() + MINUTES_TO_ANSWER * 60_000));
    return c.json(
      success(
        {
          'id-transaction': transaction.id,
          expiration_date_hh: hour,
          expiration_date_mm: minute,
          unavailibility_reason: null,
        },
        SAS,
      ),
    );
  })
  .takes({ n10_id_transaction: text })
  .get('/sec/oob_signstatus.json', signedIn, (c) => {
    const approval = c.var.world.approvals.find(c.req.query('n10_id_transaction') ?? '');
    // An unknown id yields undefined here, so it gets the same `err_tech` as an approval of
    // another customer.
    return c.json(
      approval?.customer === c.var.session.customer
        ? success({ transaction_status: STATUSES[approval.status], unavailibility_reason: null }, SAS)
        : failure('err_tech', SAS),
    );
  })
  .takes({ n10_id_transaction: text })
  .post('/sec/oob_abortsign.json', signedIn, async (c) => {
    const approval = c.var.world.approvals.find((await readForm(c.req)).get('n10_id_transaction') ?? '');
    if (approval?.customer !== c.var.session.customer) {
      return c.json(failure('err_tech', SAS));
    }
    // An answer that the customer has already given stays.
    if (approval.status === 'PENDING') {
      // Changes the shared approval itself. The next status is therefore "aborted", and
      // `useApproval`, which demands ACCEPTED, no longer takes it.
      approval.status = 'CANCELED';
    }
    return c.json(success({ unavailibility_reason: null }, SAS));
  });

/**
 * Fixes the time zone, so the result doesn't depend on the clock settings of the machine.
 */
const inParis = (moment: Date) =>
  moment.toLocaleTimeString('fr-FR', { timeZone: 'Europe/Paris', timeStyle: 'short' }).split(':');
