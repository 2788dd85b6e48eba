import { filePickers } from '@zq/platform';
import type { BridgeCall } from './BridgeCall';
import { callPage } from './callPage';
import { extensions } from './extensions';
import { pickAFile } from './pickAFile';

type Selection = {
  /** The sources that the page accepts. */
  parameters: unknown;
  cancellable?: boolean;
  webview: BridgeCall['webview'];
  /** True if the page has a callback of its own for a photo that was just taken. */
  needEventPriseDeVue?: boolean;
};

/** Sends a page the file that the customer chooses. Sends nothing if they choose none. */
export const selectMediaFile = async ({
  parameters,
  cancellable = true,
  webview,
  needEventPriseDeVue = false,
}: Selection): Promise<void> => {
  try {
    const file = await pickAFile(readSources(parameters), cancellable);
    if (file) {
      const isPhotoEvent = needEventPriseDeVue && file.isPriseDeVue;
      callPage(
        webview,
        isPhotoEvent ? 'priseDeVueSuccess' : 'recupererImageSuccess',
        file.fileBase64,
        extensionOf(file.mimeType),
      );
    }
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    // Pages can listen to either callback, whichever method they have called.
    callPage(webview, 'recupererImageEchec', message);
    callPage(webview, 'priseDeVueEchec', message);
  } finally {
    void filePickers.clearCopies();
  }
};

/** Returns the sources that a page names. A page without a choice sends an empty record. */
const readSources = (parameters: unknown): string[] => {
  if (Array.isArray(parameters)) {
    return parameters.map(String);
  }
  if (parameters && Object.keys(parameters).length > 0) {
    throw new Error('the sources are not a list');
  }
  return [];
};

const extensionOf = (mimeType?: string): string => {
  if (!mimeType) {
    throw new Error('no mime-type found');
  }
  const extension = extensions[mimeType.toLowerCase()];
  if (!extension) {
    throw new Error(`no valid extension found for mime-type: ${mimeType}`);
  }
  return extension;
};
