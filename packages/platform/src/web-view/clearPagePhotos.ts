import { files } from '../files/files';

/**
 * What a customer takes a photo of in a page's own file field stays with the application, since nobody tells when the
 * page has sent it.
 */
export const clearPagePhotos = async (): Promise<void> => {
  const { pagePhotoFolder } = files;
  const names = pagePhotoFolder ? await files.list(pagePhotoFolder).catch(() => []) : [];
  // The folder of the customer's downloads lies there, too.
  const photos = names.filter((name) => /^(?:image|video)-.*\.(?:jpg|mp4)$/.test(name));
  await Promise.all(photos.map((name) => files.remove(`${pagePhotoFolder}/${name}`).catch(() => {})));
};
