import { received } from '../received';
import { toBase64 } from './toBase64';
import type { Files } from './types';

/** Files of the current page. Browsers give us no disk. */
const kept = new Map<string, Blob>();

const read = (path: string): Blob => {
  const file = kept.get(path);
  if (!file) {
    throw new Error(`There is no file "${path}"`);
  }
  return file;
};

const MINUTE_IN_MS = 60_000;

export const files: Files = {
  cacheFolder: '/cache',
  pagePhotoFolder: undefined,
  download: async ({ url, headers, path, signal }) => {
    const answer = await fetch(url, { headers, credentials: 'include', signal });
    kept.set(path, await answer.blob());
    return { status: answer.status, headers: Object.fromEntries(answer.headers) };
  },
  // A file from a picker has an address of its own.
  readBase64: async (path) =>
    toBase64(path.startsWith('blob:') ? await (await fetch(path)).blob() : read(path)),
  write: async (path, data, encoding) => {
    const octets = encoding === 'base64' ? Uint8Array.from(atob(data), (sign) => sign.charCodeAt(0)) : data;
    kept.set(path, new Blob([octets]));
  },
  exists: async (path) => kept.has(path),
  remove: async (path) => void kept.delete(path),
  list: async (folder) =>
    [...kept.keys()]
      .filter((path) => path.startsWith(`${folder}/`))
      .map((path) => path.slice(folder.length + 1)),
  openPdf: async (path) => {
    const file = new Blob([read(path)], { type: 'application/pdf' });
    const name = path.split('/').at(-1) ?? '';
    received.openedDocuments.push({ name, size: file.size });
    const address = URL.createObjectURL(file);
    // A browser may block this page as an advertisement, because it opens late. The file is then saved
    // instead.
    if (!window.open(address, '_blank')) {
      Object.assign(document.createElement('a'), { href: address, download: name }).click();
    }
    setTimeout(() => URL.revokeObjectURL(address), MINUTE_IN_MS);
  },
  addToDownloads: async () => {},
};
