/*
 * Checks when the customer is told that their profile is gone, and that the profile is deactivated
 * exactly in those cases. Each row gives the answer about the profile, the label of the SDK's
 * check at the start, the age of that check in milliseconds, and whether the message is expected.
 */
import { renderHook } from '@testing-library/react-native';
import { Modal } from '@zq/components';
import { Deferred, RemoteData, SDKContext } from '@zq/core';
import { OobSDKWrapper, type OobProfile } from '@zq/oob-sdk';
import type { ContextType, PropsWithChildren } from 'react';
import { useRevokedOobProfileModal } from './useRevokedOobProfileModal';

const answer = (sdkReturnCode: string, sdkReturnLabel = '') => ({ sdkReturnCode, sdkReturnLabel });
const deactivate = jest.spyOn(OobSDKWrapper, 'deactivate').mockResolvedValue(answer('00'));

const configuration = { appType: 'PRI' } as ContextType<typeof SDKContext>;
const wrapper = ({ children }: PropsWithChildren) => (
  <SDKContext.Provider value={configuration}>{children}</SDKContext.Provider>
);

const profile = (status: string) => RemoteData.success<OobProfile>({ seaId: 'phone', status });

test.each([
  ['reports a revoked profile', profile('REVOKED'), 'OK', 0, true],
  ['shows nothing for an active profile', profile('ACTIVATED'), 'PROFILES_CLEARED', 0, false],
  ['reports a deleted profile', RemoteData.failure(answer('16')), 'PROFILES_CLEARED', 0, true],
  [
    'reports a profile that a migration has deleted, up to five minutes later',
    RemoteData.failure(answer('10')),
    'MIGRATED_PROFILES_CLEARED',
    300_000,
    true,
  ],
  [
    'shows nothing if a profile was deleted more than five minutes ago',
    RemoteData.failure(answer('16')),
    'PROFILES_CLEARED',
    301_000,
    false,
  ],
  ['shows nothing if there never was a profile', RemoteData.failure(answer('16')), 'OK', 0, false],
  [
    'shows nothing if the application has stored no profile',
    RemoteData.failure(null),
    'PROFILES_CLEARED',
    0,
    false,
  ],
  [
    'shows nothing if the profile can not be read',
    RemoteData.failure(answer('91')),
    'PROFILES_CLEARED',
    0,
    false,
  ],
])('%s', async (_, data, label, age, isTold) => {
  // The spy is shared by the rows, so the calls of the previous one must go first.
  deactivate.mockClear();
  const shown = jest.fn();
  Modal.modalActionsRef = { show: shown };
  // A fixed clock makes the ages exact: 300 000 gives a timestamp of 700 000 and still counts, 301
  // 000 gives 699 000 and doesn't. The hook compares no times itself, so the limit reaches it
  // through `getLastCheckSDKResponse`.
  const now = 1_000_000;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  OobSDKWrapper.checkSDKDeferredData = new Deferred();
  OobSDKWrapper.checkSDKDeferredData.resolve({ timestamp: now - age, response: answer('10', label) });

  renderHook(() => useRevokedOobProfileModal(data), { wrapper });
  // Lets the promises of the hook settle. Without this, the rows that expect nothing would pass
  // before the hook had decided.
  await new Promise(setImmediate);
  // Both or neither: one message with one `deactivate(true)`, or no call at all.
  expect([shown.mock.calls.length, deactivate.mock.calls]).toEqual(isTold ? [1, [[true]]] : [0, []]);
});
