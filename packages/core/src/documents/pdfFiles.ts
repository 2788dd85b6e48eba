import { emptyFolder, files } from '@zq/platform';
import { rememberCustomer } from '../transport';
import { isDownloaded } from './isDownloaded';

/** Holds the one PDF that was opened last, until its customer leaves. */
export const PDF_DIR = `${files.cacheFolder}/pdfs`;

/**
 * Downloads a PDF and shows it, unless its customer has gone meanwhile or wants it no more. When it does not arrive,
 * nothing opens and nothing is said.
 */
export const fetchAndOpenPdfFile = async (
  url: string,
  headers: Record<string, string>,
  fileName = `Documents_${Date.now()}.pdf`,
  isWanted: () => boolean = () => true,
): Promise<void> => {
  const path = `${PDF_DIR}/${fileName}`;
  const isCustomerThere = rememberCustomer();
  try {
    await clearOldPdfFiles();
    const answer = await files.download({ url, headers, path });
    if (isDownloaded(answer, 'document.pdf') && isCustomerThere() && isWanted()) {
      await files.openPdf(path);
    } else {
      await tryUnlinkFile(path);
    }
  } catch {
    // The customer sees that nothing opened.
  }
};

/** Shows a PDF that the application holds already. */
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
    // As above.
  }
};

export const clearOldPdfFiles = (): Promise<void> => emptyFolder(PDF_DIR);

export const tryUnlinkFile = async (path: string): Promise<void> => {
  if (await files.exists(path)) {
    await files.remove(path);
  }
};

/** Looks at the first ending in the address: "releve.pdf?id=4" is a PDF, "releve.do?file=a.pdf" is not. */
export const isPdfFile = (url?: string): boolean =>
  /\.([a-z\d]+)(?=[\\?#]|$)/i.exec(url ?? '')?.[1] === 'pdf';
