import { randomBytes } from 'node:crypto';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { opaqueId, type Family } from './Account';
import { toSynthese } from './prestation';

const FAMILIES: Family[] = [
  'COMPTE_A_VUE',
  'COMPTE_EPARGNE',
  'EPARGNE_A_TERME',
  'EPARGNE_FINANCIERE',
  'PRET',
];

export const accountRoutes = bankRoutes().get(
  '/icd/cbo/data/liste-prestations-authsec.json',
  signedIn,
  (c) => {
    const session = c.get('session');
    const { customer } = session;
    if (++session.accountListRequests <= customer.accountListFailures) {
      return c.json(failure('err_tech'));
    }
    const withAmounts = c.req.query('n10_avecMontant') === '1';
    const families = FAMILIES.filter(
      (family) =>
        customer.accounts.some(({ terms }) => terms.family === family) ||
        (family === 'PRET' && (customer.mortgage || customer.consumerCredit)),
    );
    return c.json(
      success({
        syntheseParGroupeProduit: families.map((family) =>
          toSynthese(
            family,
            customer.accounts.filter(({ terms }) => terms.family === family),
            withAmounts,
            customer,
          ),
        ),
        idTransaction: randomBytes(24).toString('base64'),
        hasSpecificProfilTiers: false,
        banquePrivee: customer.privateBanking,
        droitUtilisateurs: { consultationCompte: true, personnalisation: true, modificationRce: true },
        idAbonneEncoded: opaqueId(customer.number),
        avecMontant: withAmounts,
        compteJointAvecCDD: false,
        memeDevise: true,
      }),
    );
  },
);
