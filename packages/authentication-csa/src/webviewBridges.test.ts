/*
 * Compares the exact scripts that the bridge methods inject into a page: the refusals on an
 * iPhone, and both outcomes of the hash on Android. A fake webview records them.
 */
import { smsRetriever } from '@zq/platform';
import { Platform } from 'react-native';
import { webviewBridges } from './webviewBridges';

const injectJavaScript = jest.fn();
const call = { webview: { injectJavaScript } };
beforeEach(() => jest.clearAllMocks());
// Also puts back `Platform.OS` and `getAppHash`, so the Android test leaves nothing behind.
afterEach(() => jest.restoreAllMocks());

test('both methods fail on an iPhone', async () => {
  const hash = jest.spyOn(smsRetriever, 'getAppHash');
  await webviewBridges.getAppHash(call);
  webviewBridges.startSmsRetriever(call);
  expect(injectJavaScript.mock.calls).toEqual([
    ['callback_getAppHashFailure("iOS not supported");'],
    ['callback_startSmsRetrieverFailure("iOS not supported");'],
  ]);
  expect(hash).not.toHaveBeenCalled();
});

test('on Android, a page gets the hash, or the reason why there is none', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const hash = jest.spyOn(smsRetriever, 'getAppHash').mockResolvedValueOnce('FA+9qCX9VSu');
  await webviewBridges.getAppHash(call);
  // The quotes in this message must arrive escaped, or they would end the string in the injected
  // script.
  hash.mockRejectedValueOnce(new Error('no "signature"'));
  await webviewBridges.getAppHash(call);
  expect(injectJavaScript.mock.calls).toEqual([
    ['callback_getAppHashSuccess("FA+9qCX9VSu");'],
    [String.raw`callback_getAppHashFailure("no \"signature\"");`],
  ]);
});
