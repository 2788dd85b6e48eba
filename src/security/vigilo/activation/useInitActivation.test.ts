import { act, renderHook, waitFor } from '@testing-library/react-native';
import { RemoteData, storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { oobSdk } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../../../sandbox/testing';
import { toErrorCode, useInitActivation } from './useInitActivation';

const refusal = (sdkReturnCode: string) => ({ sdkReturnCode, sdkReturnLabel: 'KO' });
const profile = (status: string) => ({
  sdkReturnCode: '00',
  sdkReturnLabel: 'OK',
  sdkProfileList: [{ seaId: 'phone', status }],
});

const OFFLINE = refusal('91');
const MAINTENANCE = refusal('95');
const TOO_LATE = refusal('97');
const UNREADABLE = refusal('99');
const ACTIVE = profile('ACTIVATED');
const WAITING = profile('WAITING_CA');
const REVOKED = profile('REVOKED');

afterEach(() => jest.restoreAllMocks());

const openBank = () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  createRootStore();
  return bank;
};

test.each([
  ['opens an active Vigilo that could not be reached before', OFFLINE, ACTIVE, 'active'],
  ['opens a Vigilo whose activation has ended in the background', WAITING, ACTIVE, 'active'],
  ['opens a Vigilo that was active before the network failed', ACTIVE, OFFLINE, 'active'],
  ['reports a missing network', OFFLINE, OFFLINE, '91'],
  ['reports a missing network, even if the Vigilo wasn’t active before', WAITING, OFFLINE, '91'],
  ['reports a maintenance', MAINTENANCE, MAINTENANCE, '95'],
  ['reports that the SDK got no answer in time', TOO_LATE, TOO_LATE, '97'],
  ['begins an activation if the profile can’t be read', UNREADABLE, UNREADABLE, 'begun'],
  ['begins an activation if the bank has withdrawn the phone', REVOKED, REVOKED, 'begun'],
])('“Activer” %s', async (_, whenPageOpens, whenPressed, outcome) => {
  const bank = openBank();
  storage.User.setItem('seaId', 'phone');
  await OobSDKWrapper.checkSDK();
  OobSDKWrapper.invalidateCache();
  const getProfiles = jest.spyOn(oobSdk, 'getProfiles').mockResolvedValue(whenPageOpens);
  await OobSDKWrapper.isCurrentProfileActivated();
  getProfiles.mockResolvedValue(whenPressed);

  let isActive = false;
  const onActive = () => {
    isActive = true;
  };
  const { result } = renderHook(() => useInitActivation(onActive));
  act(() => result.current[1]());
  await waitFor(() => expect(RemoteData.isPending(result.current[0])).toBe(false));

  const [state] = result.current;
  const message = RemoteData.isFailure(state) && toErrorCode(state.error);
  const isBegun = bank.log('/oobDevice/enrol').length > 0;
  expect([isActive && 'active', message, isBegun && 'begun'].filter(Boolean)).toEqual([outcome]);
});

test('begins nothing once the customer has left the page, because they may have activated the phone since', async () => {
  const bank = openBank();
  const release = bank.hold('/sec/oob_check.json');
  const { result, unmount } = renderHook(() => useInitActivation(() => {}));
  act(() => result.current[1]());
  await waitFor(() => expect(bank.log('/sec/oob_check.json')).toHaveLength(1));
  const [state] = result.current;
  unmount();
  release();
  await (RemoteData.isPending(state) && state.promise);
  expect(bank.log('/oobDevice/enrol')).toEqual([]);
});
