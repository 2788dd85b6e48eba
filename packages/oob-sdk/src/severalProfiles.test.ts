/*
 * Checks that customers who share a phone see and approve only their own operations, even when the
 * SDK uses or reports the wrong profile. Before each test, the phone has two activated profiles
 * with one waiting operation each, and the store names the first customer. The tests then disturb
 * the SDK's calls that choose, name or list profiles, and look at what the wrapper still shows or
 * passes on.
 */
import { Either, storage } from '@zq/core';
import { oobSdk } from '@zq/platform';
import { connectToBank } from '../../../sandbox/testing';
import { OobSDKWrapper } from './OobSDKWrapper';

const DONE = { sdkReturnCode: '00', sdkReturnLabel: 'OK' };
const FAILED = { sdkReturnCode: '91', sdkReturnLabel: 'ERROR_NETWORK' };

let connection: ReturnType<typeof connectToBank>;
let camille: string;
let éléonore: string;

/** Activates the phone for a customer. The SDK then uses their profile. */
const addProfile = async (customerNumber: string) => {
  // Clears only the app's store. The SDK keeps the earlier profile, which is how two of them come
  // to be on one phone.
  storage.User.clearAll();
  await OobSDKWrapper.initActivation();
  const seaId = OobSDKWrapper.getStoredSeaID()!;
  const { phones } = connection.bank.world;
  // Assigns the phone directly in the bank's data, without an SMS code.
  Object.assign(phones.find(seaId)!, { owner: connection.signIn(customerNumber), status: 'ACTIVATED' });
  return seaId;
};

/**
 * Switches customers by the stored profile alone. Without `seaIdOwner`, `getStoredSeaID` returns
 * this ID as it is.
 */
const enter = (seaId?: string) => {
  storage.User.clearAll();
  storage.User.setItem('seaId', seaId);
};

/**
 * Gives the return code instead of a list after a refusal, so a test can expect either of them.
 */
const titles = async () => {
  const waiting = await OobSDKWrapper.getTransactions(['PENDING']);
  return Either.isRight(waiting)
    ? waiting.right.map(({ transactionTitle }) => transactionTitle)
    : waiting.left.sdkReturnCode;
};

beforeEach(async () => {
  connection = connectToBank();
  await OobSDKWrapper.checkSDK();
  camille = await addProfile('10000001');
  éléonore = await addProfile('10000003');
  connection.askForApproval('10000001', 'cardPayment');
  connection.askForApproval('10000003', 'beneficiary');
  // The SDK still uses the second profile, which was added last, so the wrapper has to change it
  // before it shows anything to the first customer.
  enter(camille);
});
afterEach(() => jest.restoreAllMocks());

const change = () => jest.spyOn(oobSdk, 'updateSSEInfo');

// Each disturbance hits only the first change of profile. Later ones reach the real SDK, so both
// customers must still get their own lists.
test.each([
  ['refuses a change of profile', () => change().mockResolvedValueOnce(FAILED)],
  ['fails to change its profile', () => change().mockRejectedValueOnce(new Error('out of order'))],
  ['reports a change that it has not made', () => change().mockResolvedValueOnce(DONE)],
])('shows customers only their own operations if the SDK %s', async (_, disturb) => {
  disturb();
  await OobSDKWrapper.setCurrentProfile(camille).catch(() => {});
  expect(await titles()).toEqual(['Paiement par carte']);
  enter(éléonore);
  expect(await titles()).toEqual(['Ajout d’un bénéficiaire']);
});

test('shows customers only their own operations if the SDK takes another profile when it starts', async () => {
  expect(await titles()).toEqual(['Paiement par carte']);
  // Goes past the wrapper, which therefore can't know of the change from its own calls.
  await oobSdk.updateSSEInfo(null, éléonore);
  await OobSDKWrapper.checkSDK();
  expect(await titles()).toEqual(['Paiement par carte']);
});

