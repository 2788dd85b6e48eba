/*
 * Sets the application up while vendor kits fail, then looks for sign-in procedures while two
 * modules never answer. The first test reads the request headers and the reported errors. In this
 * file only that test calls `setupSocle`, which registers the sign-in tasks that the second one
 * asks for.
 */
import { TagManagerSdk } from '@zq/analytics';
import { AuthenticationTaskManager } from '@zq/authentication';
import { storage } from '@zq/core';
import { OobSDKWrapper, oobModule } from '@zq/oob-sdk';
import { biometrics, crashlytics, notifications, oobSdk } from '@zq/platform';
import { AppState } from 'react-native';
import { biometricModule } from '@/security/authentication/biometric/BiometricApi';
import { setupSocle } from './setupSocle';
import { createRootStore } from './store/RootStore';

test("reports a vendor's kit that fails to start, and goes on without it", async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  const setHeaders = jest.spyOn(oobSdk, 'setHeaders');
  jest.spyOn(oobSdk, 'checkSDK').mockRejectedValue(new Error('no approvals'));
  jest.spyOn(TagManagerSdk, 'initTagCommander').mockRejectedValue(new Error('no tags'));
  // Throws at once instead of rejecting, which covers a kit that fails before there is any
  // promise.
  jest.spyOn(notifications, 'configure').mockImplementation(() => {
    throw new Error('no notifications');
  });
  const expireCache = jest.spyOn(OobSDKWrapper, 'expireCache');
  const watchStates = jest.spyOn(AppState, 'addEventListener');
  setupSocle(createRootStore());
  // Rejected promises are handled before the next timer runs, so the failures are recorded by the
  // time this wait ends.
  await new Promise((resolve) => setTimeout(resolve));

  expect(setHeaders.mock.calls[0]?.[0].map(({ key }) => key)).toEqual([
    'Accept',
    'User-Agent',
    'Content-Type',
    'Accept-Language',
  ]);
  // Other errors may be recorded too, and the order is free, as the kits don't wait for each
  // other.
  expect(recordError.mock.calls.map(([error, tag]) => [(error as Error).message, tag])).toEqual(
    expect.arrayContaining([
      ['no approvals', 'OobSDKWrapper#checkSDK'],
      ['no tags', 'setupSocle#TagCommander.initTagCommander'],
      ['no notifications', 'setupSocle#configurePushNotification'],
    ]),
  );
  // The list of what waits for an approval stays up to date without notifications.
  watchStates.mock.calls.forEach(([, change]) => change('background'));
  expect(expireCache).toHaveBeenCalled();
});

test('lets customers sign in by code if the modules for the other ways to sign in stay silent', async () => {
  for (const key of ['authToken', 'jetonPDC', 'tokenBioMetaData', 'seaId'] as const) {
    storage.User.setItem(key, 'known');
  }
  // This promise never settles, so only a time limit can end the wait for it.
  const silence = () => new Promise<never>(() => {});
  jest.spyOn(biometrics, 'biometryAvailability').mockImplementation(silence);
  jest.spyOn(OobSDKWrapper, 'canApproveSignIn').mockImplementation(silence);
  jest.replaceProperty(biometricModule, 'limitInMs', 10);
  jest.replaceProperty(oobModule, 'limitInMs', 10);
  const offered = ['auth_oob', 'authbio', 'authniv2'].map((type_proc) => ({ type_proc, priorite: 1 }));
  // The list must hold exactly one procedure: the silent ones have to be gone, not merely sorted
  // behind.
  expect(await AuthenticationTaskManager.findAvailableAuthenticationProcedures(offered)).toEqual([
    expect.objectContaining({ type_proc: 'authniv2' }),
  ]);
});
