/*
 * Runs the change of the secret code through the store and its service against a simulated bank,
 * then checks the bank's data, the device's storage and what the customer is shown. Each test
 * calls `start` for a signed-in customer and a new store, and enters the codes with `type`.
 * Navigation and modals are replaced by spies, whose calls show how the change ended.
 */
import { Modal } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { biometrics } from '@zq/platform';
import { makeRootStore } from '@/app/store/RootStore';
import { forgetCustomer } from '@/shared/session/session';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';

const CHANGE = 'chgcode.json';

const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation(() => {});
const showModal = jest.spyOn(Modal, 'show').mockImplementation(() => {});
// The spies and the storage outlive a test. Left as they are, earlier calls would be counted again
// and an old `jetonPDC` would go into the next request.
beforeEach(() => {
  navigate.mockClear();
  showModal.mockClear();
  storage.User.clearAll();
});

const start = () => {
  const connection = connectToBank();
  const customer = connection.signIn('10000001');
  const root = makeRootStore();
  provideRootStore(root);
  const store = root.changeCodeSecStore;
  return {
    ...connection,
    customer,
    /** Types all three codes on the same keypad. */
    type: async (current: string, wanted: string, confirmed = wanted) => {
      const { cryptogram, grid, digits } = connection.bank.world.keypads.draw();
      // The grid has ten key codes for each place in the code. If 5 is at position 3 of `digits`,
      // typing it as the third digit (place 2) gives `grid[23]`.
      const codesOf = (code: string) =>
        Array.from(code, (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]).join();
      // The old code comes before the new one, which is compared with it. The cryptogram must be
      // there before the confirmation, which sends it.
      store.setOldSecCode(codesOf(current));
      store.setVcsCrypo(cryptogram);
      store.setNewSecCode(codesOf(wanted));
      // After an identical new code, `newSecCode` is still empty. Confirming would then fail too
      // and show a second message.
      if (!store.error) {
        store.confirmNewSecCode(codesOf(confirmed));
        await answered(store);
      }
    },
    store,
  };
};

/**
 * Waits 10 ms before the first look, so a confirmation that sends nothing ends after one round.
 */
const answered = async (store: { isChanging: boolean }) => {
  do {
    await new Promise((resolve) => setTimeout(resolve, 10));
  } while (store.isChanging);
};

const messages = () => showModal.mock.calls.map(([{ modalChildren }]) => modalChildren);

test('changes the code and replaces the device token', async () => {
  const { bank, customer, type, store, log } = start();
  storage.User.setItem('authToken', 'former');
  // The service records this failure and goes on without the hash, so the change must still
  // succeed.
  jest.spyOn(biometrics, 'getBioHashDatabase').mockRejectedValueOnce(new Error('no sensor'));
  await type('123456', '250814');

  expect(customer.secretCode).toBe('250814');
  // Finding the stored token at the bank under this customer shows that 'former' was replaced by a
  // valid one.
  expect(bank.world.deviceTokens.get(storage.User.getItem('authToken') ?? '')?.customer).toBe(customer);
  expect(store).toMatchObject({ oldSecCode: '', newSecCode: '', vcsCrypo: '', error: null });
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(showModal).not.toHaveBeenCalled();
  expect(log(CHANGE)[0].parameters).toEqual({
    codsec_old: '***',
    codsec_new: '***',
    cryptocvcs: expect.any(String),
    vk_op: 'chcode',
    dpe: expect.any(String),
  });
});

test('gets a new key for biometric sign-in if the customer has agreed to biometrics', async () => {
  const { customer, bank, type, agreeToBiometrics } = start();
  storage.User.setItem('jetonPDC', agreeToBiometrics(customer.number));
  const save = jest.spyOn(biometrics, 'saveTokenByProfileId').mockResolvedValue(undefined);
  await type('123456', '250814');
  // The first argument of the save must be a key that the bank knows as this customer's.
  expect(bank.world.deviceKeys.find(save.mock.calls[0]?.[0] ?? '')).toEqual({ customer });
});

test('ignores an answer that arrives after the session has ended', async () => {
  const { type, hold, store } = start();
  const release = hold(CHANGE);
  const typed = type('123456', '250814');
  // Lets the request leave first. If the session ended while the biometric hash was being read,
  // the service would send nothing and the test would prove little.
  await new Promise((resolve) => setTimeout(resolve, 30));
  forgetCustomer();
  storage.User.setItem('authToken', 'of the next customer');
  // The end of the session frees the store although the answer is still held back.
  expect(store.isChanging).toBe(false);
  release();
  await typed;
  // `typed` waits only for `isChanging`, so it can end before the late answer has been handled.
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(storage.User.getItem('authToken')).toBe('of the next customer');
  expect(navigate).not.toHaveBeenCalled();
  expect(showModal).not.toHaveBeenCalled();
});

// The last column counts requests. The store itself refuses an identical code or a wrong
// confirmation, hence 0; the bank refuses the others, hence 1.
test.each([
  ['123456', '123456', '123456', 'Le nouveau code est identique', 0],
  [
    '123456',
    '250814',
    '250815',
    'Votre confirmation du nouveau code secret est différente de votre nouveau code secret',
    0,
  ],
  ['123450', '250814', '250814', 'Mauvais code secret', 1],
  ['123456', '777777', '777777', 'Le nouveau code est trivial', 1],
  ['123456', '987654', '987654', 'Le nouveau code est trivial', 1],
  ['123456', '100000', '100000', 'Le nouveau code est interdit', 1],
  ['123456', '910273', '910273', 'Veuillez choisir un code secret différent de vos derniers codes.', 1],
])('from %s to %s, confirmed as %s: "%s"', async (current, wanted, confirmed, message, requests) => {
  const { customer, type, log } = start();
  // Needed for the last row, which chooses this former code again.
  customer.formerCodes = ['910273'];
  await type(current, wanted, confirmed);
  expect(messages()).toEqual([message]);
  expect(log(CHANGE)).toHaveLength(requests);
  expect(customer.secretCode).toBe('123456');
  expect(navigate).not.toHaveBeenCalled();
});

// The bank has changed the code but the app can't know it, so the message must leave both outcomes
// open.
test.each([false, true])(
  'says that the new code may already be valid if the answer gets lost (line broken: %s)',
  async (isLineBroken) => {
    const { customer, type, loseAnswer } = start();
    loseAnswer(CHANGE, { times: 1, isLineBroken });
    await type('123456', '250814');
    expect(customer.secretCode).toBe('250814');
    // `[^]` also matches line breaks, which a dot would not.
    expect(messages()).toEqual([
      expect.stringMatching(/réessayer[^]*nouveau code secret soit déjà valide\.$/),
    ]);
  },
);
