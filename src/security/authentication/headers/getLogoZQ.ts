import type { ImageSourcePropType } from 'react-native';

type Logo = () => ImageSourcePropType;

/**
 * Logos of the regional banks, by the code that comes with a sign-in. Each is a function,
 * so that only one loads.
 */
const regionalLogos = new Map<string, Logo>([
  ['01', () => require('./logos/alsace.png')],
  ['02', () => require('./logos/aquitaine.png')],
  ['03', () => require('./logos/auvergne.png')],
  ['04', () => require('./logos/bourgogne.png')],
  ['05', () => require('./logos/bretagne.png')],
  ['06', () => require('./logos/flandre.png')],
  ['07', () => require('./logos/languedoc.png')],
  ['08', () => require('./logos/lorraine.png')],
  ['09', () => require('./logos/normandie.png')],
  ['10', () => require('./logos/picardie.png')],
  ['11', () => require('./logos/provence.png')],
]);

const defaultLogo: Logo = () => require('./logos/default.png');
export const getPrivateBankingLogo: Logo = () => require('./logos/private-banking.png');

/** Returns the logo of a regional bank, or the default one if the code is missing or unknown. */
export const getLogoZQ = (brand?: string | null): ImageSourcePropType =>
  (regionalLogos.get(brand ?? '') ?? defaultLogo)();
