/*
 * Serves the gauge and the latest operations to a known device, and the settings to a signed-in
 * customer. Both sides share the customer's gauge: saving replaces it, and the next reading uses
 * the new account and thresholds. A request to save is checked as a whole first, so a refused one
 * changes nothing.
 */
import { bankRoutes, onKnownDevice, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { anything, base64, bit, integer, one } from '../requests/forms';
import { inOrder } from '../requests/rules';
import type { Customer } from '../world/Customer';
import { followedBy, gaugeAccountsOf, gaugeCardsOf, type Gauge } from './Gauge';
import { toGauge, toGaugeAccount, toGaugeCard, toLastOperations, withCards } from './records';

/** Services for the balance that customers see before they sign in, and for its settings. */
export const gaugeRoutes = bankRoutes()
  .takes()
  .get('/abm/restit/perso/meteo2.json', onKnownDevice, (c) => {
    const { customer } = c.var.session;
    const { gauge } = customer;
    // A missing gauge and a hidden one are normal states, so both give a success without data. The
    // reason tells them apart.
    if (!gauge?.isShown) {
      return c.json(success(null, { raison: gauge ? 'perso_masquee' : 'pas_perso' }));
    }
    const { account, card } = followedBy(customer, gauge);
    // Fails if the gauge names an account that is no longer among those a gauge can follow.
    return c.json(account ? success(toGauge(gauge, account, card)) : failure('err_is'));
  })
  .takes()
  .get('/abm/restit/perso/ope_compte.json', onKnownDevice, (c) => {
    const { customer } = c.var.session;
    const { gauge } = customer;
    // Without a visible gauge or a matching account, the list is empty and the request still
    // succeeds.
    const account = gauge?.isShown && followedBy(customer, gauge).account;
    return c.json(success({ data: { operations: account ? toLastOperations(account) : [] } }));
  })
  .takes()
  .get('/abm/perso/restit.json', signedIn, (c) => {
    const { world, session } = c.var;
    return c.json(world.productKeys.encrypted(session, settingsOf(session.customer)));
  })
  .takes()
  .get('/abm/perso/comptes.json', signedIn, (c) => {
    const { world, session } = c.var;
    const comptes = gaugeAccountsOf(session.customer).map(withCards);
    return c.json(world.productKeys.encrypted(session, { comptes }));
  })
  .takes(
    {
      n15_seuilHaut: integer,
      n15_seuilBas: integer,
      b64_idPrestationTech: base64,
      b64_numeroCarteTech: anything,
      n15_restitPerso: bit,
      a100_codeAction: one('UPD', 'ADD'),
    },
    inOrder,
  )
  .get('/abm/perso/enregistrer.json', signedIn, (c) => {
    const { customer } = c.var.session;
    const wanted = readGauge(customer, c.req.query());
    if (!wanted) {
      return c.json(failure('err_is'));
    }
    // The old gauge is spread first to keep lacksInstantBalance, which a request never sets. The
    // new one has a card key even if no card was chosen, so its undefined value clears the former
    // card.
    customer.gauge = { ...customer.gauge, ...wanted };
    return c.json(success(null));
  });

/**
 * Returns the settings of the gauge. If the customer has never chosen an account, the bank proposes the first
 * one.
 */
const settingsOf = (customer: Customer) => {
  const { gauge } = customer;
  if (!gauge) {
    // The proposal has no thresholds, and nothing is stored until the customer saves.
    const [first] = gaugeAccountsOf(customer);
    return { ...(first ? toGaugeAccount(first) : NO_ACCOUNT), restitPerso: 1 };
  }
  const { account, card } = followedBy(customer, gauge);
  return {
    ...(account ? toGaugeAccount(account) : NO_ACCOUNT),
    ...(card && toGaugeCard(card)),
    restitPerso: gauge.isShown ? 1 : 0,
    seuilBas: { valeur: gauge.low },
    seuilHaut: { valeur: gauge.high },
  };
};

/**
 * Keeps the three account fields in the answer, as empty texts, if there is no account to name.
 */
const NO_ACCOUNT = { idPrestation: '', idPrestationTech: '', libellePrestation: '' };

/**
 * Returns the gauge that the parameters describe. Undefined unless all six are there, fit together, and name
 * an account and a card of the customer.
 */
const readGauge = (customer: Customer, parameters: Partial<Record<string, string>>): Gauge | undefined => {
  const { n15_seuilBas, n15_seuilHaut, n15_restitPerso = '', a100_codeAction = '' } = parameters;
  // The pattern comes before Number, which would turn an empty text into 0. A missing, empty or
  // malformed threshold becomes NaN, and the comparison of low and high below is then false.
  const [low, high] = [n15_seuilBas, n15_seuilHaut].map((text = '') =>
    /^-?\d+$/.test(text) ? Number(text) : Number.NaN,
  );
  const account = gaugeAccountsOf(customer).find(
    ({ mobileId }) => mobileId === parameters.b64_idPrestationTech,
  );
  // An empty text means that no card is wanted. A missing parameter is neither empty nor a known
  // card, so it is refused.
  const cardName = parameters.b64_numeroCarteTech;
  const card =
    account && gaugeCardsOf(account).find((known) => toGaugeCard(known).numeroCarteTech === cardName);
  // Strict order of the thresholds also matters to toGauge, which divides by their difference:
  // 1000 and 1000 would divide by zero.
  const isSound =
    account &&
    (card || cardName === '') &&
    low < high &&
    ['0', '1'].includes(n15_restitPerso) &&
    ['ADD', 'UPD'].includes(a100_codeAction);
  // The request names the account and card by technical identifiers, but the gauge stores their
  // readable numbers, because followedBy searches by those.
  return isSound
    ? { account: account.terms.number, card: card?.number, low, high, isShown: n15_restitPerso === '1' }
    : undefined;
};
