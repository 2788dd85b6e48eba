import { getDocumentAsync } from 'expo-document-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { emptyFolder } from '../files/emptyFolder';
import { files } from '../files/files';
import type { FilePickers, PickedImage } from './types';

export const filePickers: FilePickers = {
  pickPhoto: async () => toImage(await launchImageLibraryAsync(PHOTO)),
  takePhoto: async () => toImage(await launchCameraAsync(PHOTO)),
  pickDocument: async (mimeTypes) => {
    const { assets } = await getDocumentAsync({ type: [...mimeTypes] });
    return assets?.[0];
  },
  clearCopies: async () => {
    await Promise.all(COPIES.map((folder) => emptyFolder(`${files.cacheFolder}/${folder}`)));
  },
};

/** Folders in the application's cache, in which the libraries put their copies. */
const COPIES = ['ImagePicker', 'DocumentPicker'];

/** Half of the quality is enough to read a letter, and takes a quarter of the bytes. */
const PHOTO: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.5, base64: true };

/**
 * Returns the picked photo. At this quality, Android and iOS turn each photo into a JPEG, but name the type of
 * the original, such as "image/heic" (expo/expo#48005).
 */
const toImage = ({ canceled, assets }: ImagePickerResult): PickedImage | undefined =>
  canceled ? undefined : { base64: assets[0]?.base64 ?? undefined, mimeType: 'image/jpeg' };
