/*
 * Answers the Wero requests of a signed-in customer from the sandbox's `World`. Each route stands
 * straight after the `takes`, `takesSigned` or `forPages` call that belongs to it, so the two must
 * move together. Handlers share state only through the world and the session: activation changes a
 * tier, adding an account sets a flag, codes go into `world.codes` and requests for money into
 * `world.demands`, where later calls find them. Balances are held in cents, while typed amounts
 * and the ceiling are in euros, so each handler has to convert where the two meet.
 */
import type { Account } from '../accounts/Account';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import {
  amount,
  anything,
  base64,
  hasKeys,
  inBase64,
  json,
  matching,
  one,
  optional,
  text,
  token,
} from '../requests/forms';
import { inOrder, oneOf, together, where } from '../requests/rules';
import { saveOrder } from '../transfers/saveOrder';
import { newId } from '../transfers/Transfers';
import { checkPayment } from './checkPayment';
import { drawCode } from './drawCode';
import { listOperations } from './listOperations';
import { findPerson, toProxy } from './people';
import { accountsOutsideWero, contractOf, weroAccounts } from './weroAccounts';

const OPERATIONS = '/icd/edo-operations/data';
const TRANSFERS = '/icd/vupri/data';

/** Maximum for one payment or one request, in euros. */
const CEILING = 500;

/**
 * Gives the balance in euros: 12345 cents become 123.45. Two of these fields come back in later
 * requests: `idCompte` is compared in `createDemande`, and `idEpiMoyenPaiement` when a code with
 * an amount is made. Both must therefore keep the values that those handlers look for.
 */
const toRequestAccount = (account: Account) => ({
  libelle: account.terms.label,
  idCompte: account.terms.number,
  solde: account.balance / 100,
  currency: 'EUR',
  idEpiMoyenPaiement: account.mobileId,
  idPrestation: contractOf(account),
});

/**
 * The optional group lets a single character pass. "a" and "a b" match, but "a " and an empty text
 * don't.
 */
const trimmed = matching(/^\S(.*\S)?$/, 'a text without outer blanks');

/**
 * An empty address book passes, and so does a person with two empty lists. A list that is missing,
 * or that holds anything but strings, fails the whole book.
 */
const addressBook = json(
  '[{"recordID":"1","emailAddresses":["a@b.fr"],"phoneNumbers":["0600000000"]}]',
  (people: Looked[]) =>
    people.every(
      (person) =>
        hasKeys(person, 'recordID', 'emailAddresses', 'phoneNumbers') &&
        [person.emailAddresses, person.phoneNumbers].every(
          (all) => Array.isArray(all) && all.every((each) => typeof each === 'string'),
        ),
    ),
);

type Looked = { recordID: string; emailAddresses?: string[]; phoneNumbers?: string[] };

