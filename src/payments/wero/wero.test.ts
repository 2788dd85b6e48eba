/*
 * Tests Wero from the choices in its stores to the answers of its services. Some tests call a
 * store or a function directly, others run the services against a sandbox bank or a fetcher with a
 * fixed answer. Services return an `Either`, in which left is a failure. Each test that needs the
 * bank connects to it itself and signs a customer in before the first call.
 */
import { Either, Fetcher, RequestServiceBase } from '@zq/core';
import { generateToken } from '@/payments/common/transactionToken';
import { connectToBank } from '../../../sandbox/testing';
import type { WeroContact } from './contacts/contact';
import { ContactLookups } from './contacts/ContactLookups';
import { checkProxy, checkProxyName } from './contacts/proxyChecks';
import { ErrWeroFunc, ErrWeroTech, getFunctionalError } from './services/errors';
import type { DebitAccount, RequestAccount, WeroPerson } from './services/records';
import {
  weroCheckPaymentService,
  weroCheckProxyService,
  weroDecodeQrCodeService,
  weroGeneratingQrCodeService,
  weroGetPlafondDemandeService,
  weroControleSelEliService,
  weroListAccountsService,
  weroListQrCodeService,
  weroPendingMoneyRequestService,
  weroRequestPaymentService,
  weroSavePaymentService,
} from './services/services';
import { WeroRequestStore } from './stores/WeroRequestStore';
import { WeroTransferStore } from './stores/WeroTransferStore';
import { getTypeContact, getTypeProxy } from './tracking';

const anna: WeroPerson = { displayName: 'Anna', proxyValue: '0612345678' };

test('opens the step of the next missing choice', () => {
  // Collects the routes of both stores in the order of the calls: six from the request, then two
  // from the transfer.
  const opened: string[] = [];
  const navigate = (route: string) => opened.push(route);
  const request = new WeroRequestStore();
  request.setItems({}, navigate);
  request.setItems({ amount: '12.50' }, navigate);
  // The QR code stands in for a payer, so the account is missing next. Naming Anna afterwards
  // turns the QR code off, and the same step opens again.
  request.setItems({ generateQrCode: true }, navigate);
  request.setItems({ transmitter: anna }, navigate);
  expect([request.amount, request.generateQrCode]).toEqual(['12.5', false]);
  // The null amount leaves "12.5" in place, so nothing is missing any more and the recap opens.
  request.setItems({ beneficiary: {} as RequestAccount, amount: null }, navigate);
  // The QR code wins over Anna. The recap opens all the same, although the transmitter is null.
  request.setItems({ transmitter: anna, generateQrCode: true }, navigate);
  expect(request.transmitter).toBeNull();

  const transfer = new WeroTransferStore();
  transfer.setItems({ beneficiary: anna, amount: '7,50' }, navigate);
  expect(transfer.amount).toBe('7');
  // Opens no step, which is why the transfer adds only two routes to the list.
  transfer.setDefaultTransmitter({} as DebitAccount);
  transfer.setItems({ weroMessage: { motif: '', reaction: '' } }, navigate);
  expect(transfer.weroMessage).toBeNull();
  expect(opened).toEqual([
    'WeroAmountRequest',
    'WeroTransmitterContact',
    'WeroBeneficiaryAccount',
    'WeroBeneficiaryAccount',
    'WeroSummaryRequest',
    'WeroSummaryRequest',
    'WeroEmetteur',
    'WeroSummary',
  ]);
});

test('finds the owner of a phone number that was copied with invisible characters', async () => {
  connectToBank().signIn('10000001');
  // The number stands between two invisible marks for the direction of text, as can happen when it
  // is copied from elsewhere.
  const copied = '\u202d06 12 34 56 78\u202c';
  for (const check of [checkProxy, checkProxyName]) {
    expect(await check(copied)).toMatchObject({ right: { displayName: 'ANNA K.' } });
  }
  const contact = { recordID: '1', phoneNumbers: [{ label: '', number: copied }], emailAddresses: [] };
  const lookups = new ContactLookups();
  // The lookup has to end first, because `complete` returns its result without waiting.
  await lookups.lookUp([contact as unknown as WeroContact]);
  expect(lookups.complete(contact as unknown as WeroContact).contactAttainable).toBe(true);
});

