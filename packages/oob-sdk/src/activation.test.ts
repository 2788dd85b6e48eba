/*
 * Takes a phone through its life as an approval device: activation by SMS code, operations,
 * revocation and deactivation. The wrapper, the user store and the push registration run against a
 * simulated bank, and single SDK calls are mocked or spied on. Before each test, a customer signs
 * in and an activation begins, so the helpers only request a code, type it and finish. The later
 * tests put two customers on one phone, where `seaId`, `seaIdOwner`, `idStat` and
 * `oobActivationState` in the user store decide whose profile counts.
 */
import { Either, RequestServiceBase, serviceBuilder, storage } from '@zq/core';
import { oobSdk } from '@zq/platform';
import { connectToBank } from '../../../sandbox/testing';
import { OobEnrollmentStore } from './OobEnrollmentStore';
import { OobSDKWrapper } from './OobSDKWrapper';
import { registerForOobPushNotification } from './registerForOobPushNotification';
import { getOwnerSeaID } from './registration';
import { reSendCA, sendCA } from './services';

const CAMILLE = '10000001';
let connection: ReturnType<typeof connectToBank>;

beforeEach(async () => {
  connection = connectToBank();
  storage.User.clearAll();
  OobSDKWrapper.invalidateCache();
  connection.signIn(CAMILLE);
  await OobSDKWrapper.checkSDK();
  // Leaves the profile ID that `requestCode` reads. In the cleared store nobody else owns the
  // phone, so this ID counts as the customer's own.
  await OobSDKWrapper.initActivation();
});

/**
 * Captures the token of the answer together with the code of the newest message, because the
 * wrapper needs both. A later request therefore doesn't change what an earlier result types. At
 * least one message must have arrived, or the destructuring throws.
 */
const requestCode = async (send = sendCA) => {
  const answer = await send(serviceBuilder)({
    n10_id_sse: OobSDKWrapper.getStoredSeaID()!,
    a50_nom_du_terminal: 'Mon téléphone',
  });
  const token = Either.isRight(answer) ? (answer.right.donnees?.jeton_ca ?? '') : '';
  const { code } = connection.messages().at(-1)!;
  return {
    type: async (typed = code) =>
      (await OobSDKWrapper.pushActivationDataForCodeActivation(typed, token)).sdkReturnCode,
  };
};

const activate = async () => {
  await (await requestCode()).type();
  await OobSDKWrapper.activate();
  // The awaits in the array run one after the other, so the second status is asked for only after
  // the first has answered. The pairs show the progress: 05 with 40, then 00 with 100.
  return [await OobSDKWrapper.getStatusActivation(), await OobSDKWrapper.getStatusActivation()].map(
    ({ sdkReturnCode, sdkDataResponseList }) => [sdkReturnCode, sdkDataResponseList?.[0]?.value],
  );
};

test('activates a phone with the code of an SMS, gets an operation, and deactivates the phone', async () => {
  const choose = jest.spyOn(oobSdk, 'updateSSEInfo');
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(false);
  expect(await activate()).toEqual([
    ['05', '40'],
    ['00', '100'],
  ]);
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);

  connection.askForApproval(CAMILLE, 'cardPayment');
  // This request is for another customer and must not appear in the list, so `others` has to stay
  // empty.
  connection.askForApproval('10000002');
  const waiting = await OobSDKWrapper.getTransactions(['PENDING']);
  const [operation, ...others] = Either.isRight(waiting) ? waiting.right : [];
  expect([operation?.transactionTitle, others]).toEqual(['Paiement par carte', []]);
  const { sdkContextList } = await OobSDKWrapper.getContexts([operation.transactionId]);
  const { contextId } = sdkContextList![0];
  // Refused, because the customer hasn't typed the secret code.
  expect(await OobSDKWrapper.accept([contextId])).toMatchObject({ sdkReturnCode: '93' });
  // The same context still answers 00 here, so the failed acceptance hasn't used it up.
  expect(await OobSDKWrapper.refuse([contextId])).toMatchObject({ sdkReturnCode: '00' });

  await OobSDKWrapper.deactivate(true);
  expect(OobSDKWrapper.getStoredSeaID()).toBeNull();
  expect(await OobSDKWrapper.getProfiles()).toMatchObject({ sdkReturnCode: '16' });
  // The phone has no other profile to choose.
  expect(choose).not.toHaveBeenCalled();
});

