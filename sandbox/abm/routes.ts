/*
 * Answers a signed-in customer's requests for the operations, balance and characteristics of
 * products. A route looks up the account among those of the session's customer, checks the product
 * where the address implies one, builds a plain object and passes it to `productKeys.encrypted`
 * together with the session. Refusals skip that step and go out as a plain `err_is`. The first
 * route differs, as it hands out the session key itself in the ordinary success envelope.
 */
import type { Account } from '../accounts/Account';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { anything, base64, nameOnly, number, one, raw, repeated, text } from '../requests/forms';
import { inOrder, where } from '../requests/rules';
import { describeProduct } from './characteristics';
import { toAmount, toProductOperations } from './records';

/** Products of the older back end, by the part of the address (`kind`) that requests their operations. */
const PRODUCTS: Partial<Record<string, string>> = {
  fluvia: 'COMPTE_FLUVIA',
  cav: 'COUVERTURE_SRD',
  ers: 'LIVRET_EPARGNE_POPULAIRE',
  avpat: 'AVANCE_PATRIMOINE',
};

/**
 * Searches only the session's own customer, so the identifier of somebody else's account gives
 * undefined, just like an unknown one.
 */
const accountOf = ({ customer }: Session, id = ''): Account | undefined =>
  customer.accounts.find(({ mobileId }) => mobileId === id);

/** Services of the bank's older back end (ABM). Only the customer's device can read their answers. */
export const productRoutes = bankRoutes()
  .takes({ dpe: raw(text), idversion: text }, inOrder)
  .get('/sec/getclesession.json', signedIn, (c) => {
    const { dpe = '', idversion = '' } = c.req.query();
    return c.json(success({ clesession: c.var.world.productKeys.keyOf(dpe, idversion).toString('base64') }));
  })
  .takes(
    {
      b64_idPresta: base64,
      n15_nombreOperationsDemande: one('15'),
      n15_nombreOperationsPretDedoublonnees: one('0'),
      a100_timestampOperationDebutListe: one(''),
      a100_dateEcheanceDernierSoldeCarte: one(''),
      a100_timestampPremierAppel: nameOnly,
    },
    inOrder,
  )
  .get('/abm/restit/cav/listeOperationsFutures.json', signedIn, (c) => {
    // Planned operations have no offset parameter, so the page starts at operation 1 and `count`
    // alone limits it.
    const { world, session } = c.var;
    const account = accountOf(session, c.req.query('b64_idPresta'));
    const count = Number(c.req.query('n15_nombreOperationsDemande'));
    return c.json(
      account
        ? world.productKeys.encrypted(session, toProductOperations(account, account.planned, 1, count))
        : failure('err_is'),
    );
  })
  .takes(
    {
      b64_idPresta: base64,
      n15_nbOcc: one('15'),
      n15_rangOcc: number,
      n15_nbOccParBloc: one('15'),
      n15_numBloc: number,
      b64_numeroCarte: one(''),
    },
    inOrder,
    where(
      ({ n15_rangOcc, n15_numBloc }) => n15_rangOcc === n15_numBloc,
      'the same number in `n15_rangOcc` and `n15_numBloc`',
    ),
  )
  .get('/abm/restit/:kind/listeOperations.json', signedIn, (c) => {
    const { world, session } = c.var;
    const account = accountOf(session, c.req.query('b64_idPresta'));
    // The address and the account must agree: `ers` accepts only an account whose product is
    // LIVRET_EPARGNE_POPULAIRE. An unknown `kind` has no entry in the table, and undefined equals
    // no product, so it is refused too.
    if (!account || account.terms.product !== PRODUCTS[c.req.param('kind')]) {
      return c.json(failure('err_is'));
    }
    // Query values are strings, hence the conversions below. With rank 16 and 15 per page, the
    // slice runs from index 15 up to 30; if 20 operations are booked, the answer has the last 5
    // and still reports a total of 20.
    const { n15_rangOcc, n15_nbOcc } = c.req.query();
    return c.json(
      world.productKeys.encrypted(
        session,
        toProductOperations(account, account.operations, Number(n15_rangOcc), Number(n15_nbOcc)),
      ),
    );
  })
  .takes({ b64_idPresta: base64, n15_nbOcc: one('15'), n15_rangOcc: number }, inOrder)
  .get('/asvdata/restituerHistoriqueOperations.json', signedIn, (c) => {
    const { world, session } = c.var;
    const account = accountOf(session, c.req.query('b64_idPresta'));
    // The optional chaining covers two cases at once: no such account, and an account that isn't
    // life insurance.
    if (!account?.terms.lifeInsurance) {
      return c.json(failure('err_is'));
    }
    const { n15_rangOcc, n15_nbOcc } = c.req.query();
    // Takes `caractUrlWP` out so that the same address can go out as `caractURL`, the name in this
    // answer. The other fields stay as they are in the other lists.
    const { caractUrlWP, ...history } = toProductOperations(
      account,
      account.operations,
      Number(n15_rangOcc),
      Number(n15_nbOcc),
    );
    return c.json(world.productKeys.encrypted(session, { ...history, caractURL: caractUrlWP }));
  })
  .takes({ b64_idPresta: base64 })
  .get('/asvdata/restituerSynthesePrestation.json', signedIn, (c) => {
    const { world, session } = c.var;
    const account = accountOf(session, c.req.query('b64_idPresta'));
    return c.json(
      account?.terms.lifeInsurance
        ? world.productKeys.encrypted(session, { valorisation: toAmount(account.balance) })
        : failure('err_is'),
    );
  })
  // The list of operations gives the application this address, with its parameters.
  .takes({ '*': repeated(anything) })
  .get('/abm/restit/caracteristiques.json', signedIn, (c) => {
    // Any account of the customer will do here, whatever its product, because
    // `toProductOperations` puts this address into its result for every account.
    const { world, session } = c.var;
    const account = accountOf(session, c.req.query('b64_idPresta'));
    return c.json(
      account
        ? world.productKeys.encrypted(session, describeProduct(account, world.today))
        : failure('err_is'),
    );
  });
