/*
 * Runs the native `files` on a replaced blob library: a set of paths plays the disk, `mockTask`
 * plays the running download, and the other mocks record what the system was asked to do. Paths
 * stay in `mockDisk` from one case to the next, so the two Android versions must copy to different
 * folders.
 */
import { Platform, Share } from 'react-native';
import { openWindows } from '../system-window/openWindows';
import { files } from './files';

const mockPreview = jest.fn();
jest.unmock('./files');
const mockDisk = new Set<string>();
const mockShare = jest.fn();
const mockAnnounce = jest.fn();
const mockConfigure = jest.fn();
// Jest moves this call above the imports, so the factory runs before `mockDisk` and the other
// constants have values. They may only be read inside functions, which run later.
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { DownloadDir: '/own', LegacyDownloadDir: '/shared' },
    exists: async (path: string) => mockDisk.has(path),
    cp: async (_path: string, newPath: string) => mockDisk.add(newPath),
  },
  ios: { openDocument: (path: string) => mockPreview(path) },
  android: { addCompleteDownload: async ({ path }: { path: string }) => mockAnnounce(path) },
  MediaCollection: {
    copyToMediaStore: async ({ name }: { name: string }, kind: string) => mockShare(kind, name),
  },
  config: (settings: object) => {
    mockConfigure(settings);
    return { fetch: () => mockTask };
  },
}));

/**
 * Task that the next `fetch` returns. `files.download` fetches before its first `await`, so each
 * download gets the task that was set just before it.
 */
let mockTask: object;

test('an iPhone shows a PDF, or shares it if an open window would hide it', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  const close = openWindows.add();
  await files.openPdf('/cache/Relevé de mars.pdf');
  expect(share).toHaveBeenCalledWith({ url: 'file:///cache/Relev%C3%A9%20de%20mars.pdf' });
  expect(mockPreview).not.toHaveBeenCalled();

  close();
  await files.openPdf('/cache/rib.pdf');
  expect(mockPreview).toHaveBeenCalledWith('/cache/rib.pdf');
  expect(share).toHaveBeenCalledTimes(1);
});

/** Starts a download of which nothing arrives until `arrive` is called. */
const startDownload = (signal: AbortSignal) => {
  const progress = { arrive: () => {} };
  let end: (error: Error) => void = () => {};
  // Rejects the task, since `files.download` would otherwise wait forever. `end` is read only when
  // this runs, and by then the promise below has put its `reject` there.
  const cancel = jest.fn(() => end(new Error('canceled')));
  mockTask = Object.assign(new Promise((_resolve, reject) => (end = reject)), {
    // `listen` is the function that restarts the time limit, so calling `arrive` has the effect of
    // new data.
    progress: (_interval: object, listen: () => void) => (progress.arrive = listen),
    cancel,
  });
  const url = 'https://bank.test/a.pdf';
  return { download: files.download({ url, headers: {}, path: '/cache/a.pdf', signal }), progress, cancel };
};

test.each([
  ['Android tries the next address of a server after ten seconds', 'android', { timeout: 10_000 }],
  ['an iPhone sets no limit, which would end slow downloads', 'ios', {}],
] as const)('%s', async (_, system, limits) => {
  jest.replaceProperty(Platform, 'OS', system);
  const { download, cancel } = startDownload(new AbortController().signal);
  // Only the settings matter here. Ending the download also clears its timer of a minute.
  cancel();
  await expect(download).rejects.toThrow('canceled');
  expect(mockConfigure).toHaveBeenLastCalledWith({ path: '/cache/a.pdf', ...limits });
});

test('a download can take long, but is cancelled if nothing arrives for a minute', async () => {
  jest.useFakeTimers();
  const { download, progress, cancel } = startDownload(new AbortController().signal);
  // Five waits of 50 seconds make 250, well over the limit of 60, but each arrival starts the
  // count again. The 60 silent seconds after the loop then reach it.
  for (let part = 0; part < 5; part++) {
    jest.advanceTimersByTime(50_000);
    progress.arrive();
  }
  expect(cancel).not.toHaveBeenCalled();
  jest.advanceTimersByTime(60_000);
  await expect(download).rejects.toThrow('canceled');
  jest.useRealTimers();
});

test('a download is cancelled if its session ends, even before it starts', async () => {
  const session = new AbortController();
  const early = startDownload(session.signal).download;
  session.abort();
  await expect(early).rejects.toThrow('canceled');
  // A signal that has already aborted sends no further event, so this one depends on the check of
  // `signal.aborted`.
  await expect(startDownload(session.signal).download).rejects.toThrow('canceled');
});

test.each([
  // These phones share one folder, and the library would write over a file of the same name.
  ['Android 9', 28, [], ['/shared/mars.pdf', '/shared/mars (1).pdf']],
  [
    'Android 10',
    29,
    [
      ['Download', 'mars.pdf'],
      ['Download', 'mars.pdf'],
    ],
    ['/own/mars.pdf', '/own/mars (1).pdf'],
  ],
])(
  "%s keeps a document among the phone's downloads, and its notification opens it",
  async (_, version, shared, announced) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    // The whole lists of calls are compared below, so those of the previous row must go.
    mockShare.mockClear();
    mockAnnounce.mockClear();
    const file = { path: '/cache/a.tmp', name: 'mars.pdf', mimeType: 'application/pdf' };
    await files.addToDownloads(file);
    // The first copy is now in `mockDisk`, so this one becomes "mars (1).pdf". The media store is
    // given the plain name both times.
    await files.addToDownloads(file);
    expect(mockShare.mock.calls).toEqual(shared);
    expect(mockAnnounce.mock.calls.flat()).toEqual(announced);
  },
);