/** Services for requests, codes and people. The payments themselves are orders like other transfers. */
export const weroRoutes = bankRoutes()
  .forPages()
  .post('/icd/dce-profil/data/activer-wero-authsec.json', signedIn, (c) => {
    // `isEnrolled` compares this tier with the string 'true', so a boolean wouldn't work. From now
    // on `peopleOf` includes this customer, and others can find them by phone number or e-mail
    // address.
    c.var.session.customer.tiers.HI425 = 'true';
    return c.json(success(null));
  })
  .forPages()
  .post('/icd/dce-profil/data/ajouter-compte-wero-authsec.json', signedIn, (c) => {
    // Adds one account for each call, in the order of the customer's accounts. The flag set below
    // moves the account into `weroAccounts`, so the next call gets the next one, until none is
    // left and the call fails.
    const [account] = accountsOutsideWero(c.var.session.customer);
    if (!account) {
      return c.json(failure('err_func_001'));
    }
    account.isAddedToWero = true;
    return c.json(success(null));
  })
  .takes({ an200_deviceId: text, an200_appId: text })
  .get(`${OPERATIONS}/getListeComptesDemande-authsec.json`, signedIn, (c) => {
    const { customer } = c.var.session;
    return c.json(
      success({
        listeComptes: weroAccounts(customer).map(toRequestAccount),
        existeCompteEligible: accountsOutsideWero(customer).length > 0,
      }),
    );
  })
  .takes()
  .get(`${OPERATIONS}/getPlafondDemande-authsec.json`, signedIn, (c) => c.json(success(CEILING)))
  .takes()
  .get(`${OPERATIONS}/getNbrDemandeEnCours-authsec.json`, signedIn, (c) => {
    const { world, session } = c.var;
    // Compares the customer objects themselves, not their numbers, so a demand must hold the same
    // object as the session. A demand to somebody at another bank has no `payer` and is counted
    // for nobody.
    const waiting = world.demands.filter(({ payer }) => payer === session.customer);
    return c.json(success({ nbrOperation: waiting.length }));
  })
  .takes({ cl200_appId: text, cl200_paymentMeansId: text, cl200_deviceId: text, an200_montant: amount })
  .post(`${OPERATIONS}/qrcode/generer-demande-authsec.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    // Searches only the accounts that Wero uses, so the identifier of any other account ends in
    // the failure below.
    const account = weroAccounts(session.customer).find(
      ({ mobileId }) => mobileId === form.get('cl200_paymentMeansId'),
    );
    // Rounding is needed because the product may be slightly off: 19.99 * 100 gives
    // 1998.9999999999998, which becomes 1999 cents. This `amount`, like `text` below, hides the
    // imported form rule of the same name inside the handler.
    const amount = Math.round(Number(form.get('an200_montant')) * 100);
    // Written as a negation so that NaN is refused too, which `amount <= 0` would let through.
    if (!account || !(amount > 0)) {
      return c.json(failure('err_is'));
    }
    const text = world.codes.make({ customer: session.customer, account, amount });
    return c.json(success({ dataUri: drawCode(text), displayName: session.customer.name }));
  })
  .takes({ an200_idDevice: text, cl200_idApp: text })
  .get(`${OPERATIONS}/qrcode/generer-compte-authsec.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    // Makes a new code for every account at each call. These codes carry no amount, so decoding
    // one gives `SHARE_CONTACT`.
    return c.json(
      success(
        weroAccounts(customer).map((account) => ({
          displayName: customer.name,
          dataUri: drawCode(world.codes.make({ customer, account })),
          libelle: account.terms.label,
          solde: account.balance / 100,
          idPrestation: contractOf(account),
        })),
      ),
    );
  })
  .takes({ an200_url: text })
  .get(`${OPERATIONS}/qrcode/decodeURL-authsec.json`, signedIn, (c) => {
    // A code made for 12.50 euros holds 1250, so the answer is `SEND_MONEY` with the amount
    // "1250", in cents. A code without an amount gives `SHARE_CONTACT` and null.
    const code = c.var.world.codes.read(c.req.query('an200_url') ?? '');
    return c.json(
      code
        ? success({
            shareUrlDecode: {
              action: code.amount === undefined ? 'SHARE_CONTACT' : 'SEND_MONEY',
              displayName: code.customer.name,
              shareId: code.id,
              amount: code.amount === undefined ? null : String(code.amount),
              currency: 'EUR',
            },
          })
        : failure('err_func_020', { action: 'Ce QR Code n’est <b>pas reconnu</b>.' }),
    );
  })
  .takes({ an200_deviceID: anything, an200_appID: text, an200_proxies: addressBook })
  .post(`${OPERATIONS}/check-thumbnails-wero-authsec.json`, signedIn, async (c) => {
    const { world } = c.var;
    const asked = JSON.parse((await readForm(c.req)).get('an200_proxies') ?? '[]') as Looked[];
    const look = (proxy: string) => {
      const person = findPerson(world, proxy);
      return {
        attainable: person !== undefined,
        canBePayer: person?.canBePayer ?? false,
        // True for one person, although every contact here comes from the phone. The application must check
        // the number all the same.
        isContactFromWero: person?.name === 'BRUNO T.',
      };
    };
    return c.json(
      success({
        proxies: asked.map(({ recordID, phoneNumbers = [], emailAddresses = [] }) => {
          const numbers = phoneNumbers.map((number) => ({ number, ...look(number) }));
          const addresses = emailAddresses.map((email) => ({ email, ...look(email) }));
          // Numbers and addresses count together for the contact: one attainable entry is enough,
          // and a contact without entries is not attainable.
          const all = [...numbers, ...addresses];
          return {
            recordID,
            contactAttainable: all.some(({ attainable }) => attainable),
            contactCanBePayer: all.some(({ canBePayer }) => canBePayer),
            contactNimbra: false,
            phoneNumbers: numbers,
            emailAddresses: addresses,
          };
        }),
      }),
    );
  })
  .takes({ an200_value: trimmed })
  .get(`${OPERATIONS}/getProxyName-authsec.json`, signedIn, (c) =>
    c.json(success(toProxy(c.var.world, c.req.query('an200_value') ?? ''))),
  )
  .takes(
    {
      an200_montant: amount,
      an200_title: optional(anything),
      an200_message: optional(anything),
      an200_idCompte: text,
      an200_payerShareId: optional(text),
      an200_proxyValue: optional(text),
      an200_deviceId: text,
      an200_appId: text,
    },
    inOrder,
    together('an200_title', 'an200_message'),
    where(
      ({ an200_payerShareId, an200_proxyValue }) => !!(an200_payerShareId ?? an200_proxyValue),
      'a request only with `an200_payerShareId` or `an200_proxyValue`',
    ),
  )
  .post(`${OPERATIONS}/createDemande-authsec.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    // If a field occurs twice, the last value wins.
    const form = Object.fromEntries(await readForm(c.req));
    const hasAccount = weroAccounts(customer).some(({ terms }) => terms.number === form.an200_idCompte);
    const scanned = form.an200_payerShareId && world.codes.find(form.an200_payerShareId);
    const known = findPerson(world, form.an200_proxyValue ?? '');
    // A share id decides alone. If no code has it, the request fails even when `an200_proxyValue`
    // names somebody who could pay. A scanned customer needs no `canBePayer`.
    const hasPayer = form.an200_payerShareId ? scanned : known?.canBePayer;
    const amount = Number(form.an200_montant);
    // Here the amount stays in euros, like the ceiling: 500 passes, while 0, 500.01 and NaN are
    // refused.
    if (!hasAccount || !hasPayer || !(amount > 0 && amount <= CEILING)) {
      return c.json(failure('err_func_021', { action: 'Votre demande n’est pas possible.' }));
    }
    const id = newId();
    // The scanned customer comes before the typed one. `payer` stays undefined for people of other
    // banks, whose entries have no customer.
    world.demands.push({ id, customer, payer: (scanned || known)?.customer, form });
    return c.json(success(id));
  })
  .forPages()
  .get(`${OPERATIONS}/liste-operations-authsec.json`, signedIn, (c) =>
    c.json(success(listOperations(c.var.world, c.var.session.customer))),
  )
  .takes({ an200_deviceID: text, an200_appID: text, an200_isBack: one('false') })
  .get(`${TRANSFERS}/vupri-liste-comptes-wero.json`, signedIn, (c) => {
    const { customer } = c.var.session;
    // Unlike `toRequestAccount`, this sends the balance in cents and states the two decimals
    // beside it: 12345 with `codeDecimalisation` 2 means 123.45 euros.
    return c.json(
      success({
        listeEmetteursWero: weroAccounts(customer).map((account) => ({
          idTechniqueEmetteurWero: account.technicalId,
          identifiantPrestation: contractOf(account),
          libelleCompte: account.terms.label,
          solde: { valeurMontant: account.balance, codeDecimalisation: 2, codeDevise: 'EUR' },
        })),
        plafondWeroEnvoiArgent: CEILING,
        hasOtherEligibleAccounts: accountsOutsideWero(customer).length > 0,
      }),
    );
  })
  .takes({
    b64e200_idProxy: inBase64(trimmed),
    an200_deviceID: anything,
    an200_appID: text,
  })
  .get(`${TRANSFERS}/vupri-check-proxy-wero.json`, signedIn, (c) => {
    // Decodes the bytes as UTF-8. `toProxy` then returns the decoded text as `proxyValue`, not the
    // Base64 form that was sent.
    const typed = Buffer.from(c.req.query('b64e200_idProxy') ?? '', 'base64').toString();
    return c.json(success(toProxy(c.var.world, typed)));
  })
  .takes({ an200_montant: amount })
  .get(`${TRANSFERS}/vupri-check-encours-wero.json`, signedIn, (c) =>
    c.json(
      Number(c.req.query('an200_montant')) <= CEILING
        ? success(null)
        : failure('err_funct_23515', { action: 'Vous avez atteint votre plafond d’envoi.' }),
    ),
  )
  .takes(
    {
      b64e200_idCompteEmetteur: base64,
      b64e200_idProxy: optional(base64),
      an200_proxy: optional(text),
      an200_montant: amount,
      cl200_devise: one('EUR'),
      an200_deviceID: anything,
      an200_deviceModel: text,
      an200_appID: text,
      cl500_titleMotif: optional(anything),
      cl500_messageMotif: optional(anything),
      an200_payeeShareId: optional(text),
      b64e200_displayName: optional(inBase64(matching(/^[^\uFFFD]+$/, 'a name'))),
    },
    together('b64e200_idProxy', 'an200_proxy'),
    together('cl500_titleMotif', 'cl500_messageMotif'),
    oneOf('b64e200_idProxy', 'an200_payeeShareId'),
  )
  .post(`${TRANSFERS}/vupri-check-payment-wero.json`, signedIn, async (c) =>
    c.json(checkPayment(c.var.world, c.var.session.customer, await readForm(c.req))),
  )
  .takesSigned({
    b64e200_idVirement: base64,
    cl1000_jtn: token,
    an200_deviceID: anything,
    an200_deviceModel: text,
    an200_appID: text,
    cl500_titleMotif: optional(anything),
    cl500_messageMotif: optional(anything),
  })
  .post(`${TRANSFERS}/vupri-save-payment-wero.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    return c.json(saveOrder(world, session.customer, await readForm(c.req)));
  });
