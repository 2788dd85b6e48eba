/*
 * Checks the store of external accounts against a simulated bank, and the rules on bank records
 * with plain values. The store tests start from `open`, which signs in and loads the list, because
 * the address lookup searches that list for the bank. Timers are fake, so the one-second pauses
 * between status requests pass only when a test moves the clock.
 */
import { RemoteData } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { ExternalAccountsStore } from './ExternalAccountsStore';
import {
  isSectionDisabled,
  selectBanks,
  shouldDisplayButtonAddAccount,
  type BanqueExterne,
  type ExternalAccountsAnswer,
} from './records';

const LIST = 'get-comptes-externes-authsec.json';
const DETAIL = 'get-detail-banque-dsp2-authsec.json';
const STATUS = 'find-transaction-detailBanque-dsp2-authsec.json';
/** Bank where the customer must agree again to share their accounts. */
const BANK = '20041';

const open = async (pendingAnswers = 0, isRefused = false) => {
  const bank = connectToBank();
  bank.signIn('10000001');
  bank.delayBankConnections(pendingAnswers, isRefused);
  const store = new ExternalAccountsStore();
  await store.fetchExternalAccounts();
  return { bank, store };
};

/** Skips all pauses between the requests, then returns the result of the work. */
const withoutPauses = async <A>(work: Promise<A>): Promise<A> => {
  // A hundred requests have 99 pauses of one second between them, so 110 steps outlast the longest
  // run.
  for (let count = 0; count < 110; count++) {
    await jest.advanceTimersByTimeAsync(1000);
  }
  return work;
};

// The three functions left real let work queued through them run without moving the clock.
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));
afterEach(() => void jest.useRealTimers());

test('returns the address of the other bank at once if the first answer has it, and sends the whole return address', async () => {
  const { bank, store } = await open();
  const urls = await store.fetchUrlsAddAccountDsp2(BANK);
  expect(RemoteData.isSuccess(urls) && urls.value[BANK]).toMatch(/^https:\/\/bank\.test\/.+51902744$/);
  // A completed first answer already carries the address, so the store never asks for the status.
  expect(bank.log(STATUS)).toEqual([]);
  expect(bank.log(DETAIL)[0]?.parameters).toEqual({
    cl200_codeBanque: BANK,
    an200_debutUrl:
      'https://bank.test/icd/cbo/index-authsec.html?cl200_codeBanque=20041*cl200_retrieverId=51902744',
  });
});

test('asks at most a hundred times, and never for a bank that needs no sign-in', async () => {
  // With 1000 pending answers, only the store's own limit can end the requests.
  const { bank, store } = await open(1000);
  // The lookup finds no disabled bank with this code, so it returns the address field untouched,
  // still initial.
  expect(await store.fetchUrlsAddAccountDsp2('14518')).toEqual(RemoteData.initial());
  expect(bank.log(DETAIL)).toEqual([]);
  expect(RemoteData.isFailure(await withoutPauses(store.fetchUrlsAddAccountDsp2(BANK)))).toBe(true);
  expect(bank.log(STATUS)).toHaveLength(100);
});

test('stops asking after a reset, and returns an initial value', async () => {
  const { bank, store } = await open(1000);
  const urls = store.fetchUrlsAddAccountDsp2(BANK);
  while (bank.log(STATUS).length < 3) {
    await jest.advanceTimersByTimeAsync(1000);
  }
  // The reset aborts the signal held by the running loop, which then stops before it counts or
  // sends anything more.
  store.reset();
  expect(await withoutPauses(urls)).toEqual(RemoteData.initial());
  // Ten more seconds would leave time for further requests if the loop were still alive.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(bank.log(STATUS)).toHaveLength(3);
  expect([store.numberCall, store.listUrlAddAccountDsp2]).toEqual([1, RemoteData.initial()]);
});

test('treats a missing list of banks as an empty one', async () => {
  const answers = [{}, { comptesExternesByBanqueDto: { banqueDtoList: null } }];
  expect(answers.map((donnees) => selectBanks({ donnees } as ExternalAccountsAnswer))).toEqual([[], []]);
  const { bank, store } = await open();
  // `open` has already loaded the list, so this failure hits the second load.
  bank.fail(LIST, { raison: 'err_tech', times: 1 });
  expect(await store.fetchExternalAccounts()).toBe(false);
});

/**
 * Neutral record that needs no sign-in. Each row below overrides only the fields it tests.
 */
const calm: BanqueExterne = {
  codeBanque: '1',
  libelleBanque: '',
  retrieverId: '1',
  compteExterneDtos: null,
  transactionWebscrapingStatus: null,
  transactionDsp2Status: null,
  dsp2ActionNeeded: false,
  dsp2Available: true,
  webScrappingAvailable: true,
};

// The undefined row shows that the check for null is strict. In the last row the status OK alone
// would hide the add button, but `dsp2ActionNeeded` with a null DSP2 status brings it back.
test.each([
  [{}, false, true],
  [{ transactionWebscrapingStatus: 'LOGIN_FAILED' }, true, false],
  [{ transactionWebscrapingStatus: 'LOGIN_FAILED', webScrappingAvailable: false }, false, false],
  [{ transactionWebscrapingStatus: undefined as unknown as null }, false, false],
  [{ transactionDsp2Status: 'DSP2_CHECK_ACCOUNT' }, true, true],
  [{ transactionDsp2Status: 'DSP2_CHECK_ACCOUNT', dsp2Available: false }, false, true],
  [{ dsp2ActionNeeded: true, transactionWebscrapingStatus: 'OK' }, true, true],
])('a bank with %j is disabled: %s, accepts another account: %s', (differences, isDisabled, takesMore) => {
  const bank = { ...calm, ...differences };
  expect([isSectionDisabled(bank), shouldDisplayButtonAddAccount(bank)]).toEqual([isDisabled, takesMore]);
});
