import { Share } from 'react-native';
import { openWindows } from '../system-window/openWindows';
import { files } from './files';

const mockPreview = jest.fn();
jest.unmock('./files');
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: {} },
  ios: { openDocument: (path: string) => mockPreview(path) },
}));

test('an iPhone shows a PDF, and shares it where a window would hide what it shows', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  const close = openWindows.add();
  await files.openPdf('/cache/Relevé de mars.pdf');
  expect(share).toHaveBeenCalledWith({ url: 'file:///cache/Relev%C3%A9%20de%20mars.pdf' });
  expect(mockPreview).not.toHaveBeenCalled();

  close();
  await files.openPdf('/cache/rib.pdf');
  expect(mockPreview).toHaveBeenCalledWith('/cache/rib.pdf');
  expect(share).toHaveBeenCalledTimes(1);
});