test('reports wrong and expired codes differently, and accepts a new code', async () => {
  const first = await requestCode();
  // These are three attempts at one code, in order. The third gets 12 instead of 01.
  expect([await first.type('WRONG1'), await first.type('WRONG1'), await first.type('WRONG1')]).toEqual([
    '01',
    '01',
    '12',
  ]);
  const second = await requestCode(reSendCA);
  // Comes after the second request, so that code has expired, while the one requested next is
  // still valid.
  connection.expireActivationCodes();
  expect(await second.type()).toBe('13');
  expect(await (await requestCode(reSendCA)).type()).toBe('00');
  // Searches all fields of the log at once for the code that has just been accepted.
  expect(JSON.stringify(connection.log())).not.toContain(connection.messages().at(-1)!.code);
});

test('reports a phone that the bank has revoked, and one that the server has lost', async () => {
  await activate();
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
  connection.revokePhones(CAMILLE);
  await OobSDKWrapper.getTransactions(['PENDING']);
  expect(await OobSDKWrapper.getCurrentProfile()).toMatchObject({ right: { status: 'REVOKED' } });

  connection.reset();
  expect(await OobSDKWrapper.checkSDK()).toMatchObject({ sdkReturnLabel: 'PROFILES_CLEARED' });
});

test.each([
  ['forgets a profile that the bank has deleted', () => {}, false],
  [
    'keeps a profile while nobody knows whether it still exists',
    () => jest.spyOn(oobSdk, 'getProfiles').mockResolvedValue({ sdkReturnCode: '91', sdkReturnLabel: 'KO' }),
    true,
  ],
])('a deactivation %s', async (_, disturb, isKept) => {
  await activate();
  connection.reset();
  await OobSDKWrapper.checkSDK();
  // Follows `checkSDK`, so that only the deactivation meets the failing `getProfiles`.
  disturb();
  // Both cases get 16. Only the answer of `getProfiles` differs between them, and with it whether
  // the stored ID is cleared.
  expect(await OobSDKWrapper.deactivate(true)).toMatchObject({ sdkReturnCode: '16' });
  expect(OobSDKWrapper.getStoredSeaID() !== null).toBe(isKept);
  jest.restoreAllMocks();
});

