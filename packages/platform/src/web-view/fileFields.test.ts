/*
 * Runs the file fields against a fake view that only records scripts: `watch` injects one if
 * Android still lacks the camera permission, and `answer` takes the message that this script would
 * post.
 */
import { Platform } from 'react-native';
import { permissions } from '../permissions/permissions';
import { fileFieldsOf } from './fileFields';

const startPage = (system: 'ios' | 'android') => {
  jest.replaceProperty(Platform, 'OS', system);
  const injectJavaScript = jest.fn<void, [string]>();
  return { injectJavaScript, ...fileFieldsOf({ current: { injectJavaScript } as never }) };
};

test("Android asks for the camera at the first press on a page's field for photos, then opens the field", async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  const { injectJavaScript, watch, answer } = startPage('android');
  await watch();
  // The expected message is read from the injected script, so the test doesn't depend on its
  // wording.
  const [, wanted] = /postMessage\('(\w+)'\)/.exec(injectJavaScript.mock.lastCall![0])!;
  // False lets WebView pass a message on to `onMessage`, so the page's other messages must not be
  // swallowed.
  expect(answer('{"method":"selectionnerImage"}')).toBe(false);
  expect(request).not.toHaveBeenCalled();

  expect(answer(wanted)).toBe(true);
  // Lets promise callbacks that are already waiting run before the checks.
  await Promise.resolve();
  expect(request).toHaveBeenCalledWith('camera');
  expect(injectJavaScript).toHaveBeenLastCalledWith('openFileField(); true;');
});

test.each([
  ['ios', 'denied'],
  ['android', 'granted'],
] as const)('on %s, with the camera %s, file fields open without a question', async (system, status) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  const { injectJavaScript, watch } = startPage(system);
  await watch();
  expect(injectJavaScript).not.toHaveBeenCalled();
});
