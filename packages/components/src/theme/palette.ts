/** Colours of the application. Components should use them by name instead of a colour of their own. */
export const palette = {
  // Brand red
  redZQPrimary: '#e9041e',
  // Reds
  red400: '#ee3b45',
  red500: '#f80116',
  red900: '#cf313a',
  darkRed: '#AA020B',
  // Text faces
  faceWhite: '#ffffff',
  faceMain: '#010035',
  faceMedium: '#747374',
  faceStrong: '#545454',
  faceDark: '#000000',
  primaryBlack: '#000000',
  // Greys
  grey100: '#F1F1FA',
  grey300: '#f6f6f6',
  grey400: '#efefef',
  grey450: '#c7c7c7',
  grey500: '#020202',
  grey550: '#545454',
  grey600: '#333333',
  grey650: '#010035',
  grayFont1: '#545454',
  grayFont2: '#747374',
  grayBackground200: '#fbfbfb',
  grayBackground400: '#F4F5F6',
  // Blues
  blueGrey: '#b8b8cc',
  blueDark: '#01003c',
  secondaryBlue: '#616899',
  frenchBlue: '#0072bb',
  lightBlue50: '#e1f5fe',
  // Status
  statusSuccess: '#29873D',
  statusInformation: '#0072B9',
  statusWarning: '#D77C09',
  statusError: '#DC0117',
  validate: '#3ac596',
  information: '#4ebaca',
  warning: '#f5a623',
  warningBackground: '#fef7e6',
  error: '#f80116',
  positive: '#29873d',
  negative: '#000000',
  green50: '#e6f4e9',
  // Overlays
  blackOpaque: 'rgba(0, 0, 0, 0.4)',
  whiteOpaque: 'rgba(255, 255, 255, 0.6)',
  greyOpaque: 'rgba(140, 140, 140, 0.3)',
  // Product families
  pelagio: '#007a87',
  bourse: '#15262d',
  bourse100: '#2c3e45',
  bourse200: '#63828b',
  jovix: '#15262d',
  jovix100: '#ffa749',
  jovix200: '#9a3dae',
  jovix300: '#6829b3',
  patrimoineDark: '#000000',
  gestionConseil: '#007a87',
  gestionDeleguee: '#3D436F',
  // Feature colours
  gaugeColor: '#29873D',
  toastSuccess: '#29873D',
  toastError: '#DC0117',
  purple: '#9F2D62',
  weroYellow: '#FFF48D',
} as const;

/**
 * Accepts the names of the colours, not their values: `red400` fits, but `#ee3b45` does not.
 * Removing or renaming a key therefore shows up as a type error wherever the old name is used with
 * this type. Several names share one colour, such as `faceDark`, `primaryBlack` and `negative`, so
 * a name can't be found from its value, and changing one leaves the others as they are. Equal
 * colours can also differ as text: `statusSuccess` ends in a capital D, `positive` in a small one.
 */
export type PaletteColor = keyof typeof palette;
