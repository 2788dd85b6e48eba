/*
 * Gives a customer the sign-in by biometrics in two requests of one session. The first prepares a
 * transaction to sign and remembers the terms with its token. The second must repeat these terms
 * with the signature, and gets a proof of consent and a first key. The two are linked by the
 * session's number.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { anything, day, one, secret, text } from '../requests/forms';
import { inOrder } from '../requests/rules';
import { refusalOfSignature } from '../signature/judge';
import type { World } from '../world/World';

const LEVEL = 200;
const METHODS = ['Biométrie', 'Touch ID', 'Face ID'];

/** Parameters that describe the consent. The signed request repeats them. */
const terms = {
  oob_terminal: text,
  bio_method_str: one(...METHODS),
  enrolment_date: day,
  bio_hash_database: secret(anything),
};

/** Services with which a customer agrees to sign in by biometrics, and signs their consent. */
export const consentRoutes = bankRoutes()
  .takes(terms, inOrder)
  .post('/sec/pdctrans.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    const form = await readForm(c.req);
    const { method, terminal, date } = readTerms(form);
    if (!METHODS.includes(method) || !terminal || !/^\d\d\/\d\d\/\d{4}$/.test(date)) {
      return c.json(failure('err_is'));
    }
    const token = world.signatures.prepare(customer, {
      type: 'ACTIVATION_BIOMETRIE',
      title: 'Activation de la connexion par biométrie',
      details: { Méthode: method, Périphérique: terminal, Date: date },
    });
    // A new request replaces the session's former consent, so only the latest can be signed. The
    // number, unlike the id, stays the same when the same customer signs in again during the
    // session.
    world.consents.ask(session.number, { customer, token, terms: toTerms(form) });
    return c.json(success({ b64_jeton_transaction: token, sign_level: String(LEVEL) }));
  })
  .takesSigned(terms)
  .post('/sec/pdcsign.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    const form = await readForm(c.req);
    // The consent is forgotten here whatever follows, so after a wrong signature the customer must
    // start again with the first request.
    const token = world.consents.use(session.number, customer, toTerms(form));
    const refusal =
      token === undefined ? EXPIRED : refusalOfSignature(world, customer, form, { token, level: LEVEL });
    if (refusal) {
      return c.json(refusal);
    }
    // Each planned refusal applies to one correctly signed consent. It comes before `agree`, so no
    // proof is left behind.
    const status = world.consents.refusals.shift();
    if (status) {
      return c.json(success({ pdc: { status } }));
    }
    const proof = world.deviceKeys.agree(customer);
    offerFinger(world);
    return c.json(
      success({ pdc: { status: 'ok', token: proof }, bio: world.deviceKeys.renew(customer, proof) }),
    );
  });

/** Makes the bank offer biometrics first at each sign-in. Devices without a key use the next procedure. */
const offerFinger = ({ stepUp }: World) => {
  // Removing the former entry first keeps a single "authbio" in the list, however often customers
  // give their consent.
  const others = stepUp.procedures.filter(({ type_proc }) => type_proc !== 'authbio');
  stepUp.procedures = [{ type_proc: 'authbio', priorite: 0 }, ...others];
};

/**
 * Also the answer if no consent was asked for, or if the terms differ from those of the first
 * request.
 */
const EXPIRED = failure('pdc_expired', { action: 'Votre demande a expiré. Veuillez la renouveler.' });

const readTerms = (form: URLSearchParams) => ({
  terminal: form.get('oob_terminal') ?? '',
  method: form.get('bio_method_str') ?? '',
  date: form.get('enrolment_date') ?? '',
  hash: form.get('bio_hash_database') ?? '',
});

/**
 * The fields are written in a fixed order, so two texts are equal exactly when all four values
 * are, whatever their order in the form. A missing field counts as empty.
 */
const toTerms = (form: URLSearchParams) => JSON.stringify(readTerms(form));
