import { files } from '../files/files';
import { clearPagePhotos } from '../web-view/clearPagePhotos';
import { filePickers } from './filePickers';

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
  await Promise.all(['/page/image-12.jpg', '/page/video-3.mp4', '/page/Download/image-1.jpg'].map(write));
  await clearPagePhotos();
  expect(await files.list('/page')).toEqual(['Download/image-1.jpg']);
});
