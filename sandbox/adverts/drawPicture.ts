/*
 * Draws the PNG pictures of the adverts by name. Each pixel mixes two colours by its place from
 * left to right, and a ring in the end colour lies over this gradient. An unknown name gives
 * undefined instead of a picture.
 */
import { PNG } from 'pngjs';

type Look = { width: number; height: number; from: number[]; to: number[] };

const looks: { readonly [name: string]: Look } = {
  epargne: { width: 96, height: 96, from: [11, 110, 79], to: [120, 200, 160] },
  parrainage: { width: 1029, height: 360, from: [90, 20, 80], to: [230, 110, 90] },
  ruban: { width: 1236, height: 180, from: [10, 40, 110], to: [70, 150, 220] },
};

/** Returns a picture with a gradient and a ring, or undefined if the site has none with this name. */
export const drawPicture = (name: string): Buffer | undefined => {
  const look = looks[name];
  if (!look) {
    return undefined;
  }
  const { width, height, from, to } = look;
  const picture = new PNG({ width, height });
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      // Distances are in units of the height, so the ring stays round in wide pictures. With 96 by
      // 96, its centre is at (67.2, 48) and it lies between about 24 and 33.6 pixels from there.
      const distance = Math.hypot(x - width * 0.7, y - height / 2) / height;
      const share = Math.abs(distance - 0.3) < 0.05 ? 1 : x / width;
      const colour = from.map((part, index) => Math.round(part + (to[index] - part) * share));
      picture.data.set([...colour, 255], (y * width + x) * 4);
    }
  }
  return PNG.sync.write(picture);
};
