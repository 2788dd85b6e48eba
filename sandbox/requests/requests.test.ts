/*
 * Sends faulty requests to the sandbox bank and checks that it answers with `err_tech` and
 * explains the fault in a console warning. The table compares the complete sentence, so a new
 * wording in the rules has to be repeated here. The other tests cover the cases without a warning:
 * the test has announced the wrong request, or the request doesn't count as one of the
 * application's. They share one spy on `console.warn`, which is reset before each test.
 */
import { Fetcher } from '@zq/core';
import { createBank } from '../bank';
import { ask, connectToBank } from '../testing';

/**
 * `ask` takes a path alone, but requests built by hand need a whole address. So does the Referer
 * below, because the bank passes it to `new URL`, which throws on a bare path.
 */
const SITE = 'https://bank.test';
const MONEY = '/icd/vupri/data/vupri-check-encours-wero.json';
const BANK_DETAIL = '/icd/vupri/data/gestion-beneficiaires/check-bank-detail-authsec.json';
const CANCEL = '/icd/vupri/data/vupri-annulation-validate.json';
const CEILINGS = '/icd/gkb/data/hub/getCapacitesCarte-authsec.json';
const PRODUCT = '/asvdata/restituerSynthesePrestation.json';
const REQUEST = '/icd/edo-operations/data/createDemande-authsec.json';
const SEARCH = '/icd/cbo/data/liste-operations-comptabilisees-intradays-authsec.json';

/**
 * Has `an200_title` but not `an200_message`. One of two names is missing, neither none nor both,
 * so `together` reports it.
 */
const request = {
  an200_montant: '1',
  an200_title: 'Merci',
  an200_idCompte: '1',
  an200_deviceId: '1',
  an200_appId: '1',
};
/**
 * Sends `cl200_libelleOperation` along with "true", although the bank takes it only with "false".
 * This reaches the `where` rule, which looks at several values at once.
 */
const search =
  'b64e200_prestationIdTechnique=YWJj&an200_operationsSupplementaires=true&cl200_libelleOperation=a';
/**
 * Names the transfer but carries no signature. The cases below add signature fields to it; sent
 * alone, it serves as the wrong request of the silent test.
 */
const order = { an200_idVirement: '1' };
/**
 * All three fields of a signature by secret code. The case of the secret spreads this and then
 * overrides `codsec` with "123456": 6 characters without commas, so the warning may give the
 * length but not the value.
 */
const code = { codsec: 'a,b,c,d,e,f', cryptocvcs: 'x', vk_op: 'sign' };

const warn = jest.spyOn(console, 'warn');
// Forgets the calls of the previous test. Without this, the comparison with the whole list of
// calls would also see older warnings.
beforeEach(() => warn.mockReset());

