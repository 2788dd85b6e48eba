/*
 * Checks when the attribution SDK starts and which device identifiers are handed out, over
 * combinations of the remote switch, the consent answers and the phone's own tracking permission.
 * Each row runs the setup first and then reads the identifiers.
 */
import { TagManagerSdk } from '@zq/analytics';
import { attribution, isTrackingAllowed } from '@zq/platform';
import { remoteConfig } from '@/shared/remote-config';
import { adjustData, setupSDKAdjust } from './attribution';

jest.mock('@zq/platform', () => ({ ...jest.requireActual('@zq/platform'), isTrackingAllowed: jest.fn() }));

const start = jest.spyOn(attribution, 'start');
const tell = jest.spyOn(attribution, 'trackMeasurementConsent');
jest.spyOn(attribution, 'getDeviceId').mockResolvedValue('device');
jest.spyOn(attribution, 'getAdvertisingId').mockResolvedValue('advertising');

test.each([
  ['doesn’t start without an answer', true, null, null, true, false],
  ['doesn’t start if the customer only accepts advertising', true, '1', '0', true, false],
  ['doesn’t start if the remote configuration switches it off', false, '1', '1', true, false],
  ['doesn’t start if the iPhone’s owner has refused to be tracked', true, '1', '1', false, false],
  ['starts if the customer accepts everything', true, '1', '1', true, true],
])('%s', async (_, isEnabled, advertising, measures, isAllowed, starts) => {
  // Clears the recorded calls but keeps the mocked results, so the identifiers set above still
  // resolve in each row.
  jest.clearAllMocks();
  jest.mocked(isTrackingAllowed).mockResolvedValue(isAllowed);
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(isEnabled);
  jest
    .spyOn(TagManagerSdk, 'getLocalConsent')
    .mockResolvedValue({ PRIVACY_CAT_1: advertising, PRIVACY_CAT_4: measures } as never);
  await setupSDKAdjust();
  expect(start).toHaveBeenCalledTimes(starts ? 1 : 0);
  expect(tell.mock.calls).toEqual([[starts]]);
  // The remote switch plays no part here: in the third row the SDK stays off, yet 'device' and
  // 'advertising' are returned.
  expect(await adjustData()).toEqual(
    measures === '1' && isAllowed
      ? { adid: 'device', idfa: 'advertising', gps_adid: '' }
      : { adid: '', idfa: '', gps_adid: '' },
  );
});
