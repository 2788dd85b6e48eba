/*
 * Lets customers tick an operation, change its category or tag it, and serves the list of
 * categories to choose from. Ticking searches all accounts of the customer, while the other
 * changes work on the account that requestedAccount has put into the context. The handlers change
 * the operation objects themselves, so later readers of the same account see the result.
 */
import { requestedAccount } from '../accounts/requestedAccount';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { base64, flag, matching, one, text } from '../requests/forms';
import type { Customer } from '../world/Customer';
import { findCategory, toCategoryList } from './categories';
import type { Operation } from './Operation';
import { findOperation, point } from './pointing';
import { isCategorisable } from './records';

const DATA = '/icd/cbo/data';
const TAGS = `${DATA}/tags-operation-authsec.json`;

/** Services with which customers change a single operation. */
export const operationDetailRoutes = bankRoutes()
  .takes({ an200_idSplite: text })
  .get(`${DATA}/liste-categories-v2-authsec.json`, signedIn, (c) => c.json(success(toCategoryList())))
  .takes({ an200_idOpe: matching(/^[^/]+$/, "the operation's number alone"), an200_isPointee: flag })
  .post(`${DATA}/pointage-authsec.json`, signedIn, async (c) => {
    const form = await readForm(c.req);
    const operation = findAmongAll(c.var.session.customer, form.get('an200_idOpe') ?? '');
    // Any value other than 'true' unticks. A missing operation and one that refuses ticks both end
    // as not done, and the answer below tells them apart.
    const isDone = !!operation && point(operation, form.get('an200_isPointee') === 'true');
    return c.json(isDone ? success(null) : failure(operation ? 'pointage_impossible' : 'err_is'));
  })
  .takes({
    an200_id: matching(/^[^/]+$/, "the operation's number alone"),
    an200_dateOperation: matching(/^(0[1-9]|[12]\d|3[01])(0[1-9]|1[0-2])\d{4}$/, 'a day as DDMMYYYY'),
    b64e200_prestationIdTechnique: base64,
    an200_idNewSousCategorie: text,
    an200_categorisable: one('true'),
    an200_idSplit: one('0'),
    an200_operationType: one('TALLYON', 'GDB', 'GTC', 'INCONNU'),
    an200_updateAll: flag,
  })
  .post(`${DATA}/modifier-categorie-authsec.json`, signedIn, requestedAccount, async (c) => {
    const { account, world } = c.var;
    const form = await readForm(c.req);
    const operation = findOperation(account, form.get('an200_id') ?? '');
    const category = findCategory(form.get('an200_idNewSousCategorie'));
    // Turns the day into the form that the request uses: '2026-03-09' becomes '09032026'. The
    // number and the day must both fit before anything is changed.
    const day = operation?.day.split('-').toReversed().join('');
    if (
      !operation ||
      !category ||
      day !== form.get('an200_dateOperation') ||
      !isCategorisable(account, operation, world.today)
    ) {
      return c.json(failure('err_is'));
    }
    operation.category = category;
    // The chosen operation has its new category already. For others with the same label, only a
    // wish is left with the account here.
    if (form.get('an200_updateAll') === 'true') {
      account.categoriseLater(operation.label, category);
    }
    return c.json(success(null));
  })
  // Used by the page on which the customer tags an operation.
  .forPages()
  .get(TAGS, signedIn, requestedAccount, (c) => {
    const operation = findOperation(c.var.account, numberIn(c.req.query(OPERATION)));
    return c.json(operation ? success(operation.tags) : failure('err_is'));
  })
  .forPages()
  .post(TAGS, signedIn, requestedAccount, async (c) => {
    const form = await readForm(c.req);
    const operation = findOperation(c.var.account, numberIn(form.get(OPERATION)));
    if (!operation) {
      return c.json(failure('err_is'));
    }
    // Replaces all former tags, so a form without any 'tag' field removes them.
    operation.tags = form.getAll('tag').map((label) => ({ label }));
    return c.json(success(operation.tags));
  });

/**
 * Declared below the routes that use it, which works because the handlers read it only when a
 * request arrives. DATA and TAGS are needed while the routes are being built, so they must stay
 * above.
 */
const OPERATION = 'b64e200_operationIdTechnique';

/**
 * Keeps what precedes the first slash, so '123/45' gives '123'. A missing id gives an empty
 * string.
 */
const numberIn = (idOpe: string | null | undefined) => (idOpe ?? '').split('/')[0];

/**
 * Needs no account from the request, because a number identifies one operation of the whole bank.
 */
const findAmongAll = ({ accounts }: Customer, number: string): Operation | undefined =>
  accounts.map((account) => findOperation(account, number)).find(Boolean);
