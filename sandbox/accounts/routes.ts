/*
 * Serves the list of accounts, bank details, the outstanding purchases of a card, the carbon
 * figures and the characteristics of an account. Where a request names an account,
 * `requestedAccount` runs after `signedIn` and leaves the account in `c.var`, or ends the request
 * with `err_is`. Characteristics take two steps: the client first gets a transaction identifier
 * for the account, then sends it back with the same account. The identifiers live in the session
 * between the two.
 */
import { randomBytes } from 'node:crypto';
import { bankRoutes, signedIn } from '../bankRoutes';
import { sendDocument } from '../documents/document';
import { failure, success } from '../envelope';
import { base64, bit, raw } from '../requests/forms';
import { formType, inOrder } from '../requests/rules';
import { opaqueId } from './Account';
import { toAccountList } from './accountList';
import { toCardOutstanding } from './cardOutstanding';
import { toCharacteristics } from './characteristics';
import { requestedAccount } from './requestedAccount';
import { toRib } from './rib';
import { ribDocument } from './ribDocument';

export const accountRoutes = bankRoutes()
  .takes({ n10_avecMontant: bit })
  .get('/icd/cbo/data/liste-prestations-authsec.json', signedIn, (c) => {
    const { session, world } = c.var;
    // Counts this request before comparing, so with `accountListFailures` at 2 the first two
    // requests of a session fail and the third succeeds. With 0, none fails.
    const fails = ++session.accountListRequests <= session.customer.accountListFailures;
    return c.json(
      fails
        ? failure('err_tech')
        : success(toAccountList(session.customer, c.req.query('n10_avecMontant') === '1', world.today)),
    );
  })
  .takes({ b64e200_prestationIdTechnique: raw(base64) }, formType)
  .get('/icd/cbo/data/rib-authsec.json', signedIn, requestedAccount, (c) =>
    c.json(success(toRib(c.var.account, c.var.session.customer.name))),
  )
  .takes({ b64e200_prestationIdTechnique: base64 })
  .get('/icd/cbo/data/get-encours-carte-authsec.json', signedIn, (c) => {
    // This parameter names a card although it is called like that of an account, so
    // `requestedAccount` can't be used. The search hashes the number of each card of the customer
    // and keeps the account beside the match, because the answer needs both.
    const id = c.req.query('b64e200_prestationIdTechnique');
    const [found] = c.var.session.customer.accounts.flatMap((account) =>
      account.cards.filter(({ number }) => opaqueId(number) === id).map((card) => ({ account, card })),
    );
    return c.json(found ? success(toCardOutstanding(found.account, found.card)) : failure('err_is'));
  })
  .takes()
  .get('/icd/cbo/data/get-carbone-informations-authsec.json', signedIn, (c) => {
    const { status, kilograms } = c.var.session.customer.carbon;
    return c.json(
      success({
        infosCampagneCarboneStatus: status,
        consommationCarbone: kilograms,
        redirectTo: new URL('/services-en-ligne/partenaires/carbo', c.req.url).href,
      }),
    );
  })
  .takesDirectly({ b64e200_prestationIdTechnique: base64 })
  .get('/icd/cbo/pdf/rib-authsec.pdf', signedIn, requestedAccount, (c) =>
    sendDocument(c, ribDocument(toRib(c.var.account, c.var.session.customer.name))),
  )
  .takes({ b64e200_prestationIdTechnique: raw(base64) })
  .get('/icd/cbo/data/get-idtransaction-authsec.json', signedIn, requestedAccount, (c) => {
    // 24 bytes make exactly 32 base64 characters, so there is no "=" at the end, but "+" and "/"
    // can occur.
    const transactionId = randomBytes(24).toString('base64');
    c.var.session.transactionIds.set(transactionId, c.var.account.id);
    return c.json(success(transactionId));
  })
  .takes({ b64e200_prestationIdTechnique: raw(base64), b64e200_transactionId: base64 }, inOrder, formType)
  .get('/icd/cbo/data/recapitulatif-prestation-authsec.json', signedIn, requestedAccount, (c) => {
    const { session, account, world } = c.var;
    // A "+" that wasn't encoded arrives as a blank and would not match the stored key.
    const transactionId = (c.req.query('b64e200_transactionId') ?? '').replaceAll(' ', '+');
    // Must be read before the deletion below. An identifier that was issued for another account
    // fails here.
    const isValid = session.transactionIds.get(transactionId) === account.id;
    // Deleted whether it was valid or not, so each identifier works once, and a try with the wrong
    // account uses it up as well.
    session.transactionIds.delete(transactionId);
    return c.json(isValid ? success(toCharacteristics(account, world.today)) : failure('err_is'));
  });