describe('on a phone with which another customer approves', () => {
  const BAPTISTE = '10000002';

  // The bank and the phone each have their own idea of who is signed in. `getStoredSeaID` compares
  // `idStat` with `seaIdOwner`, so changing only the bank's side would leave the phone with the
  // previous customer.
  const enter = (customerNumber: string) => {
    connection.signIn(customerNumber);
    storage.User.setItem('idStat', customerNumber);
  };

  /** Has Baptiste sign in on the phone with which Camille approves. */
  const handOver = async () => {
    await activate();
    // From here on, `seaIdOwner` is 10000001 and `idStat` becomes 10000002. `getStoredSeaID` then
    // returns null until the second customer begins an activation, while `getOwnerSeaID` still
    // returns the first profile.
    storage.User.setItem('seaIdOwner', CAMILLE);
    enter(BAPTISTE);
  };

  const titles = async () => {
    const waiting = await OobSDKWrapper.getTransactions(['PENDING']);
    return Either.isRight(waiting) ? waiting.right.map(({ transactionTitle }) => transactionTitle) : waiting;
  };

  // Stops before the code is typed, so the activation stays begun and `seaId` still names the
  // owner's profile.
  const begin = async () => {
    await OobSDKWrapper.initActivation();
    await requestCode();
  };

  /** Lets the SDK use the owner's profile whenever it no longer knows the chosen one. */
  const fallBackToOwner = async () => {
    // Taken before the spy replaces it. Otherwise the mock would call itself without end.
    const { updateSSEInfo } = oobSdk;
    const owner = storage.User.getItem('seaId')!;
    jest.spyOn(oobSdk, 'updateSSEInfo').mockImplementation((name) => updateSSEInfo(name, owner));
  };
  afterEach(() => jest.restoreAllMocks());

  // The steps run in order. The wrapper's methods are passed on their own and called without a
  // receiver, so they must work without one.
  test.each([
    ['is cancelled', [begin, OobSDKWrapper.cancelActivation]],
    ['fails', [begin, OobSDKWrapper.abandonActivation]],
    ['fails and the SDK falls back to them', [begin, fallBackToOwner, OobSDKWrapper.abandonActivation]],
    ['is left behind', [begin]],
    [
      'begins twice, and two presses cancel it',
      [begin, begin, OobSDKWrapper.cancelActivation, OobSDKWrapper.cancelActivation],
    ],
    [
      'begins after its customer has left',
      [
        async () => {
          // Not awaited yet, because the abort has to arrive while the activation is still
          // running.
          const late = OobSDKWrapper.initActivation();
          RequestServiceBase.abortAll();
          await late;
        },
      ],
    ],
  ])('the owner can still approve if an activation %s', async (_, steps) => {
    await handOver();
    for (const step of steps) {
      await step();
    }
    expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(false);

    // `idStat` equals `seaIdOwner` again, so the stored `seaId` counts once more without a new
    // code.
    enter(CAMILLE);
    connection.askForApproval(CAMILLE, 'cardPayment');
    expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
    expect(await titles()).toEqual(['Paiement par carte']);
  });

  test.each([
    ['cancelled', OobSDKWrapper.cancelActivation],
    ['abandoned', OobSDKWrapper.abandonActivation],
    ['continued', () => OobSDKWrapper.getStatusActivation()],
    ['begun again', () => OobSDKWrapper.initActivation()],
  ])('the owner can still approve if their operations load while an activation is %s', async (_, step) => {
    await handOver();
    await begin();
    // The calls start together, with loads before and after the step, so that they compete for the
    // SDK's profile. Their answers don't matter, only that the owner's registration survives.
    await Promise.all([titles(), step(), titles(), titles()]);
    await OobSDKWrapper.abandonActivation();

    enter(CAMILLE);
    connection.askForApproval(CAMILLE, 'cardPayment');
    expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
    expect(await titles()).toEqual(['Paiement par carte']);
  });

  test('the owner’s operations are announced at a new push address', async () => {
    await handOver();
    const notify = jest.spyOn(oobSdk, 'notifyOOB');
    await registerForOobPushNotification({ token: 'new address' });
    expect(notify).toHaveBeenCalledWith('UPDATE_PUSH_ID', 'new address');
    // `notifyOOB` is given no profile ID, so the SDK's own current profile tells for whom the
    // address was sent.
    expect(await oobSdk.retrieveSSEInfo(['seaId'])).toMatchObject({
      sdkDataResponseList: [{ value: getOwnerSeaID() }],
    });
  });

  test('a finished activation replaces the registration of the owner', async () => {
    await handOver();
    await OobSDKWrapper.initActivation();
    // Meanwhile, the owner looks at what waits for them.
    expect(await titles()).toEqual([]);
    // Requests the code for the profile begun above, without a new `initActivation`. The load in
    // between must not have left the SDK on the owner's profile.
    await activate();
    connection.askForApproval(BAPTISTE, 'beneficiary');
    expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
    expect(await titles()).toEqual(['Ajout d’un bénéficiaire']);
    await OobSDKWrapper.deactivate(true);
    enter(CAMILLE);
    expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(false);
  });
});

test('the check stores the phone number, and returns the reason for a refusal', async () => {
  connection.refuseActivation('ts_non_enrole');
  const store = new OobEnrollmentStore(serviceBuilder);
  // The bank's refusal is still a right value, with the reason in its data, and the masked phone
  // number is stored all the same.
  expect(await store.checkOobInfo()).toMatchObject({
    right: { donnees: { unavailibility_reason: 'ts_non_enrole' } },
  });
  expect(store.phoneNumber).toBe('06 ** ** ** 01');
  store.clear();
  expect(store.phoneNumber).toBe('');
});