// Each row has a title for `%s`, a function that sends the request, and the sentence that follows
// "The bank refuses ". The requests are wrapped in functions because a bare promise would send its
// request while the table is built, before any bank is connected.
test.each<[title: string, send: () => Promise<{ commun: object }>, sentence: string]>([
  [
    'a malformed parameter',
    () => ask(`${MONEY}?an200_montant=12%2C5`),
    `GET ${MONEY}: \`an200_montant\` is "12,5", but the bank takes an amount above 0, such as 12.5.`,
  ],
  [
    'a missing parameter',
    () => ask(BANK_DETAIL, { cl200_bic: 'BQLUFR22' }),
    `POST ${BANK_DETAIL}: \`cl200_accountNumber\` is missing, but the bank takes a text that is not empty.`,
  ],
  [
    'an unknown parameter',
    () => ask(BANK_DETAIL, { cl200_accountNumber: '1', iban: '1' }),
    `POST ${BANK_DETAIL}: \`iban\` is unknown, but the bank takes \`cl200_accountNumber\`, \`cl200_bic\`.`,
  ],
  [
    'a name that only begins like a parameter',
    () => ask(`${CEILINGS}?b64e200_aliasCartes=1`),
    `GET ${CEILINGS}: \`b64e200_aliasCartes\` is unknown, but the bank takes \`b64e200_aliasCarte\`, \`b64e200_numeroCarteTechnique\`.`,
  ],
  [
    'a repeated parameter',
    () => ask(`${MONEY}?an200_montant=1&an200_montant=2`),
    `GET ${MONEY}: \`an200_montant\` comes 2 times, but the bank takes it once.`,
  ],
  [
    'values that don’t fit together',
    () => ask(`${SEARCH}?${search}`),
    `GET ${SEARCH}: the parameters don’t fit together, but the bank takes \`cl200_libelleOperation\` only if \`an200_operationsSupplementaires\` is "false".`,
  ],
  [
    'half a message',
    () => ask(REQUEST, request),
    `POST ${REQUEST}: the parameters come without \`an200_message\`, but the bank takes \`an200_title\`, \`an200_message\` only together.`,
  ],
  [
    'another sequence',
    () => ask('/sec/jeton/authent.json', { jeton: 'x', cible: '300' }),
    'POST /sec/jeton/authent.json: the parameters come as `jeton`, `cible`, but the bank takes the sequence `cible`, `jeton`.',
  ],
  [
    'an unencoded parameter',
    () => ask(`${PRODUCT}?b64_idPresta=ab+/`),
    `GET ${PRODUCT}: \`b64_idPresta\` comes as "ab+/", but the bank takes it percent-encoded, and only once.`,
  ],
  [
    'parameters in the address of a POST',
    () => ask(`${CANCEL}?a=1`, order),
    `POST ${CANCEL}: parameters come in the address, but the bank takes them in the form.`,
  ],
  [
    'parameters in JSON',
    () => post(CANCEL, JSON.stringify(order)),
    `POST ${CANCEL}: the parameters aren’t a form, but the bank takes pairs such as "name=value".`,
  ],
  [
    'a form without its type',
    () => post(BANK_DETAIL, 'cl200_accountNumber=1'),
    `POST ${BANK_DETAIL}: the header "Content-Type" is "text/plain;charset=UTF-8", but the bank takes "application/x-www-form-urlencoded".`,
  ],
  [
    'a secret, which it does not repeat',
    () => ask(CANCEL, { ...order, ...code, codsec: '123456' }),
    `POST ${CANCEL}: \`codsec\` is a secret of 6 characters, but the bank takes six codes of the keypad, joined by commas.`,
  ],
  [
    'half a signature',
    () => ask(CANCEL, { ...order, vk_op: 'sign' }),
    `POST ${CANCEL}: the signature has \`vk_op\`, but the bank takes \`codsec\`, \`cryptocvcs\`, \`vk_op\` or \`n10_id_transaction\`, \`b64_jeton_transaction\`, \`oob_op\` or \`code\`, \`context\`, \`csa_op\`.`,
  ],
  ['another method', () => ask(CANCEL), `GET ${CANCEL}: the bank takes POST here.`],
  [
    'an unknown service',
    () => ask('/icd/cbo/data/nothing.json'),
    'GET /icd/cbo/data/nothing.json: the bank has no such service.',
  ],
  [
    'a service of the bank’s own pages',
    () => ask('/icd/alerting/data/fil-alertes-authsec.json'),
    'GET /icd/alerting/data/fil-alertes-authsec.json: only the bank’s own pages may call this service.',
  ],
])('refuses %s, and says what the bank takes', async (_, send, sentence) => {
  connectToBank().signIn('10000001');
  // The caller learns only `err_tech`. The details go to the warning, so both have to be checked.
  expect((await send()).commun).toMatchObject({ statut: 'NOK', raison: 'err_tech' });
  // Compares all calls, so a second warning or a further argument fails the test as well.
  expect(warn.mock.calls).toEqual([[`The bank refuses ${sentence}`]]);
});

/**
 * Sends a bare string, which `fetch` labels "text/plain;charset=UTF-8" by itself. The case of the
 * missing form type expects exactly this header in its sentence. The JSON case has the same
 * header, but there the fault in the body is the one reported.
 */
const post = async (path: string, body: string) =>
  (await Fetcher.fetch(`${SITE}${path}`, { method: 'POST', body })).json();

test('refuses a wrong request silently if the test expects it', async () => {
  const { expectWrongRequest } = connectToBank();
  // Has to come before the request, and names only the last part of its path.
  expectWrongRequest('vupri-annulation-validate.json');
  expect((await ask(CANCEL, order)).commun.raison).toBe('err_tech');
  expect(warn).not.toHaveBeenCalled();
});

// Neither row counts as the application. The first has no Sec-Fetch-Mode and no X-Requested-With.
// The second has the mode "cors", which alone would count, but its Referer leads to a page of the
// bank.
test.each([
  ['a test itself', {}],
  ['a page of the bank', { 'Sec-Fetch-Mode': 'cors', Referer: `${SITE}/sbm-mob/mob/sbm-test.html` }],
])('accepts any parameters from %s', async (_, headers) => {
  // Calls the bank directly, so no transport adds headers that would mark the request as the
  // application's. Both parameters of this service, `cible` and `jeton`, are missing.
  const answer = await createBank().fetch(`${SITE}/sec/jeton/authent.json`, { method: 'POST', headers });
  // This reason comes from the service itself. A refused request would never get that far and
  // would return `err_tech`.
  expect((await answer.json()).commun.raison).toBe('jeton_expire');
  expect(warn).not.toHaveBeenCalled();
});
