import { randomBytes } from 'node:crypto';
import { bankRoutes, signedIn } from '../bankRoutes';
import { sendDocument } from '../documents/document';
import { failure, success } from '../envelope';
import { toAccountList } from './accountList';
import { requestedAccount } from './requestedAccount';
import { toRib } from './rib';
import { ribDocument } from './ribDocument';

export const accountRoutes = bankRoutes()
  .get('/icd/cbo/data/liste-prestations-authsec.json', signedIn, (c) => {
    const { session } = c.var;
    const fails = ++session.accountListRequests <= session.customer.accountListFailures;
    return c.json(
      fails
        ? failure('err_tech')
        : success(toAccountList(session.customer, c.req.query('n10_avecMontant') === '1')),
    );
  })
  .get('/icd/cbo/data/rib-authsec.json', signedIn, requestedAccount, (c) =>
    c.json(success(toRib(c.var.account, c.var.session.customer.name))),
  )
  .get('/icd/cbo/pdf/rib-authsec.pdf', signedIn, requestedAccount, (c) =>
    sendDocument(c, ribDocument(toRib(c.var.account, c.var.session.customer.name))),
  )
  .get('/icd/cbo/data/get-idtransaction-authsec.json', signedIn, requestedAccount, (c) =>
    c.json(success(randomBytes(24).toString('base64'))),
  );
