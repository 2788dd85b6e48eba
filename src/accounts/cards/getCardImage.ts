import type { ImageSourcePropType } from 'react-native';

type Picture = () => ImageSourcePropType;

/** The bank's own cards, each under the name of its product and under the code that comes with an account. */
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

/** A card of the sister bank looks the same whether it is debited at once or at the end of the month. */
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

/** The picture of a card, if there is one; a code of the sister bank counts alone. */
export const getCardImage = (
  productGroup: string,
  sisterCode?: string | null,
): ImageSourcePropType | undefined =>
  (sisterCode ? sisterCards.get(toSisterProduct(sisterCode)) : cards.get(productGroup))?.();

/** Some of the bank's codes are misspelled. */
const toSisterProduct = (code: string) =>
  code
    .replace(/_d[di]$/, '')
    .replace('platinium', 'platinum')
    .replace('inifinite', 'infinite');
