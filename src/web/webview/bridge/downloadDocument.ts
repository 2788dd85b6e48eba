/*
 * Downloads a document into a temporary file in the cache, checks the answer, and then adds the
 * file to the phone's downloads. Failures are thrown to the caller once the temporary file has
 * been dealt with.
 */
import {
  Fetcher,
  documentHeaders,
  getFilenameFromHeaders,
  getMimeFromHeaders,
  isDownloaded,
  tryUnlinkFile,
} from '@zq/core';
import { files, permissions, uuidv4 } from '@zq/platform';

/** Saves a document among the downloads of an Android phone. */
export const downloadDocumentService = async (url: string): Promise<void> => {
  // Without the permission it ends quietly, before anything is requested from the server.
  if ((await permissions.request('storageWrite', RATIONALE)) !== 'granted') {
    return;
  }
  // The name is unique, because two downloads can run at the same time.
  const path = `${files.cacheFolder}/${uuidv4()}.tmp`;
  try {
    // The signal cancels the download when the session ends.
    const answer = await Fetcher.duringSession((signal) =>
      files.download({ url, headers: documentHeaders(), path, signal }),
    );
    const mimeType = getMimeFromHeaders(answer.headers);
    if (!mimeType) {
      throw new Error('File mime not found in headers. downloadFile aboarded');
    }
    const name = getFilenameFromHeaders(answer.headers);
    if (!name) {
      throw new Error('File name not find in headers. downloadFile aboarded');
    }
    // Must come before the file is registered: an answer with status 403, or a web page in place
    // of the document, would otherwise land among the downloads.
    if (!isDownloaded(answer, name)) {
      throw new Error(`The document came with status ${answer.status} as ${mimeType}`);
    }
    await files.addToDownloads({ path, name, mimeType });
  } finally {
    // Runs after a success too, because the downloads have their own copy by then.
    await tryUnlinkFile(path);
  }
};

const RATIONALE = {
  title: 'Permission de sauvegarder dans votre stockage',
  message: "Z'Idade a besoin d'accéder à votre stockage pour sauvegarder la pièce jointe.",
  buttonNeutral: 'Me demander plus tards',
  buttonNegative: 'Annuler',
  buttonPositive: 'OK',
};
