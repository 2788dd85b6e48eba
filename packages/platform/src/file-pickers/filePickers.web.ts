/*
 * Lets the customer pick files through a file field that is created for each request and never
 * added to the page. Photos are read into Base64 at once, while a document is passed on as a
 * `blob:` address, which `files.readBase64` can fetch later.
 */
import { toBase64 } from '../files/toBase64';
import type { FilePickers, PickedImage } from './types';

export const filePickers: FilePickers = {
  pickPhoto: async () => toImage(await pickFile('image/*')),
  takePhoto: async () => toImage(await pickFile('image/*', 'environment')),
  pickDocument: async (mimeTypes) => {
    const file = await pickFile(mimeTypes.join());
    return file && { uri: URL.createObjectURL(file), mimeType: file.type || undefined };
  },
  clearCopies: async () => {},
};

/** Opens the browser's dialog for files. With `capture`, the browser of a phone opens the camera. */
const pickFile = (accept: string, capture = ''): Promise<File | undefined> =>
  new Promise((resolve) => {
    const field = Object.assign(document.createElement('input'), { type: 'file', accept, capture });
    field.addEventListener('change', () => resolve(field.files?.[0]));
    // Without this, closing the dialog would leave the promise pending forever.
    field.addEventListener('cancel', () => resolve(undefined));
    field.click();
  });

const toImage = async (file?: File): Promise<PickedImage | undefined> =>
  file && { base64: await toBase64(file), mimeType: file.type || undefined };
