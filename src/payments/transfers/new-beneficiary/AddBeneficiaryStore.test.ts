/*
 * Tests how a beneficiary is added, with the app's own stores connected to a simulated bank.
 * `start` signs a customer in and returns the stores with the controls of the bank,
 * `describeSomebody` passes both checks to get a reference, and `signWithCode` answers the keypad
 * that the addition opens. The tests make single requests fail, hold back their answers or lose
 * them. An addition waits for its signature, so `signWithCode` has to run after its start and
 * before its outcome is awaited.
 */
import { RemoteData, UnansweredError } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { VupriFunctionalError } from '@/payments/common/errors';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { toIban } from '../../../../sandbox/transfers/Beneficiary';
import type { AddBeneficiaryStore } from './AddBeneficiaryStore';

const TOKEN = 'generate-token-authsec.json';
const DELETE = 'supprimer-beneficiaires-authsec.json';
const SAVE = 'save-account-authsec.json';
const IBAN = toIban('FR', '14518000280007730015926');

/**
 * Waits 15 milliseconds, so that requests under way can move on.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve, 15));

const start = () => {
  const connection = connectToBank();
  const customer = connection.signIn('10000001');
  connection.bank.world.signatures.procedure = 'VK';
  const root = makeRootStore();
  provideRootStore(root);
  const { beneficiaries } = connection.bank.world;
  return {
    ...connection,
    customer,
    root,
    store: root.addBeneficiaryStore,
    // Reads the list anew at each call, so that a test can compare it before and after an
    // addition.
    all: () => beneficiaries.of(customer),
  };
};

/** Runs both checks. Returns the reference with which the bank adds the beneficiary. */
const describeSomebody = async (store: AddBeneficiaryStore, name = 'Atelier Verne') => {
  const bankData = await store.checkBankData(IBAN, '');
  // The second check needs the reference that the first one returned, so the two can't run side by
  // side.
  const checked = await store.checkPersonalsInfo({
    beneficiaryName: name,
    refSiCheckDetailBank: valueOf(bankData).donnees.refSiCheckDetailBank,
    beneficiaryWording: '',
    adressLine: '',
    buildingNumber: '',
    countrySubDivision: '',
    postalCode: '',
    city: '',
  });
  return valueOf(checked).donnees.refSiCheckPersonalData;
};

/**
 * Returns the value of a success and throws for any other state. A check that fails by surprise
 * thus ends the test with its data in the message.
 */
const valueOf = <Value>(data: RemoteData<Value>): Value => {
  if (!RemoteData.isSuccess(data)) {
    throw new Error(`Not there: ${JSON.stringify(data)}`);
  }
  return data.value;
};

/** Types the secret code as soon as the keypad is open. */
const signWithCode = async ({ root, bank }: ReturnType<typeof start>) => {
  const { vkSignatureStore } = root.signatureStore;
  // The keypad opens only after the bank has answered the request for a token, so it isn't there
  // right after the addition has started.
  while (!vkSignatureStore.isVKVisible) {
    await turn();
  }
  const { cryptogram, grid, digits } = bank.world.keypads.draw();
  // The grid has ten codes for each place in the secret code, and `digits` gives the position of a
  // digit among those ten. For example, the 3 is at place 2. If it stands at index 7 of `digits`,
  // its code is `grid[27]`.
  const codes = Array.from('123456', (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]);
  vkSignatureStore.hideModal();
  vkSignatureStore.handleVkSignUserInputs(cryptogram, codes);
};

