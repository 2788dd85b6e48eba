import { emptyFolder, files } from '@zq/platform';
import { Fetcher, createSessionCheck } from '../transport';
import { isDownloaded } from './isDownloaded';

/** Folder of the last opened PDF. It is emptied when the session ends. */
export const PDF_DIR = `${files.cacheFolder}/pdfs`;

/** Aborts the latest download, so that only the newest document opens. */
let latest = new AbortController();

/**
 * Downloads a PDF and opens it. Opens nothing, and shows no message, if the download fails, if the session
 * has ended meanwhile, or if `isWanted` returns false. A newer call cancels the download, because customers
 * press again if nothing shows.
 */
export const fetchAndOpenPdfFile = async (
  url: string,
  headers: Record<string, string>,
  fileName = `Documents_${Date.now()}.pdf`,
  isWanted: () => boolean = () => true,
): Promise<void> => {
  const path = `${PDF_DIR}/${fileName}`;
  const isCustomerThere = createSessionCheck();
  latest.abort();
  latest = new AbortController();
  const { signal: replaced } = latest;
  try {
    await clearOldPdfFiles();
    const answer = await Fetcher.duringSession((signal) => files.download({ url, headers, path, signal }), {
      signal: replaced,
    });
    if (isDownloaded(answer, 'document.pdf') && isCustomerThere() && isWanted() && !replaced.aborted) {
      await files.openPdf(path);
    } else {
      await tryUnlinkFile(path);
    }
  } catch {
    // No message is needed, because the customer sees that nothing opened. A part of the file can be there.
    await tryUnlinkFile(path).catch(() => {});
  }
};

/** Saves and opens a PDF that the application already has. */
export const saveAndOpenPdfFile = async (
  path: string,
  data: string,
  encoding: 'base64' | 'utf8' = 'base64',
): Promise<void> => {
  try {
    await clearOldPdfFiles();
    await files.write(path, data, encoding);
    await files.openPdf(path);
  } catch {
    // No message is needed here either.
  }
};

export const clearOldPdfFiles = (): Promise<void> => emptyFolder(PDF_DIR);

export const tryUnlinkFile = async (path: string): Promise<void> => {
  if (await files.exists(path)) {
    await files.remove(path);
  }
};

/** True if an address leads to a PDF. "releve.pdf?id=4" does, "releve.do?file=a.pdf" doesn't. */
export const isPdfFile = (url?: string): boolean =>
  /\.([a-z\d]+)(?=[\\?#]|$)/i.exec(url ?? '')?.[1] === 'pdf';
