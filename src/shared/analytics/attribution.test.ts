import { TagManagerSdk } from '@zq/analytics';
import { attribution } from '@zq/platform';
import { remoteConfig } from '@/shared/remote-config';
import { adjustData, setupSDKAdjust } from './attribution';

const start = jest.spyOn(attribution, 'start');
const tell = jest.spyOn(attribution, 'trackMeasurementConsent');
jest.spyOn(attribution, 'getDeviceId').mockResolvedValue('device');
jest.spyOn(attribution, 'getAdvertisingId').mockResolvedValue('advertising');

test.each([
  ['nothing was answered', true, null, null, false],
  ['advertising alone is accepted', true, '1', '0', false],
  ['the bank keeps it off', false, '1', '1', false],
  ['all is accepted', true, '1', '1', true],
])('when %s', async (_, isEnabled, advertising, measures, starts) => {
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
