/*
 * Calls the file methods through a fake page, and checks the scripts that the page receives, the
 * dialogs that appear and the files that remain. The pickers, permissions and dialogs of the phone
 * are replaced before each test, with the permission granted and a file ready to be picked. A test
 * then changes only what it is about, and lists in `presses` the buttons for the dialogs it
 * expects.
 */
import { RequestServiceBase } from '@zq/core';
import { filePickers, files, permissions } from '@zq/platform';
import { Alert, Linking, Platform } from 'react-native';
import { createPage } from './callMethod';

/** Buttons that the customer presses in the next dialogs, and all dialogs so far as "title: buttons". */
let presses: string[] = [];
let dialogs: string[] = [];

beforeEach(() => {
  // Must come first, because it would also undo the replacements made below.
  jest.restoreAllMocks();
  presses = [];
  dialogs = [];
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons = []) => {
    dialogs.push(`${title}: ${buttons.map(({ text }) => text).join(', ')}`);
    // Each dialog takes one press from the front of the list, so the presses have to be in the
    // order of the dialogs. If no button has that text, nothing is pressed.
    const press = presses.shift();
    buttons.find(({ text }) => text === press)?.onPress?.();
  });
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(filePickers, 'pickPhoto').mockResolvedValue({ base64: 'PHOTO', mimeType: 'image/png' });
  jest.spyOn(filePickers, 'takePhoto').mockResolvedValue({ base64: 'NEW', mimeType: 'image/jpeg' });
  // Has no type on purpose, which the test of unknown types relies on.
  jest.spyOn(filePickers, 'pickDocument').mockResolvedValue({ uri: 'file:///a%20b.pdf' });
  jest.spyOn(files, 'readBase64').mockResolvedValue('DOCUMENT');
});

/**
 * Returns the scripts that the page was sent, in their order.
 */
const choose = async (name: 'selectionnerImage' | 'recupererImage' | 'priseDeVue', sources: unknown) => {
  const page = createPage();
  await page.call(name, sources);
  return page.answers;
};

const [CAMERA, DOCUMENT, LIBRARY] = ['Ouvrir appareil photo', 'Ouvrir un document', 'Ouvrir la galerie'];

// A single source opens at once, without a dialog. With more, the order of the buttons is fixed:
// "document" before "camera" still offers the camera first. The unknown "scanner" is left out, and
// an empty list offers all three sources.
test.each([
  [['CAMERA'], []],
  [['cameraRollWithCaptiva'], []],
  [
    ['document', 'camera'],
    [CAMERA, DOCUMENT],
  ],
  [
    ['document', 'cameraRoll'],
    [DOCUMENT, LIBRARY],
  ],
  [
    ['camera', 'cameraRoll', 'scanner'],
    [CAMERA, LIBRARY],
  ],
  [[], [CAMERA, DOCUMENT, LIBRARY]],
])('for the sources %j, offers %j', async (sources, offered) => {
  // Presses the first button offered, so that the call can end. Without a dialog the press is
  // never used.
  presses = [offered[0] ?? ''];
  await choose('selectionnerImage', sources);
  expect(dialogs).toEqual(
    offered.length > 0 ? [`Choisissez une option: ${[...offered, 'Annuler'].join(', ')}`] : [],
  );
});

test('reports a new photo as such only to the methods that expect it', async () => {
  presses = [CAMERA];
  // This call shows a dialog and uses up the only press. The next two have one source each, so
  // they need none.
  expect(await choose('recupererImage', {})).toEqual(['recupererImageSuccess("NEW", "jpg");']);
  expect(await choose('priseDeVue', {})).toEqual(['priseDeVueSuccess("NEW", "jpg");']);
  // `selectionnerImage` can report new photos as such, but this one comes from the library, so the
  // usual callback gets it.
  expect(await choose('selectionnerImage', ['cameraRoll'])).toEqual([
    'recupererImageSuccess("PHOTO", "png");',
  ]);
});

test('deletes the application’s copy of a chosen file', async () => {
  const clear = jest.spyOn(filePickers, 'clearCopies');
  await choose('selectionnerImage', ['document']);
  expect(clear).toHaveBeenCalledTimes(1);
});