test('shows customers only their own operations while earlier changes of profile are late', async () => {
  let answerLate = () => {};
  const { updateSSEInfo } = oobSdk;
  change().mockImplementationOnce(async (...values) => {
    await new Promise<void>((resolve) => (answerLate = resolve));
    return updateSSEInfo(...values);
  });
  const changes = [camille, éléonore].map(OobSDKWrapper.setCurrentProfile);
  const shown = titles();
  // The timer fires after the pending promise callbacks, which gives the mock time to replace
  // `answerLate` with the real resolver.
  await new Promise((resolve) => setTimeout(resolve));
  answerLate();
  await Promise.all(changes);
  // The last change asked for the second profile, but the store still names the first customer,
  // and that decides.
  expect(await shown).toEqual(['Paiement par carte']);
});

describe.each([
  [
    'the SDK keeps another profile',
    () => {
      enter(camille);
      change().mockResolvedValue(DONE);
    },
  ],
  [
    'the SDK can’t name its profile',
    () => {
      enter(camille);
      jest.spyOn(oobSdk, 'retrieveSSEInfo').mockResolvedValue(DONE);
    },
  ],
  ['they have no profile', () => enter()],
])('if %s, a customer', (_, prepare) => {
  // The second column names the native method that must stay uncalled. For `abandonActivation`,
  // this is `deactivate`.
  test.each([
    ['reads no operations', 'getTransactions', () => OobSDKWrapper.getTransactions(['PENDING'])],
    ['reads no details', 'getContexts', () => OobSDKWrapper.getContexts(['1'])],
    ['approves nothing', 'accept', () => OobSDKWrapper.accept(['1'])],
    ['refuses nothing', 'refuse', () => OobSDKWrapper.refuse(['1'])],
    ['reports no push token', 'notifyOOB', () => OobSDKWrapper.notifyOOB('UPDATE_PUSH_ID', 'token')],
    ['names no phone', 'pushActivationData', () => OobSDKWrapper.pushTerminalNameActivationData('Nova')],
    ['activates nothing', 'activate', () => OobSDKWrapper.activate()],
    ['deactivates nothing', 'deactivate', () => OobSDKWrapper.deactivate(true)],
    ['cancels nothing', 'cancelActivation', () => OobSDKWrapper.cancelActivation()],
    ['removes nothing', 'deactivate', () => OobSDKWrapper.abandonActivation()],
  ] as const)('%s', async (__, method, call) => {
    prepare();
    const native = jest.spyOn(oobSdk, method);
    // No failure is reported as a success.
    expect(JSON.stringify(await call()) ?? '').not.toContain(DONE.sdkReturnCode);
    expect(native).not.toHaveBeenCalled();
  });
});

test.each([
  ['can’t name its profile', () => jest.spyOn(oobSdk, 'retrieveSSEInfo').mockResolvedValue(FAILED)],
  [
    'fails to choose and to name its profile',
    () => {
      const outOfOrder = new Error('out of order');
      change().mockRejectedValue(outOfOrder);
      jest.spyOn(oobSdk, 'retrieveSSEInfo').mockRejectedValue(outOfOrder);
    },
  ],
])('the only customer on the phone sees their operations even if the SDK %s', async (_, disturb) => {
  // Removes the second profile, so that the first customer is alone on the phone.
  enter(éléonore);
  await OobSDKWrapper.deactivate(true);
  enter(camille);
  await OobSDKWrapper.setCurrentProfile(camille);
  disturb();
  expect(await titles()).toEqual(['Paiement par carte']);
});

test('shows no operations if the SDK can name neither its profile nor those on the phone', async () => {
  jest.spyOn(oobSdk, 'retrieveSSEInfo').mockResolvedValue(FAILED);
  // This answer reports success but lists no profiles, so the wrapper can't conclude that the
  // customer is alone on the phone.
  jest.spyOn(oobSdk, 'getProfiles').mockResolvedValue(DONE);
  expect(await titles()).toBe(FAILED.sdkReturnCode);
});
