import type { ImageSourcePropType } from 'react-native';

type Picture = () => ImageSourcePropType;

/** Pictures of the bank's own cards, by the name of the product and by its code in the list of accounts. */
const cards = new Map<string, Picture>(
  (
    [
      ['VISA_CLASSIC', 'CARTE_CBV', () => require('./images/classic.png')],
      ['VISA_PREMIER', 'CARTE_CVP', () => require('./images/premier.png')],
      ['VISA_INFINITE', 'CARTE_INF', () => require('./images/infinite.png')],
      ['VISA_FLUVIA', 'CARTE_FLV', () => require('./images/credit.png')],
      ['VPAY', 'CARTE_VPAY', () => require('./images/vpay.png')],
      ['MASTERCARD_CLASSIC', 'CARTE_MCC', () => require('./images/standard.png')],
      ['MASTERCARD_GOLD', 'CARTE_MCG', () => require('./images/gold.png')],
      ['CIRRUS', 'CARTE_CIRRUS', () => require('./images/travel.png')],
      ['RETRAIT', 'CARTE_RETRAIT', () => require('./images/cash.png')],
      ['RETRAIT_PLUS', 'CARTE_RETRAIT_PLUS', () => require('./images/cash-plus.png')],
      ['COMPTE_ACCESS', 'CARTE_COMPTE_ACCESS_ZORVAN', () => require('./images/youth.png')],
      ['LUMERIS', 'CARTE_LUMERIS', () => require('./images/offer.png')],
    ] as const
  ).flatMap(([product, code, picture]) => [
    [product, picture],
    [code, picture],
  ]),
);

/** Pictures of the sister bank's cards. They don't depend on the type of debit. */
const sisterCards = new Map<string, Picture>([
  ['visa_classic', () => require('./images/partner-classic.png')],
  ['visa_classic_credit', () => require('./images/partner-classic-credit.png')],
  ['visa_premier', () => require('./images/partner-premier.png')],
  ['visa_premier_credit', () => require('./images/partner-premier-credit.png')],
  ['visa_platinum', () => require('./images/partner-platinum.png')],
  ['visa_platinum_credit', () => require('./images/partner-platinum.png')],
  ['visa_infinite', () => require('./images/partner-infinite.png')],
  ['visa_electron', () => require('./images/partner-electron.png')],
  ['privatif_retrait_interne', () => require('./images/partner-cash.png')],
]);

/**
 * Returns the picture of a card in the list of accounts, or undefined if there is none. If the sister bank
 * has a code for the card, only that code counts.
 */
export const getCardImage = (
  productGroup: string,
  sisterCode?: string | null,
): ImageSourcePropType | undefined =>
  (sisterCode ? sisterCards.get(toSisterProduct(sisterCode)) : cards.get(productGroup))?.();

/** Removes the type of debit from the bank's code and corrects misspelled names. */
const toSisterProduct = (code: string) =>
  code
    .replace(/_d[di]$/, '')
    .replace('platinium', 'platinum')
    .replace('inifinite', 'infinite');
