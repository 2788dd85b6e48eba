/*
 * Turns bank names into round icons made of vector shapes. Each entry of a table of initials
 * becomes a row with a ground colour and a function that returns its shapes: a disc first, then
 * the letters as white strokes on top of it. Two more rows carry a drawing instead of letters. All
 * rows end up in one record, keyed by icon name.
 */
import type { Row } from '../icons/library';
import type { Shape } from '../icons/shapes';
import { palette } from '../theme/palette';

/** Other banks appear with these initials instead of their logos. */
const initials = {
  'credit-agricole': 'CA',
  ag2r: 'AG',
  agipi: 'AG',
  allianz: 'AL',
  altaprofits: 'AL',
  americanexpress: 'AE',
  'amundi-asset': 'AA',
  'amundi-compte': 'AC',
  bcp: 'BCP',
  cgd: 'CB',
  caledonienne: 'BC',
  bnp: 'BNP',
  'credit-mutuel': 'CM',
  'banque-postale': 'BP',
  arkea: 'AR',
  hsbc: 'HSBC',
  lcl: 'LCL',
  natixis: 'NA',
  ing: 'ING',
  fortuneo: 'FO',
  'hello-bank': 'HB',
  'mona-banq': 'MO',
  axa: 'AXA',
  'bfor-bank': 'BB',
  'banque-populaire': 'BP',
  'caisse-epargne': 'CE',
  afer: 'AB',
  chalus: 'CH',
  'banque-de-france': 'BF',
  'banque-reunion': 'BR',
  'saint-pierre-miquelon': 'SP',
  'delubac-cie': 'DC',
  edel: 'ED',
  mma: 'MMA',
  palatine: 'PA',
  'saint-olive': 'SO',
  transatlantique: 'BT',
  barclays: 'BA',
  binck: 'BI',
  'bni-madagascar': 'BM',
  bpe: 'BPE',
  bpi: 'BP',
  bpost: 'BP',
  carrefour: 'CA',
  castorama: 'CA',
  cetelem: 'CE',
  cic: 'CIC',
  cif: 'CIF',
  cofinoga: 'CO',
  nickel: 'NI',
  creatis: 'CR',
  'credit-cooperatif': 'CC',
  'credit-foncier': 'CF',
  'credit-municipal': 'CM',
  'edmond-rothschild': 'ER',
  generali: 'GE',
  groupama: 'GR',
  hedios: 'HE',
  indosuez: 'IN',
  izettle: 'IZ',
  linxea: 'LI',
  macif: 'MA',
  macsf: 'MA',
  mutavie: 'MU',
  n26: 'N',
  oney: 'ON',
  paypal: 'PA',
  primonial: 'PR',
  psabank: 'PSA',
  rci: 'RCI',
  revolut: 'RE',
  'socram-bank': 'SB',
  sodexo: 'SO',
  sofinco: 'SO',
  ucb: 'UCB',
  ccf: 'CCF',
} as const;

/**
 * The keys of `initials` feed this union, so a bank added there becomes a valid icon name and gets
 * its icon too.
 */
export type BankIconName = `banks/${keyof typeof initials | 'default' | 'zorvan'}`;

/**
 * Colours go by position in `initials` and start again after the tenth: `credit-agricole` at index
 * 0 and `caledonienne` at index 10 share the first one. A bank inserted in the middle shifts the
 * colours of those after it.
 */
const GROUNDS = [
  palette.frenchBlue,
  palette.gestionDeleguee,
  palette.pelagio,
  palette.purple,
  palette.bourse,
  palette.jovix300,
  palette.statusSuccess,
  palette.secondaryBlue,
  palette.darkRed,
  palette.blueDark,
];

/**
 * `currentColor` leaves the colour open, so one disc can serve icons of different colours.
 */
const disc: Shape = ['circle', { cx: 12, cy: 12, r: 12, fill: 'currentColor', stroke: 'none' }];
const white = { stroke: palette.faceWhite };

