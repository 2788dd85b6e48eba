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
    // The corner changes its colour with each new sight, to tell when the application sees it.
    let corner = 'white';
    const draw = () => {
      sight.fillStyle = 'white';
      sight.fillRect(0, 0, 640, 480);
      sight.fillStyle = corner;
      sight.fillRect(0, 0, 40, 40);
      if (shown) {
        sight.drawImage(shown, 140, 60, 360, 360);
      }
    };
    const isSeen = () => {
      const video = document.querySelector('video');
      if (!video?.videoWidth) {
        return true;
      }
      const pixel = Object.assign(document.createElement('canvas'), { width: 1, height: 1 }).getContext(
        '2d',
      )!;
      pixel.drawImage(video, 10, 10, 20, 20, 0, 0, 1, 1);
      return pixel.getImageData(0, 0, 1, 1).data[0] > 127 === (corner === 'white');
    };
    globalThis.showToCamera = async (picture) => {
      const image = new Image();
      if (picture) {
        image.src = picture;
        await image.decode();
      }
      shown = picture ? image : null;
      corner = corner === 'white' ? 'black' : 'white';
      draw();
      while (!isSeen()) {
        await new Promise((resolve) => setTimeout(resolve, 20));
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

/**
 * Holds the QR code of a text, a picture of the bank, or nothing before the camera. An open scanner has seen
 * it when this ends.
 */
export const holdBefore = (page: Page, code: { text: string } | { picture: string } | null) =>
  page.evaluate(
    (picture) => globalThis.showToCamera(picture),
    code && ('text' in code ? drawCode(code.text) : code.picture),
  );
