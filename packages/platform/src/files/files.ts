import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import type { Files } from './types';

const { fs } = BlobUtil;

export const files: Files = {
  cacheFolder: fs.dirs.CacheDir,
  downloadFolder: fs.dirs.DownloadDir,
  pagePhotoFolder: Platform.OS === 'android' ? fs.dirs.SDCardDir : undefined,
  download: async ({ url, headers, path }) => {
    const answer = await BlobUtil.config({ path }).fetch('GET', url, headers);
    const { status, headers: received } = answer.info();
    return { status, headers: received as Record<string, string> };
  },
  readBase64: (path) => fs.readFile(path, 'base64') as Promise<string>,
  write: async (path, data, encoding) => {
    await fs.writeFile(path, data, encoding);
  },
  copy: async (path, newPath) => {
    await fs.cp(path, newPath);
  },
  exists: (path) => fs.exists(path),
  remove: (path) => fs.unlink(path),
  list: (folder) => fs.ls(folder),
  openPdf: async (path) => {
    await (Platform.OS === 'ios'
      ? // By its older name, the library calls its preview so.
        BlobUtil.ios.openDocument(path)
      : BlobUtil.android.actionViewIntent(path, 'application/pdf'));
  },
  addToDownloads: ({ path, name, mimeType }) =>
    BlobUtil.android.addCompleteDownload({
      title: name,
      description: name,
      mime: mimeType,
      path,
      showNotification: true,
    }),
};
