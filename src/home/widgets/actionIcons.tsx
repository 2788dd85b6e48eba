/*
 * Makes the icons of the action tiles as components without props, each with a fixed picture and
 * size. `drawing` turns path data into a picture, and `icon` wraps such a picture, or the name of
 * a built-in one, in a component. This happens once, when the module loads, so the components keep
 * their identity between renders and React doesn't mount them anew.
 */
import { Icon, palette, type Picture } from '@zq/components';
import type { ComponentType } from 'react';
import { jovixWordmark } from '../promotions/jovixWordmark';

const drawing = (viewBox: string, ...paths: string[]): Picture => ({
  viewBox,
  color: palette.primaryBlack,
  shapes: paths.map((d) => ['path', { d }]),
});

const adviser = drawing(
  '0 0 32 32',
  'M13 16a5.5 5.5 0 1 0 0-11 5.5 5.5 0 0 0 0 11z',
  'M3 28v-2a6 6 0 0 1 6-6h8a6 6 0 0 1 6 6v2',
  'M25 4.5c.5 3 1.5 4 4.5 4.5-3 .5-4 1.5-4.5 4.5-.5-3-1.5-4-4.5-4.5 3-.5 4-1.5 4.5-4.5z',
);

const house = drawing(
  '0 0 28 29',
  'M2 13L14 3l12 10',
  'M5 11v15h18V11',
  'M17.5 14.5a4 4 0 1 0 0 6.5',
  'M10 16.7h5M10 19h5',
);

const arbitrage = drawing(
  '0 0 32 32',
  'M4 14A12.5 12.5 0 0 1 26 8.5',
  'M26.5 3v6h-6',
  'M28 18A12.5 12.5 0 0 1 6 23.5',
  'M5.5 29v-6h6',
  'M12 10v6M9 13h6',
  'M17 19.5h6',
);

const coins = drawing(
  '0 0 21 28',
  'M2 18.5c0-1.4 2.5-2.5 5.5-2.5s5.5 1.1 5.5 2.5S10.5 21 7.5 21 2 19.9 2 18.5z',
  'M2 18.5V25c0 1.4 2.5 2.5 5.5 2.5S13 26.4 13 25v-6.5',
  'M2 21.8c0 1.4 2.5 2.5 5.5 2.5s5.5-1.1 5.5-2.5',
  'M3 11l5-5 4 3.5 7-7',
  'M14 2h5.5v5.5',
);

const footprint = drawing('0 0 35 35', 'M6 24C4 13 12 5 30 5c0 17-8 25-19 24', 'M5 31c3-8 8-13 16-17');

/**
 * Without a height, the icon is square: `icon(footprint, 35)` gives 35 by 35, and a call without
 * sizes gives 32 by 32.
 */
const icon = (name: Picture | 'ico_insurance' | 'ico_loans', width = 32, height = width): ComponentType => {
  const ActionIcon = () => <Icon name={name} style={{ width, height }} />;
  return ActionIcon;
};

export const InsuranceIcon = icon('ico_insurance');
export const LoansIcon = icon('ico_loans');
export const AdviserIcon = icon(adviser);
/**
 * Same size as the view box of the drawing, 28 by 29, so one unit of a path is one unit on the
 * screen.
 */
export const WealthIcon = icon(house, 28, 29);
export const ArbitrageIcon = icon(arbitrage);
export const StockExchangeIcon = icon(coins, 21, 28);
export const TeenCardIcon = icon(jovixWordmark, 42, 14);
export const CarbonIcon = icon(footprint, 35);
