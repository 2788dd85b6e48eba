/*
 * Serves a developers' page and two JSON services that answer with the first account of the
 * signed-in customer. The GET service only reads. The POST service first has the signed code
 * judged, then books a transfer and answers with the new state. Both build their answer with
 * `dataOf`, so the page can compare the results before and after.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { success } from '../envelope';
import { readForm } from '../readForm';
import { refusalOfSignedCode } from '../signature/judge';
import type { Customer } from '../world/Customer';
import { testPage } from './testPage';

/**
 * Help for developers: a page that calls every method of the application, and services that need the results.
 */
export const testRoutes = bankRoutes()
  .forPages()
  .get('/sbm-mob/mob/sbm-test.html', (c) => c.html(testPage))
  .forPages()
  .get('/sbm-mob/mob/sbm-test-authsec.json', signedIn, (c) => c.json(success(dataOf(c.var.session.customer))))
  .forPages()
  .post('/sbm-mob/mob/sbm-test-versement-authsec.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    // The body of a request is a stream that can be read once, so the form is read here and handed
    // over whole.
    const refusal = refusalOfSignedCode(world, customer, await readForm(c.req));
    // The refusal has to return before the booking, or a wrong code would still change the
    // account.
    if (refusal) {
      return c.json(refusal);
    }
    // Amounts are whole cents: 10_00 is 10 euros. The booking comes before `dataOf`, which reads
    // the balance at the moment of its call.
    customer.accounts[0].bookTransfer(world.today, 10_00, 'VERSEMENT DE TEST');
    return c.json(success(dataOf(customer)));
  });

/**
 * Needs a customer with at least one account, since it reads `accounts[0]`. The balance is in
 * cents, so 123456 is divided to 1234.56 and shown the French way, with a decimal comma and the
 * euro sign behind.
 */
const dataOf = ({ name, accounts }: Customer) => ({
  titulaire: name,
  solde: (accounts[0].balance / 100).toLocaleString('fr-FR', { style: 'currency', currency: 'EUR' }),
});
