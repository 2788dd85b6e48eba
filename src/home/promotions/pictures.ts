import { palette, type Picture } from '@zq/components';

/**
 * Creates a picture that lies behind the text of an offer, at the right edge of its tile and as high as the
 * tile.
 */
const background = (color: string, shapes: Picture['shapes']): Picture => ({
  viewBox: '0 0 160 120',
  color,
  shapes,
});

const area = (d: string, opacity: number): Picture['shapes'][number] => [
  'path',
  { d, fill: 'currentColor', stroke: 'none', opacity },
];

/** Hills with the sun above. */
export const pelagioPicture = background(palette.pelagio, [
  area('M0 120C44 76 88 92 160 28v92z', 0.1),
  area('M40 120c34-38 66-22 120-62v62z', 0.14),
  area('M80 120c22-22 48-14 80-34v34z', 0.2),
  ['circle', { cx: 112, cy: 24, r: 12, fill: 'currentColor', stroke: 'none', opacity: 0.16 }],
]);

/** Compass on a background that makes the white button stand out. */
export const delegatedManagementPicture = background(palette.gestionDeleguee, [
  area('M30 120C40 60 84 66 104 0h56v120z', 0.14),
  area('M52 120C62 70 104 70 120 0h40v120z', 1),
  ['circle', { cx: 134, cy: 34, r: 17, stroke: palette.faceWhite, strokeWidth: 3, opacity: 0.7 }],
  ['path', { d: 'M142 26l-5 11-11 5 5-11z', fill: palette.faceWhite, stroke: 'none', opacity: 0.9 }],
]);

/** Street at night, dark enough to make the white button stand out. */
export const wealthPicture = background(palette.patrimoineDark, [
  area('M0 120V74l20-16 20 16v46z', 0.5),
  area('M34 120V40h38v80z', 0.65),
  area('M66 120V62l26-20 26 20v58z', 0.8),
  area('M112 120V24h48v96z', 0.9),
  [
    'path',
    {
      d: 'M44 52h6M56 52h6M44 64h6M86 64h12M122 36h8M138 36h8M122 48h8M138 48h8',
      stroke: palette.warning,
      strokeWidth: 4,
    },
  ],
]);

/** Price chart of a share. */
export const stockExchangePicture = background(palette.faceWhite, [
  ['path', { d: 'M34 120V88M62 120V70M90 120V80M118 120V48M146 120V30', strokeWidth: 14, opacity: 0.14 }],
  ['path', { d: 'M24 74l36-28 28 14 52-44', strokeWidth: 4, opacity: 0.5 }],
  ['path', { d: 'M124 15h17v16', strokeWidth: 4, opacity: 0.5 }],
]);
