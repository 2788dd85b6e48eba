/*
 * Answers requests about a customer's accounts at other banks. The app reads the list, asks for
 * the address at which the customer signs in, and repeats its question with a transaction
 * identifier while the answer is pending. The pages then add a bank or renew a connection. All of
 * them work on the same otherBanks list of the signed-in customer, so a change shows up in the
 * next list.
 */
import { randomInt } from 'node:crypto';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { matching, text } from '../requests/forms';
import { inOrder } from '../requests/rules';
import type { Customer } from '../world/Customer';
import { toOtherAccounts } from './accountList';
import { BANKS, foundAt, type OtherBank } from './OtherBank';

const DATA = '/icd/cbo/data';

/** Services for accounts at other banks. Only the bank's pages call those that change something. */
export const otherBankRoutes = bankRoutes()
  .takes()
  .get(`${DATA}/get-comptes-externes-authsec.json`, signedIn, (c) =>
    c.json(success(toOtherAccounts(c.var.session.customer.otherBanks))),
  )
  .takes(
    {
      cl200_codeBanque: text,
      an200_debutUrl: matching(
        /^https?:\/\/[^/]+\/icd\/cbo\/index-authsec\.html\?cl200_codeBanque=[^*&]+\*cl200_retrieverId=[^*&]+$/,
        'the start page with its two pairs joined by "*", encoded once',
      ),
    },
    inOrder,
  )
  .get(`${DATA}/get-detail-banque-dsp2-authsec.json`, signedIn, (c) => {
    // The second pair follows a "*", so it is part of the start page's address and not a parameter
    // of this request. An address that ends in "*cl200_retrieverId=12345678" gives 12345678.
    // Without a match the identifier is undefined, and no bank is found.
    const [, retrieverId] = /\*cl200_retrieverId=(.*)$/.exec(c.req.query('an200_debutUrl') ?? '') ?? [];
    const bank = findBank(c.var.session.customer, c.req.query('cl200_codeBanque'), retrieverId);
    if (!bank) {
      return c.json(failure('err_is'));
    }
    // The pairs go behind "#", which a browser doesn't send to the server, so the page has to read
    // them itself.
    const place = new URLSearchParams({ cl200_codeBanque: bank.code, cl200_retrieverId: bank.retrieverId });
    const { origin } = new URL(c.req.url);
    return c.json(success(c.var.world.connections.open(`${origin}/icd/dsp2/autorisation.html#?${place}`)));
  })
  .takes({ an200_transactionId: text })
  .get(`${DATA}/find-transaction-detailBanque-dsp2-authsec.json`, signedIn, (c) => {
    // An unknown identifier gives a failure, and so does one whose final answer was already given,
    // because that answer removes the connection. A refused sign-in still counts as a success
    // here, with LOGIN_FAILED in its data.
    const answer = c.var.world.connections.ask(c.req.query('an200_transactionId'));
    return c.json(answer ? success(answer) : failure('err_is'));
  })
  .forPages()
  .get(`${DATA}/operations-compte-externe-authsec.json`, signedIn, (c) => {
    const id = c.req.query('b64e200_prestationIdTechnique');
    // The search covers just this customer's banks, so the identifier of somebody else's account
    // finds nothing.
    const account = c.var.session.customer.otherBanks
      .flatMap(({ accounts }) => accounts ?? [])
      .find((one) => one.id === id);
    return c.json(account ? success(account.operations) : failure('err_is'));
  })
  .forPages()
  .post(`${DATA}/ajouter-banque-externe-authsec.json`, signedIn, async (c) => {
    const code = (await readForm(c.req)).get('cl200_codeBanque') ?? '';
    // Object.hasOwn also turns down inherited names such as "toString", which a plain lookup would
    // find.
    if (!Object.hasOwn(BANKS, code)) {
      return c.json(failure('err_is'));
    }
    const bank: OtherBank = {
      code,
      name: BANKS[code as keyof typeof BANKS],
      retrieverId: String(randomInt(10_000_000, 99_999_999)),
      reachedBy: 'webscraping',
      needsSignIn: false,
      accounts: [],
    };
    // The account comes after the bank, because foundAt needs the retrieverId and counts the
    // accounts so far. For 12345678 and an empty list, the number is 00123456781 and the balance
    // 152001 cents.
    bank.accounts = [foundAt(bank, c.var.world.today)];
    c.var.session.customer.otherBanks.push(bank);
    return c.json(success(null));
  })
  /** Signs the customer in again if the connection needs it. Otherwise adds another account. */
  .forPages()
  .post(`${DATA}/connecter-banque-externe-authsec.json`, signedIn, async (c) => {
    const form = await readForm(c.req);
    const bank = findBank(
      c.var.session.customer,
      form.get('cl200_codeBanque'),
      form.get('cl200_retrieverId'),
    );
    if (!bank) {
      return c.json(failure('err_is'));
    }
    if (bank.needsSignIn) {
      bank.needsSignIn = false;
    } else {
      bank.accounts = [...(bank.accounts ?? []), foundAt(bank, c.var.world.today)];
    }
    return c.json(success(null));
  });

/**
 * Both values must match, since two connections to the same bank differ in their retrieverId. A
 * missing value matches no bank.
 */
const findBank = ({ otherBanks }: Customer, code?: string | null, retrieverId?: string | null) =>
  otherBanks.find((bank) => bank.code === code && bank.retrieverId === retrieverId);
