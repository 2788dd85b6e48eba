/*
 * Checks the type that picked photos are given, and that two clean-ups delete no more than they
 * should. For the clean-ups, `write` first places files through the shared `files` object, and
 * `list` then shows what is left.
 */
import * as imagePicker from 'expo-image-picker';
import { files } from '../files/files';
import { clearPagePhotos } from '../web-view/clearPagePhotos';
import { filePickers } from './filePickers';

jest.mock('expo-image-picker');

test('calls a photo a JPEG, because the phone converts it, even if the phone names the type of the original', async () => {
  const asset = { uri: 'file:///1.heic', width: 1, height: 1, base64: '/9j/', mimeType: 'image/heic' };
  jest.mocked(imagePicker.launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  expect(await filePickers.pickPhoto()).toEqual({ base64: '/9j/', mimeType: 'image/jpeg' });
});

const write = (path: string) => files.write(path, 'content', 'utf8');

test('deletes the copies that the pickers made, but no files of the customer', async () => {
  await write('/cache/ImagePicker/1.jpg');
  await write('/cache/DocumentPicker/passport.pdf');
  await write('/photos/1.jpg');
  await filePickers.clearCopies();
  expect([await files.list('/cache'), await files.list('/photos')]).toEqual([[], ['1.jpg']]);
});

test('deletes the photos that were taken for a page, but no downloads', async () => {
  jest.replaceProperty(files, 'pagePhotoFolder', '/page');
  // `list` returns nested files by their relative path, here "Download/image-1.jpg". A filter that
  // accepted "image-1.jpg" anywhere in a name would therefore delete a download too.
  await Promise.all(['/page/image-12.jpg', '/page/video-3.mp4', '/page/Download/image-1.jpg'].map(write));
  await clearPagePhotos();
  expect(await files.list('/page')).toEqual(['Download/image-1.jpg']);
});
