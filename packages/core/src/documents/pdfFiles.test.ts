/*
 * Checks that a PDF opens only after a complete and still wanted download, and what is left in
 * `PDF_DIR` afterwards. `fetch` is replaced for each case through `answer`, and `openPdf` is a spy
 * that opens nothing, while the file functions are called as usual. Failures reach no caller, so
 * the tests look at the calls of `open` and at the content of the folder.
 */
import { files } from '@zq/platform';
import { RequestServiceBase } from '../transport';
import { getFilenameFromHeaders, getMimeFromHeaders } from './headers';
import { PDF_DIR, fetchAndOpenPdfFile, isPdfFile, saveAndOpenPdfFile } from './pdfFiles';

const open = jest.spyOn(files, 'openPdf').mockResolvedValue();
/**
 * Builds a new `Response` for each request, because a body can be read only once.
 */
const answer = (status: number, type: string) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response('%PDF-1.7', { status, headers: { 'content-type': type } }));
beforeEach(() => jest.clearAllMocks());

test('a PDF opens from a folder that contains no other file', async () => {
  answer(200, 'application/octet-stream');
  await fetchAndOpenPdfFile('https://bank.test/a.pdf', { 'Accept-Language': 'fr' }, 'RIB.pdf');
  // Without a name, the file gets the default one with the time in milliseconds, hence the 13
  // digits below.
  await fetchAndOpenPdfFile('https://bank.test/b.pdf', {});
  expect(open.mock.calls[0]).toEqual([`${PDF_DIR}/RIB.pdf`]);
  expect(open.mock.calls[1][0]).toMatch(/\/pdfs\/Documents_\d{13}\.pdf$/);
  // Two files were downloaded, but the folder is emptied before each download, so one remains.
  expect(await files.list(PDF_DIR)).toHaveLength(1);
});

test.each([
  ['an error page', () => answer(500, 'application/pdf')],
  ['a demand to sign in', () => answer(200, 'application/json;charset=utf-8')],
  ['a web page', () => answer(200, 'text/html')],
  ['a lost connection', () => jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'))],
])('opens nothing after %s', async (_, prepare) => {
  prepare();
  await fetchAndOpenPdfFile('https://bank.test/a.pdf', {});
  expect(open).not.toHaveBeenCalled();
  expect(await files.list(PDF_DIR)).toEqual([]);
});

test.each([
  ['the session has ended', () => RequestServiceBase.abortAll(), () => true],
  ['nobody wants it any more', () => {}, () => false],
])('a downloaded PDF is deleted and does not open if %s', async (_, leave, isWanted) => {
  answer(200, 'application/pdf');
  // Not awaited yet, so that `leave` runs while the download is under way. The session check was
  // already created when the call was made.
  const end = fetchAndOpenPdfFile('https://bank.test/a.pdf', {}, 'RIB.pdf', isWanted);
  leave();
  await end;
  expect(open).not.toHaveBeenCalled();
  expect(await files.list(PDF_DIR)).toEqual([]);
});

test('only the newest document opens if the customer presses again before the first one is there', async () => {
  answer(200, 'application/pdf');
  const names = ['mars.pdf', 'avril.pdf'];
  // Both calls start before either download ends. The second aborts the signal of the first, whose
  // file must neither open nor remain.
  await Promise.all(names.map((name) => fetchAndOpenPdfFile(`https://bank.test/${name}`, {}, name)));
  expect(open.mock.calls).toEqual([[`${PDF_DIR}/avril.pdf`]]);
  expect(await files.list(PDF_DIR)).toEqual(['avril.pdf']);
});

test('a PDF that the application already has is saved and opened', async () => {
  await saveAndOpenPdfFile(`${PDF_DIR}/carte.pdf`, btoa('%PDF'));
  expect(open).toHaveBeenCalledWith(`${PDF_DIR}/carte.pdf`);
  expect(await files.readBase64(`${PDF_DIR}/carte.pdf`)).toBe(btoa('%PDF'));
});

// The first dot followed by letters or digits and then "?", "#", a backslash or the end decides.
// In "/a.b/rib.pdf#page=2" a slash follows "b", so the search goes on to "pdf". In "a.b?c.pdf" it
// stops at "b".
test.each([
  ['/a/rib.pdf', true],
  ['/a/rib.pdf?id=4', true],
  ['/a.b/rib.pdf#page=2', true],
  ['/a/rib.PDF', false],
  ['a.b?c.pdf', false],
  [undefined, false],
])('%s is a PDF: %s', (url, isPdf) => expect(isPdfFile(url)).toBe(isPdf));

// The name is what follows the last slash or backslash within the quotes. For ".." only dots
// remain, and "inline" has no quotes, so both give undefined.
test.each([
  ['attachment; filename="Relevé ? de ? mars.pdf"', 'Relevé _ de ? mars.pdf'],
  ['attachment; filename="../../databases/app.db"', 'app.db'],
  ['attachment; filename=".."', undefined],
  ['inline', undefined],
])('%s suggests the file name %s', (disposition, name) =>
  expect(getFilenameFromHeaders({ 'Content-Disposition': disposition })).toBe(name),
);

test.each([
  ['application/pdf;charset=UTF-8', 'application/pdf'],
  ['image/png', 'image/png'],
  ['', undefined],
])('the content type "%s" names the file type %s', (type, mimeType) =>
  expect(getMimeFromHeaders({ 'Content-Type': type })).toBe(mimeType),
);