// SVG path of each letter, 5 wide and 7 high. It starts at the letter's top left corner.
const LETTERS: Record<string, string> = {
  A: 'm0 7l2.5-7 2.5 7m-4.2-2.3h3.4',
  B: 'v7h2.8a1.8 1.8 0 0 0 0-3.6h-2.8m2.4 0a1.7 1.7 0 0 0 0-3.4h-2.4',
  C: 'm4.7 1.3a2.6 3.5 0 1 0 0 4.4',
  D: 'v7h1.8a3.2 3.5 0 0 0 0-7z',
  E: 'm4.5 0h-4.5v7h4.5m-4.5-3.5h3.8',
  F: 'm4.5 0h-4.5v7m0-3.5h3.8',
  G: 'm4.6 1.3a2.6 3.5 0 1 0 .2 4.2v-1.7h-2',
  H: 'v7m0-3.5h4.6m0-3.5v7',
  I: 'm2.3 0v7',
  L: 'v7h4.2',
  M: 'm0 7v-7l2.5 4 2.5-4v7',
  N: 'm0 7v-7l4.6 7v-7',
  O: 'm2.5 0a2.5 3.5 0 1 0 .01 0z',
  P: 'm0 7v-7h2.6a2 2 0 0 1 0 4h-2.6',
  R: 'm0 7v-7h2.6a1.9 1.9 0 0 1 0 3.8h-2.6m2.4 0l2.3 3.2',
  S: 'm4.5 1.1c-1.1-1.5-4.1-1.4-4.1.7 0 2.3 4.3 1.1 4.3 3.4 0 2.2-3.3 2.3-4.7.7',
  T: 'h5m-2.5 0v7',
  U: 'v4.6a2.4 2.4 0 0 0 4.8 0v-4.6',
  X: 'l4.6 7m0-7l-4.6 7',
  Z: 'h4.6l-4.6 7h4.6',
};

/**
 * Letters start 7 units apart, 5 for the letter and 2 for the gap, and the last gap is dropped.
 * `CA` is 12 wide and keeps its scale of 1; `BNP` is 19 wide and shrinks by 16/19 to fit in the
 * disc. Half the scaled size is taken from 12 to centre the text. Each character needs an entry in
 * `LETTERS`, or the word `undefined` lands in the path.
 */
const write = (text: string): Shape => {
  const width = text.length * 7 - 2;
  const scale = Math.min(1, 16 / width);
  return [
    'path',
    {
      ...white,
      d: Array.from(text, (letter, index) => `M${index * 7} 0${LETTERS[letter]}`).join(''),
      transform: `translate(${12 - (width / 2) * scale} ${12 - 3.5 * scale}) scale(${scale})`,
      strokeWidth: 1.4,
    },
  ];
};

/**
 * The cast restores the exact keys, which `Object.fromEntries` widens to `string`.
 */
const initialsIcons = Object.fromEntries(
  Object.entries(initials).map(([bank, text], index): [string, Row] => [
    `banks/${bank}`,
    { shapes: () => [disc, write(text)], color: GROUNDS[index % GROUNDS.length] },
  ]),
) as Record<`banks/${keyof typeof initials}`, Row>;

export const bankIcons: Record<BankIconName, Row> = {
  ...initialsIcons,
  'banks/default': {
    shapes: () => [
      disc,
      ['path', { ...white, d: 'M6.5 10L12 6.5 17.5 10zM8 12v4M12 12v4M16 12v4M6.5 18h11', strokeWidth: 1.4 }],
    ],
    color: palette.grayFont2,
  },
  'banks/zorvan': {
    // The last stroke ends at 20.3, 21.1, about 12.3 from the centre, so it runs out to the rim of
    // the disc.
    shapes: () => [disc, ['path', { ...white, d: 'M6 7.8h6.5L7 16.3h7l6.3 4.8', strokeWidth: 2.6 }]],
    color: palette.redZQPrimary,
  },
};
