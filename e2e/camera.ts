import type { Page } from '@playwright/test';
import { drawCode } from '../sandbox/wero/drawCode';

declare global {
  // eslint-disable-next-line no-var
  var showToCamera: (picture: string | null) => Promise<void>;
}

/**
 * Adds a camera to the page. It sees what the journey holds before it. Call this before the application
 * starts.
 */
export const giveCamera = (page: Page) =>
  page.addInitScript(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    const sight = canvas.getContext('2d')!;
    let shown: HTMLImageElement | null = null;
    globalThis.showToCamera = async (picture) => {
      const image = new Image();
      if (picture) {
        image.src = picture;
        await image.decode();
      }
      shown = picture ? image : null;
    };
    const draw = () => {
      sight.fillStyle = 'white';
      sight.fillRect(0, 0, 640, 480);
      if (shown) {
        sight.drawImage(shown, 140, 60, 360, 360);
      }
    };
    Object.defineProperty(navigator, 'mediaDevices', {
      value: {
        getUserMedia: async () => {
          // A canvas that doesn't change sends no pictures.
          setInterval(draw, 100);
          return canvas.captureStream(10);
        },
      },
    });
  });

/** Holds the QR code of a text, a picture of the bank, or nothing before the camera. */
export const holdBefore = (page: Page, code: { text: string } | { picture: string } | null) =>
  page.evaluate(
    (picture) => globalThis.showToCamera(picture),
    code && ('text' in code ? drawCode(code.text) : code.picture),
  );
