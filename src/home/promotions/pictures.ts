import { palette, type Picture } from '@zq/components';

/** What stands behind the texts of an offer, at the right edge of its tile. */
const background = (color: string, shapes: Picture['shapes']): Picture => ({
  viewBox: '0 0 120 120',
  color,
  shapes,
});

/** Three funds that one hand steers. */
export const pelagioPicture = background(palette.pelagio, [
  ['path', { d: 'M0 120C30 70 62 88 120 34V120z', fill: 'currentColor', stroke: 'none', opacity: 0.1 }],
  ['path', { d: 'M28 120C52 84 80 98 120 62V120z', fill: 'currentColor', stroke: 'none', opacity: 0.14 }],
  ['path', { d: 'M56 120c16-20 38-14 64-32v32z', fill: 'currentColor', stroke: 'none', opacity: 0.2 }],
  ['circle', { cx: 88, cy: 26, r: 10, fill: 'currentColor', stroke: 'none', opacity: 0.16 }],
]);

/** A compass. */
export const delegatedManagementPicture = background(palette.gestionDeleguee, [
  ['circle', { cx: 84, cy: 58, r: 50, fill: 'currentColor', stroke: 'none', opacity: 0.08 }],
  ['circle', { cx: 84, cy: 58, r: 36, fill: 'currentColor', stroke: 'none', opacity: 0.1 }],
  ['path', { d: 'M102 40L90 64 66 76l12-24z', fill: 'currentColor', stroke: 'none', opacity: 0.24 }],
]);

/** Houses and what stands beside them, dark enough for the white button before them. */
export const wealthPicture = background(palette.patrimoineDark, [
  ['path', { d: 'M20 120V66l22-18 22 18v54z', fill: 'currentColor', stroke: 'none', opacity: 0.55 }],
  ['path', { d: 'M56 120V30h34v90z', fill: 'currentColor', stroke: 'none', opacity: 0.7 }],
  ['path', { d: 'M82 120V54l19-14 19 14v66z', fill: 'currentColor', stroke: 'none', opacity: 0.85 }],
  [
    'path',
    { d: 'M65 42h5M76 42h5M65 54h5M76 54h5M65 66h5M97 62h8', stroke: palette.warning, strokeWidth: 4 },
  ],
]);

/** The course of a share. */
export const stockExchangePicture = background(palette.faceWhite, [
  ['path', { d: 'M20 104V78M44 104V64M68 104V72M92 104V44', strokeWidth: 12, opacity: 0.14 }],
  ['path', { d: 'M14 66l28-24 24 14 40-38', strokeWidth: 4, opacity: 0.5 }],
  ['path', { d: 'M90 16h17v17', strokeWidth: 4, opacity: 0.5 }],
]);
