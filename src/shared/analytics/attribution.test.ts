import { TagManagerSdk } from '@zq/analytics';
import { attribution } from '@zq/platform';
import { remoteConfig } from '@/shared/remote-config';
import { adjustData, setupSDKAdjust } from './attribution';

const start = jest.spyOn(attribution, 'start');
const tell = jest.spyOn(attribution, 'trackMeasurementConsent');
jest.spyOn(attribution, 'getDeviceId').mockResolvedValue('device');
jest.spyOn(attribution, 'getAdvertisingId').mockResolvedValue('advertising');

test.each([
  ['doesn’t start without an answer', true, null, null, false],
  ['doesn’t start if the customer only accepts advertising', true, '1', '0', false],
  ['doesn’t start if the remote configuration switches it off', false, '1', '1', false],
  ['starts if the customer accepts everything', true, '1', '1', true],
])('%s', async (_, isEnabled, advertising, measures, starts) => {
  jest.clearAllMocks();
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(isEnabled);
  jest
    .spyOn(TagManagerSdk, 'getLocalConsent')
    .mockResolvedValue({ PRIVACY_CAT_1: advertising, PRIVACY_CAT_4: measures } as never);
  await setupSDKAdjust();
  expect(start).toHaveBeenCalledTimes(starts ? 1 : 0);
  expect(tell.mock.calls).toEqual([[starts]]);
  expect(await adjustData()).toEqual(
    measures === '1'
      ? { adid: 'device', idfa: 'advertising', gps_adid: '' }
      : { adid: '', idfa: '', gps_adid: '' },
  );
});
