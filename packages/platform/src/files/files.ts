import { Platform, Share } from 'react-native';
import BlobUtil, { type FetchBlobResponse, type StatefulPromise } from 'react-native-blob-util';
import { openWindows } from '../system-window/openWindows';
import type { Files } from './types';

const { fs } = BlobUtil;

export const files: Files = {
  cacheFolder: fs.dirs.CacheDir,
  pagePhotoFolder: Platform.OS === 'android' ? fs.dirs.SDCardDir : undefined,
  download: async ({ url, headers, path, signal }) => {
    const limits = Platform.OS === 'android' ? { timeout: CONNECT_LIMIT_MS } : {};
    const task = BlobUtil.config({ path, ...limits }).fetch('GET', url, headers);
    const answer = await whileItArrives(task, signal);
    const { status, headers: received } = answer.info();
    return { status, headers: received as Record<string, string> };
  },
  readBase64: (path) => fs.readFile(path, 'base64') as Promise<string>,
  write: async (path, data, encoding) => {
    await fs.writeFile(path, data, encoding);
  },
  exists: (path) => fs.exists(path),
  remove: (path) => fs.unlink(path),
  list: (folder) => fs.ls(folder),
  openPdf: async (path) => {
    if (Platform.OS !== 'ios') {
      await BlobUtil.android.actionViewIntent(path, 'application/pdf');
    } else if (openWindows.areThere()) {
      // The preview would open below these windows, where nobody sees it. The share sheet opens above them.
      // It lets the customer save, print or open the document.
      await Share.share({ url: encodeURI(`file://${path}`) });
    } else {
      // Despite its name, this opens the preview.
      await BlobUtil.ios.openDocument(path);
    }
  },
  addToDownloads: async ({ path, name, mimeType }) => {
    const hasSharedFolder = Number(Platform.Version) < ANDROID_10;
    if (!hasSharedFolder) {
      await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', path);
    }
    // A notification needs a path. Since Android 10 the phone's downloads have none, so it opens a copy of
    // our own.
    const folder = hasSharedFolder ? fs.dirs.LegacyDownloadDir : fs.dirs.DownloadDir;
    const copy = await getNewFilePath(folder, name);
    await fs.cp(path, copy);
    await BlobUtil.android.addCompleteDownload({
      title: name,
      description: name,
      mime: mimeType,
      path: copy,
      showNotification: true,
    });
  },
};

/**
 * Time until Android tries the next address of a server. By default, the library waits for a minute, and the
 * download is cancelled then. On an iPhone, the same setting would end slow downloads.
 */
const CONNECT_LIMIT_MS = 10_000;

const ANDROID_10 = 29;

/** Returns a path for "mars.pdf" that no file has yet, for example that of "mars (1).pdf". */
const getNewFilePath = async (folder: string, name: string): Promise<string> => {
  const [, base = name, extension = ''] = /^(.+?)(\.[^.]*)?$/.exec(name) ?? [];
  let path = `${folder}/${name}`;
  for (let count = 1; await fs.exists(path); count++) {
    path = `${folder}/${base} (${count})${extension}`;
  }
  return path;
};

const PATIENCE_MS = 60_000;

/**
 * Cancels a download if `signal` aborts, or if nothing arrives for a minute. Android has no limit of its own,
 * so a download on a lost connection would never end. A large document may take longer.
 */
const whileItArrives = async (
  task: StatefulPromise<FetchBlobResponse>,
  signal: AbortSignal,
): Promise<FetchBlobResponse> => {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => void task.cancel();
  const wait = () => {
    clearTimeout(limit);
    limit = setTimeout(cancel, PATIENCE_MS);
  };
  wait();
  signal.addEventListener('abort', cancel);
  if (signal.aborted) {
    cancel();
  }
  void task.progress({ interval: 1_000 }, wait);
  try {
    return await task;
  } finally {
    clearTimeout(limit);
    signal.removeEventListener('abort', cancel);
  }
};
