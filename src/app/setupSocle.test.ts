import { TagManagerSdk } from '@zq/analytics';
import { crashlytics, oobSdk } from '@zq/platform';
import { setupSocle } from './setupSocle';
import { createRootStore } from './store/RootStore';

test("reports a vendor's kit that fails to start, and goes on without it", async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  const setHeaders = jest.spyOn(oobSdk, 'setHeaders');
  jest.spyOn(oobSdk, 'checkSDK').mockRejectedValue(new Error('no approvals'));
  jest.spyOn(TagManagerSdk, 'initTagCommander').mockRejectedValue(new Error('no tags'));
  setupSocle(createRootStore());
  await new Promise((resolve) => setTimeout(resolve));

  expect(setHeaders.mock.calls[0]?.[0].map(({ key }) => key)).toEqual([
    'Accept',
    'User-Agent',
    'Content-Type',
    'Accept-Language',
  ]);
  expect(recordError.mock.calls.map(([error, tag]) => [(error as Error).message, tag])).toEqual(
    expect.arrayContaining([
      ['no approvals', 'OobSDKWrapper#checkSDK'],
      ['no tags', 'setupSocle#TagCommander.initTagCommander'],
    ]),
  );
});