test('keeps the reason of a refusal, even if the bank sends no message', () => {
  // Builds an answer that has a reason but no message, so the text expected below has to come from
  // the app.
  const refused = (raison: string) =>
    getFunctionalError({ commun: { statut: 'NOK', raison, action: null, origine: '' } });
  expect(refused('err_func_011')).toMatchObject({
    raison: 'err_func_011',
    userFriendlyMessage: 'Le service est actuellement indisponible. Veuillez réessayer ultérieurement.',
  });
  // The reason also decides the class of the error.
  expect(refused('err_func_011')).toBeInstanceOf(ErrWeroFunc);
  expect(refused('err_tech')).toBeInstanceOf(ErrWeroTech);
});

test.each([
  ['@anna', 'tag-epi'],
  ['anna@example.net', 'email'],
  ['+33 6 12 34 56 78', 'telephone'],
  ['0612345678', 'telephone'],
  ['', 'scan-qr'],
  ['Anna', 'scan-qr'],
])('reports the address "%s" as "%s"', (proxy, type) => {
  expect(getTypeProxy(proxy)).toBe(type);
});

test('reports where the customer found a person', () => {
  // The second person has both marks, which checks that Wero goes before the QR code.
  expect([null, { isContactFromWero: true, shareId: 's' }, { shareId: 's' }, {}].map(getTypeContact)).toEqual(
    ['non-applique', 'base-wero', 'scan-qr', 'annuaire'],
  );
});

/**
 * Unwraps a success. A failure is thrown as it is, so that a test stops with the real error and
 * not later at a missing property.
 */
const right = <A>(outcome: Either<Error, A>): A => {
  if (Either.isLeft(outcome)) {
    throw outcome.left;
  }
  return outcome.right;
};

// The flags follow the order of the calls below. Without data all five fail; with an empty object
// only the two QR code services, decoding and listing, do.
test.each([
  [null, [true, true, true, true, true]],
  [{}, [true, true, false, false, false]],
])('treats answers with the data %p as failures: %p', async (donnees, failures) => {
  const answer = JSON.stringify({ commun: { statut: 'OK' }, donnees });
  // Makes a new response for each call, because a body can be read only once. Status and `statut`
  // are fine, so only the data can cause a failure.
  Fetcher.overrideDefaultFetcher(async () => new Response(answer));
  const outcomes: Either<Error, unknown>[] = await Promise.all([
    weroDecodeQrCodeService({ an200_url: 'code' }),
    weroListQrCodeService({ an200_idDevice: 'd', cl200_idApp: 'a' }),
    weroPendingMoneyRequestService(),
    weroControleSelEliService({ an200_deviceId: 'd', an200_appId: 'a' }),
    weroListAccountsService({ an200_deviceID: 'd', an200_appID: 'a', an200_isBack: false }),
  ]);
  expect(outcomes.map(Either.isLeft)).toEqual(failures);
});

test('shows a message if a read fails, except for services whose screens show their own', async () => {
  const advise = jest.fn();
  RequestServiceBase.setErrorHandler(advise);
  Fetcher.overrideDefaultFetcher(async () => new Response('', { status: 500 }));
  await weroGetPlafondDemandeService();
  // The handler's count runs on to the end of the test: the ceiling raises it to 1, and the two
  // later services must leave it there.
  expect(advise).toHaveBeenCalledTimes(1);
  await weroPendingMoneyRequestService();
  await weroRequestPaymentService({
    an200_montant: '12.5',
    an200_idCompte: 'c',
    an200_deviceId: 'd',
    an200_appId: 'a',
  });
  expect(advise).toHaveBeenCalledTimes(1);
});

