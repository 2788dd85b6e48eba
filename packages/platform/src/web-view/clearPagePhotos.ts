import { emptyFolder } from '../files/emptyFolder';
import { files } from '../files/files';

/**
 * Deletes the photos and videos that the customer took for the file field of a page. The application keeps
 * them, because nothing reports when the page has sent them. The same folder contains the customer's
 * downloads, which stay.
 */
export const clearPagePhotos = async (): Promise<void> => {
  if (files.pagePhotoFolder) {
    await emptyFolder(files.pagePhotoFolder, (name) => /^(?:image|video)-.*\.(?:jpg|mp4)$/.test(name));
  }
};