test.each([
  ['reports a document of an unknown type', ['document'], 'no mime-type found'],
  ['reports sources that are not a list', { camera: 'true' }, 'the sources are not a list'],
])('%s as a failure in both callbacks', async (_, sources, message) => {
  expect(await choose('selectionnerImage', sources)).toEqual([
    `recupererImageEchec("${message}");`,
    `priseDeVueEchec("${message}");`,
  ]);
  // Neither case gets as far as a dialog: the first has a single source, the second fails before
  // any choice.
  expect(dialogs).toEqual([]);
});

test('returns the error of the camera, even with quotes in its text', async () => {
  const failure = Object.assign(new Error('no "back" camera'), { code: 'others' });
  jest.spyOn(filePickers, 'takePhoto').mockRejectedValue(failure);
  const [answer] = await choose('priseDeVue', {});
  // `String.raw` keeps the backslashes, which must be in the script itself. Without them the
  // quotes around "back" would end the text too early.
  expect(answer).toBe(
    String.raw`recupererImageEchec("launchCamera error: code=others, message=no \"back\" camera");`,
  );
});

test('sends no answer if the customer cancels', async () => {
  presses = ['Annuler'];
  expect(await choose('recupererImage', {})).toEqual([]);
  // The second way to cancel: the camera opens, but closes without a photo.
  jest.spyOn(filePickers, 'takePhoto').mockResolvedValue(undefined);
  expect(await choose('priseDeVue', {})).toEqual([]);
});

test('offers to open the phone’s settings if the camera is blocked', async () => {
  // A status of "denied" can still be asked about, so the request follows. Its answer "blocked" is
  // what leads to the dialog.
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  presses = ['OK'];
  expect(await choose('priseDeVue', {})).toEqual([]);
  expect(dialogs).toEqual(['Permissions: Annuler, OK']);
  expect(openSettings).toHaveBeenCalled();
});

describe('a download on Android', () => {
  beforeEach(() => {
    // The method does nothing on other systems. `restoreAllMocks` puts the real value back before
    // the next test.
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  });

  const download = async (headers: Record<string, string>, status = 200) => {
    jest.spyOn(files, 'download').mockImplementation(async ({ path }) => {
      // Really writes the file, so that a temporary copy left in the cache would show up in
      // `kept`.
      await files.write(path, 'content', 'utf8');
      return { status, headers };
    });
    const register = jest.spyOn(files, 'addToDownloads').mockResolvedValue();
    await createPage().call('downloadDocument', { url: '/releve' });
    const kept = await files.list(files.cacheFolder);
    // The name is undefined if the document was never added to the downloads.
    return { kept, registered: register.mock.calls[0]?.[0].name };
  };
  // The folder part "../" must not reach the phone's downloads, so "mars.pdf" is expected.
  const named = { 'Content-Disposition': 'attachment; filename="../mars.pdf"' };

  test('is saved among the phone’s downloads under its own name, without another copy', async () => {
    expect(await download({ 'Content-Type': 'application/pdf', ...named })).toEqual({
      kept: [],
      registered: 'mars.pdf',
    });
  });

  test('is cancelled when the session ends', async () => {
    const isCancelled = jest.fn();
    jest.spyOn(files, 'download').mockImplementation(async ({ signal }) => {
      // Ends the requests while the download is still running, so the signal must already be
      // aborted on the next line.
      RequestServiceBase.abortAll();
      isCancelled(signal.aborted);
      throw new Error('cancelled');
    });
    await createPage().call('downloadDocument', { url: '/releve' });
    expect(isCancelled).toHaveBeenCalledWith(true);
  });

  // Each row spoils one thing, and leaves the cache empty and the downloads untouched.
  test.each([
    ['without a type', named, 200],
    ['without a name', { 'content-type': 'application/pdf' }, 200],
    ['that the server refused', { 'content-type': 'application/pdf', ...named }, 403],
    ['that is a page', { 'content-type': 'text/html', ...named }, 200],
  ])('%s leaves nothing behind', async (_, headers, status) => {
    expect(await download(headers, status)).toEqual({ kept: [], registered: undefined });
  });
});