test('pays a scanned QR code only once, and only with a signature', async () => {
  const { bank, signIn } = connectToBank();
  const device = { an200_deviceID: 'd', an200_appID: 'a' };
  const debtor = signIn('10000001');
  // The customer who asks for money is signed in first, because the code needs the identifier of
  // one of their accounts.
  const requests = right(await weroControleSelEliService({ an200_deviceId: 'd', an200_appId: 'a' }));
  await weroGeneratingQrCodeService({
    cl200_appId: 'a',
    cl200_deviceId: 'd',
    cl200_paymentMeansId: requests.donnees.listeComptes[0].idEpiMoyenPaiement!,
    an200_montant: '12.5',
  });
  // The sandbox counts in cents, so 1250 is the "12.5" euros given to the service. This text is
  // what the payer scans below.
  const text = bank.world.codes.make({ customer: debtor, account: debtor.accounts[0], amount: 1250 });
  const before = debtor.accounts[0].balance;

  // From here on, the calls are those of the second customer, who pays.
  const payer = signIn('10000002');
  const decoded = right(await weroDecodeQrCodeService({ an200_url: text })).donnees.shareUrlDecode;
  expect(decoded).toMatchObject({ action: 'SEND_MONEY', amount: '1250' });
  const accounts = right(await weroListAccountsService({ ...device, an200_isBack: false })).donnees;
  // Names the payee by the `shareId` from the code, not by a phone number. The code gives its
  // amount in cents, "1250", but a payment takes euros, "12.5".
  const payment = {
    ...device,
    b64e200_idCompteEmetteur: accounts.listeEmetteursWero[0].idTechniqueEmetteurWero,
    an200_montant: '12.5',
    cl200_devise: 'EUR',
    an200_deviceModel: 'm',
    an200_payeeShareId: decoded.shareId,
    b64e200_displayName: 'Q0FNSUxMRQ==',
  } as const;
  // The order matters: the check creates the identifier of the transfer, the token is made for
  // that identifier, and saving needs both.
  const { idVirement } = right(await weroCheckPaymentService(payment)).donnees;
  const { jeton } = right(await generateToken({ b64e200_idVirement: idVirement })).donnees;
  const unsigned = await weroSavePaymentService({
    ...device,
    b64e200_idVirement: idVirement,
    cl1000_jtn: jeton,
    an200_deviceModel: 'm',
    codsec: ['1', '2', '3', '4', '5', '6'],
    cryptocvcs: 'unknown',
    vk_op: 'sign',
  });
  expect(Either.isLeft(unsigned)).toBe(true);
  // Completes the transfer inside the sandbox, without the service that has just refused it. If
  // none were found, nothing would happen and the next check of the balance would fail.
  bank.world.transfers.find(payer, idVirement)?.carryOut();
  expect(debtor.accounts[0].balance).toBe(before + 1250);
  // The same text could be decoded before the payment and must fail after it.
  expect(Either.isLeft(await weroDecodeQrCodeService({ an200_url: text }))).toBe(true);
  expect(bank.world.transfers.of(payer)[0]).toMatchObject({ isWero: true, amount: 1250 });
});

test('says who can be paid with Wero, and who can be asked for money', async () => {
  const { signIn } = connectToBank();
  signIn('10000001');
  // The service takes the address in base64. `btoa` throws on characters beyond Latin-1, so the
  // samples must stay within it.
  const look = async (proxy: string) =>
    right(
      await weroCheckProxyService({ b64e200_idProxy: btoa(proxy), an200_deviceID: 'd', an200_appID: 'a' }),
    ).donnees;
  expect(await look('+33 6 12 34 56 78')).toMatchObject({ atteignableWero: true, displayName: 'ANNA K.' });
  expect(await look('0700000000')).toMatchObject({ atteignableWero: false });
  // Being reachable isn't enough to be asked for money: this address can receive a payment but
  // can't be a payer.
  expect(await look('@quais')).toMatchObject({ atteignableWero: true, canBePayer: false });
});
