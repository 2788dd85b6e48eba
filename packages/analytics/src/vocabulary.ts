/**
 * Holds the fixed texts for hits, channels, environments and page sections. `as const` keeps each
 * value as a literal type, so callers can accept exactly these texts instead of any string.
 */
export const HIT_TYPE = {
  SCREEN: 'screen',
  EVENT: 'event',
  IMP_AUTO_PROMO: 'imp_autopromo',
  CLIC_AUTO_PROMO: 'clic_autopromo',
  CLOSE_AUTO_PROMO: 'fermeture_autopromo',
  ERROR: 'error',
} as const;

export const ENV_CHANNEL = { REACT_NATIF: 'reactNatif', NATIF: 'natif', WEBVIEW: 'webview' } as const;

export const ENV_WORK = {
  PRODUCTION: 'production',
  PREPROD: 'preprod',
  RECETTE: 'recette',
  HOMOLOGATION: 'homologation',
  LOCAL: 'local',
} as const;

export const PAGE_SECTION = {
  ONE: '1',
  TWO: '2',
  THREE: '3',
  FOUR: '4',
  FIVE: '5',
  SIX: '6',
  SEVEN: '7',
  HEIGHT: '8',
  NINE: '9',
  FORTY_SIX: '46',
} as const;
