import { emptyFolder } from '../files/emptyFolder';
import { files } from '../files/files';

/**
 * What a customer takes a photo of in a page's own file field stays with the application, since nobody tells when the
 * page has sent it. The folder of their downloads lies there, too.
 */
export const clearPagePhotos = async (): Promise<void> => {
  if (files.pagePhotoFolder) {
    await emptyFolder(files.pagePhotoFolder, (name) => /^(?:image|video)-.*\.(?:jpg|mp4)$/.test(name));
  }
};