test('adds a beneficiary once despite a second press, and reports the failure of the next addition', async () => {
  const world = start();
  const { store, root, all, fail } = world;
  const before = all().length;
  await root.vupriStore.fetchAccountsVuPri();
  const reference = await describeSomebody(store);

  const added = store.generateTokenBenef(reference);
  // The first call marks the addition as under way before it waits for anything. The second one
  // therefore returns an initial value at once and asks for no signature of its own.
  expect(RemoteData.isInitial(await store.generateTokenBenef(reference))).toBe(true);
  await signWithCode(world);
  expect(RemoteData.isSuccess(await added)).toBe(true);
  expect(all().slice(before)).toMatchObject([{ name: 'Atelier Verne', format: 'S' }]);
  // The accounts load again, so that the next transfer offers the new beneficiary.
  expect(root.vupriStore.listAccountsVuPri).toBeNull();

  // The first addition has ended, so a new one may start. It fails at the token, before any
  // signature, and so needs no code.
  fail(TOKEN, { raison: 'err_funct_23506', action: 'Votre demande a expiré.' });
  const refused = await store.generateTokenBenef(reference);
  expect(RemoteData.isFailure(refused) && refused.error).toBeInstanceOf(VupriFunctionalError);
  // The failure must also free the store for another try, and leave the list with just the one
  // beneficiary added before.
  expect([store.gettingToken, all()]).toEqual([false, expect.objectContaining({ length: before + 1 })]);
});

test('an addition keeps the failure of a deletion that was under way', async () => {
  const world = start();
  const { root, store, all, fail, hold } = world;
  const { id, iban } = all()[0];
  const reference = await describeSomebody(store);
  fail(DELETE, { raison: 'err_is' });
  // The failed answer to the deletion stays on its way until `release`, so the whole addition
  // takes place in between. The addition clears the lists of beneficiaries, which must not wipe
  // out the failure that arrives later.
  const release = hold(DELETE);
  const deletion = root.tiersStore.deleteTiersInter(id, { encryptedId: id, codeAccount: iban });
  const added = store.generateTokenBenef(reference);
  await signWithCode(world);
  await added;
  release();
  await deletion;
  expect(RemoteData.isFailure(root.tiersStore.dataDeleteTiersInter)).toBe(true);
});

test('asks for no signature and saves nothing after the customer has given up', async () => {
  const { store, root, hold, log, all } = start();
  const before = all().length;
  const reference = await describeSomebody(store);
  const release = hold(TOKEN);
  const outcome = store.generateTokenBenef(reference);
  await turn();
  store.reset();
  // The outcome is there before `release`, so giving up doesn't wait for the bank to answer.
  expect(RemoteData.isInitial(await outcome)).toBe(true);
  release();
  // Leaves the late token time to open a keypad or start a save, which the next lines rule out.
  await turn();
  await turn();
  expect([store.gettingToken, root.signatureStore.vkSignatureStore.isVKVisible]).toEqual([false, false]);
  expect([log(SAVE), all().length]).toEqual([[], before]);
});

test.each([
  [
    'reads the lists again if the answer is lost',
    ({ loseAnswer }: ReturnType<typeof start>) => loseAnswer(SAVE, { times: 1 }),
  ],
  // The phone has repeated the request. The bank refuses the copy, because its signature is used up.
  [
    'reads the lists again if the bank refuses only the second copy of the request',
    ({ fail }) => fail(SAVE, { raison: 'err_funct_23506' }),
  ],
])('%s', async (_, disturb) => {
  const world = start();
  const { store, root } = world;
  await root.vupriStore.fetchAccountsVuPri();
  const reference = await describeSomebody(store);
  disturb(world);
  const added = store.generateTokenBenef(reference);
  await signWithCode(world);
  const outcome = await added;
  // In both cases it is unclear to the app whether the beneficiary was added. The failure has to
  // say so, and the accounts have to be dropped so that they load again.
  expect(RemoteData.isFailure(outcome) && outcome.error).toBeInstanceOf(UnansweredError);
  expect(root.vupriStore.listAccountsVuPri).toBeNull();
});

test('drops the outcome of a check if the customer has typed something else', async () => {
  const { store, hold } = start();
  const release = hold('check-bank-detail-authsec.json');
  const former = store.checkBankData(IBAN, '');
  // The form calls this at each change of its fields, so it stands for the customer typing another
  // number.
  store.onGoToBankData();
  const latest = store.checkBankData(toIban('PL', '109010140000071219812874'), '');
  release();
  expect(RemoteData.isInitial(await former)).toBe(true);
  expect(valueOf(await latest).donnees.bankCountryCode).toBe('PL');
});
