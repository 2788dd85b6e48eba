import { storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { notifications, oobSdk } from '@zq/platform';
import { AppState, type AppStateStatus } from 'react-native';
import { configurePushNotification } from '@/app/push/configurePushNotification';
import { handlePushNotification } from '@/app/push/handlePushNotification';
import { createRootStore, type RootStore } from '@/app/store/RootStore';
import { endSession } from '@/shared/session/session';
import { connectToBank } from '../../../sandbox/testing';

const CAMILLE = '10000001';
const OFFLINE = { sdkReturnCode: '91', sdkReturnLabel: 'ERROR_NETWORK' };

let bank: ReturnType<typeof connectToBank>;
let root: RootStore;
let change: (state: AppStateStatus) => void;

/** Prepares a phone with which Camille approves operations. */
beforeEach(async () => {
  const listeners: (typeof change)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  change = (state) => listeners.forEach((listener) => listener(state));
  bank = connectToBank();
  root = createRootStore();
  bank.signIn(CAMILLE);
  const seaId = bank.enrolPhone(CAMILLE);
  storage.User.setItem('seaId', seaId);
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
  await OobSDKWrapper.checkSDK();
  OobSDKWrapper.invalidateCache();
  configurePushNotification();
});
afterEach(() => jest.restoreAllMocks());

const comeBack = () => ['background' as const, 'active' as const].forEach(change);

const receivePush = async () => {
  jest.spyOn(notifications, 'post').mockResolvedValue();
  await handlePushNotification({
    data: { transactionRequesterId: '1' },
    userInteraction: false,
    finish: () => {},
  });
};

const sign = () => root.signatureStore.startSign({ action_level: '50' });

const signUnanswered = () => {
  bank.fail('sign_info.json');
  return sign();
};

const signRefused = () => {
  bank.refuseSignature('sign_interdite');
  return sign();
};

const deactivate = () => {
  jest.spyOn(oobSdk, 'deactivate').mockResolvedValue(OFFLINE);
  return OobSDKWrapper.deactivate(true);
};

test.each<[string, () => unknown, boolean]>([
  ['still counts as active after a return', comeBack, true],
  ['still counts as active after a push', receivePush, true],
  ['still counts as active after a signature that got no answer', signUnanswered, true],
  ['still counts as active after a deactivation that failed', deactivate, true],
  ['no longer counts as active after a sign-out', () => endSession(), false],
  ['no longer counts as active after a refused signature', signRefused, false],
])('a phone whose SDK can’t reach its server %s', async (_, happen, isActive) => {
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
  jest.spyOn(oobSdk, 'getProfiles').mockResolvedValue(OFFLINE);
  await happen();
  expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(isActive);
});
