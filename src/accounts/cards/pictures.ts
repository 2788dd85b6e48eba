/*
 * Chooses the look of a card from its product and, for some cards, a code for a special picture.
 * `getCardImage` and `getEmbossingColorByCardTypeId` take the same two values but read separate
 * tables, so nothing ties the colour of the texts to the picture behind them. Whoever adds or
 * replaces a picture has to check the colour lists as well. The filter for the catalogue depends
 * on the product alone.
 */
import type { ParagraphProps } from '@zq/components';
import type { ImageSourcePropType } from 'react-native';
import { CardCodeVisuel, CardTypeId } from './model';
import { hasOptionVisuelPro } from './rules';

/**
 * A function and not the image itself, so that `require` runs only for the picture that is shown
 * and not for the whole table at import. Each path has to be a literal, because the bundler
 * resolves images when it builds the app.
 */
type Picture = () => ImageSourcePropType;

/**
 * Short names for the tables below. A product has to be added here before a table can use its bare
 * name.
 */
const {
  MASTERCARD_BUSINESS_ESSENTIELLE_DD,
  MASTERCARD_BUSINESS_ESSENTIELLE_DI,
  MASTERCARD_BUSINESS_EXECUTIVE_DD,
  MASTERCARD_BUSINESS_EXECUTIVE_DI,
  MASTERCARD_BUSINESS_PREMIUM_DD,
  MASTERCARD_BUSINESS_PREMIUM_DI,
  MASTERCARD_BUSINESS_SOLUTION,
  MASTERCARD_CLASSIQUE,
  MASTERCARD_GOLD,
  PREMIER_VISA,
  PRIVATIF_RETRAIT_INTERNE,
  RETRAIT_CLASSIQUE,
  RETRAIT_TOVANE,
  VISA_BUSINESS,
  VISA_CLASSIC_CREDIT_DD,
  VISA_CLASSIC_CREDIT_DI,
  VISA_CLASSIC_DD,
  VISA_CLASSIC_DI,
  VISA_CLASSIQUE,
  VISA_ELECTRON,
  VISA_FLUVIA,
  VISA_GOLD_BUSINESS,
  VISA_INFINITE,
  VISA_INFINITE_DD,
  VISA_INFINITE_DI,
  VISA_PINDRO,
  VISA_PLATINUM_CREDIT_DD,
  VISA_PLATINUM_CREDIT_DI,
  VISA_PLATINUM_DD,
  VISA_PLATINUM_DI,
  VISA_PREMIER_CREDIT_DD,
  VISA_PREMIER_CREDIT_DI,
  VISA_PREMIER_DD,
  VISA_PREMIER_DI,
  VISA_SARVENA,
  VISA_SARVENA_MINEUR,
  VISA_SARVENA_MORVEL,
  VISA_SARVENA_SBB,
  VPAY,
  VPAY_BUSINESS,
  VPAY_BUSINESS_ASS,
  VPAY_BUSINESS_SBB,
  VPAY_BUSINESS_SBB_ASS,
  VPAY_MINEUR,
  VPAY_MORVEL,
  VPAY_SBB,
} = CardTypeId;

/**
 * Has a name because it serves twice: as the picture of one product, and as the fallback in
 * `getCardImage`.
 */
const standard: Picture = () => require('./images/standard.png');

/**
 * Pictures by product. The cards under an account have the same ones, which are listed in `getCardImage.ts`.
 */
const faces: [types: string[], picture: Picture][] = [
  [[MASTERCARD_CLASSIQUE], standard],
  [[MASTERCARD_GOLD], () => require('./images/gold.png')],
  [[PREMIER_VISA], () => require('./images/premier.png')],
  [[RETRAIT_CLASSIQUE], () => require('./images/cash.png')],
  [[RETRAIT_TOVANE], () => require('./images/travel.png')],
  [[VISA_FLUVIA], () => require('./images/credit.png')],
  [[VISA_CLASSIQUE], () => require('./images/classic.png')],
  [
    [VISA_SARVENA, VISA_SARVENA_SBB, VISA_SARVENA_MORVEL, VISA_SARVENA_MINEUR],
    () => require('./images/youth.png'),
  ],
  [[VISA_INFINITE], () => require('./images/infinite.png')],
  [[VISA_PINDRO], () => require('./images/pindro.png')],
  [[VPAY, VPAY_SBB, VPAY_MORVEL, VPAY_MINEUR], () => require('./images/vpay.png')],
  [
    [VISA_BUSINESS, VPAY_BUSINESS, VPAY_BUSINESS_ASS, VPAY_BUSINESS_SBB, VPAY_BUSINESS_SBB_ASS],
    () => require('./images/business.png'),
  ],
  [[VISA_GOLD_BUSINESS], () => require('./images/business-gold.png')],
  [[VISA_ELECTRON], () => require('./images/partner-electron.png')],
  [[VISA_CLASSIC_DD, VISA_CLASSIC_DI], () => require('./images/partner-classic.png')],
  [[VISA_CLASSIC_CREDIT_DD, VISA_CLASSIC_CREDIT_DI], () => require('./images/partner-classic-credit.png')],
  [[VISA_PREMIER_DD, VISA_PREMIER_DI], () => require('./images/partner-premier.png')],
  [[VISA_PREMIER_CREDIT_DD, VISA_PREMIER_CREDIT_DI], () => require('./images/partner-premier-credit.png')],
  [
    [VISA_PLATINUM_DD, VISA_PLATINUM_DI, VISA_PLATINUM_CREDIT_DD, VISA_PLATINUM_CREDIT_DI],
    () => require('./images/partner-platinum.png'),
  ],
  [[VISA_INFINITE_DD, VISA_INFINITE_DI], () => require('./images/partner-infinite.png')],
  [[PRIVATIF_RETRAIT_INTERNE], () => require('./images/partner-cash.png')],
  [[MASTERCARD_BUSINESS_SOLUTION], () => require('./images/company-solution.png')],
  [
    [MASTERCARD_BUSINESS_ESSENTIELLE_DD, MASTERCARD_BUSINESS_ESSENTIELLE_DI],
    () => require('./images/company-essential.png'),
  ],
  [
    [MASTERCARD_BUSINESS_PREMIUM_DD, MASTERCARD_BUSINESS_PREMIUM_DI],
    () => require('./images/company-premium.png'),
  ],
  [
    [MASTERCARD_BUSINESS_EXECUTIVE_DD, MASTERCARD_BUSINESS_EXECUTIVE_DI],
    () => require('./images/company-executive.png'),
  ],
];

/**
 * Special pictures by `codeVisuel`. The images named `partner-*` aren't among them: they belong to
 * products and are listed in `faces`.
 */
const partnerFaces: Partial<Record<string, Picture>> = {
  [CardCodeVisuel.OPTION_BUSINESS_CLASS]: () => require('./images/business-class.png'),
  [CardCodeVisuel.OPTION_ESSORIA]: () => require('./images/business-essoria.png'),
  [CardCodeVisuel.OPTION_ESSORIA_GOLD]: () => require('./images/business-gold-essoria.png'),
  [CardCodeVisuel.OPTION_BREVAN]: () => require('./images/business-brevan.png'),
  [CardCodeVisuel.OPTION_BREVAN_GOLD]: () => require('./images/business-gold-brevan.png'),
};

/**
 * Returns the picture of a card from the card services. A special picture replaces that of the product. The
 * list of accounts has other codes for its cards, and `getCardImage.ts` a function of the same name for them.
 */
export const getCardImage = (cardTypeId: string, codeVisuel = ''): ImageSourcePropType => {
  // The code decides which table is read, and the tables aren't combined. VISA_GOLD_BUSINESS with
  // OPTION_BREVAN_GOLD gives business-gold-brevan.png, while a code that `hasOptionVisuelPro`
  // doesn't know leaves the product's business-gold.png. A known code without an entry in
  // `partnerFaces` would give the standard picture and not that of the product. In `faces` the
  // first match wins, so a product should be listed once.
  const picture = hasOptionVisuelPro(codeVisuel)
    ? partnerFaces[codeVisuel]
    : faces.find(([types]) => types.includes(cardTypeId))?.[1];
  // A product that isn't in `faces` gets the standard picture, so callers have an image even for a
  // product that the app doesn't know yet. The `require` runs here, once the choice is made.
  return (picture ?? standard)();
};

/** Products with a light picture, on which the texts are dark. */
const PALE: readonly string[] = [
  MASTERCARD_CLASSIQUE,
  MASTERCARD_GOLD,
  VISA_CLASSIQUE,
  PREMIER_VISA,
  VPAY,
  RETRAIT_CLASSIQUE,
  RETRAIT_TOVANE,
  VISA_PREMIER_DI,
  VISA_PREMIER_DD,
  PRIVATIF_RETRAIT_INTERNE,
  MASTERCARD_BUSINESS_PREMIUM_DD,
  MASTERCARD_BUSINESS_PREMIUM_DI,
  MASTERCARD_BUSINESS_EXECUTIVE_DD,
  MASTERCARD_BUSINESS_EXECUTIVE_DI,
];

/**
 * Special pictures on which VISA_GOLD_BUSINESS keeps its light texts. The colour function reads
 * this list for that product only. For example, OPTION_ESSORIA gives 'card', the dark colour, but
 * OPTION_ESSORIA_GOLD gives 'reverse', and so does the product without a code. For a product in
 * `PALE` the code doesn't matter, because that list is checked first.
 */
const DARK_BUSINESS_FACES: readonly string[] = [
  CardCodeVisuel.OPTION_BUSINESS_CLASS,
  CardCodeVisuel.OPTION_ESSORIA_GOLD,
  CardCodeVisuel.OPTION_BREVAN_GOLD,
];

/** Returns the colour of the number and the name on the picture. */
export const getEmbossingColorByCardTypeId = (
  cardTypeId: string,
  codeVisuel = '',
): Extract<ParagraphProps['kindColor'], 'card' | 'reverse'> =>
  PALE.includes(cardTypeId) ||
  (cardTypeId === VISA_GOLD_BUSINESS && codeVisuel !== '' && !DARK_BUSINESS_FACES.includes(codeVisuel))
    ? 'card'
    : 'reverse';

/**
 * Products without an entry give an empty filter. Variants aren't derived from their main product:
 * VISA_SARVENA gives 'cbsarvena', but VISA_SARVENA_SBB gives the empty text. A variant that should
 * have a filter needs its own entry.
 */
const collections: Partial<Record<string, string>> = {
  [VISA_CLASSIQUE]: 'visa',
  [PREMIER_VISA]: 'visapremier',
  [MASTERCARD_CLASSIQUE]: 'mastercard',
  [MASTERCARD_GOLD]: 'goldmastercard',
  [VISA_INFINITE]: 'visainfinite',
  [VISA_SARVENA]: 'cbsarvena',
};

/** Returns the word that filters the catalogue of pictures for a card. */
export const getCollectionFilterCardId = (cardTypeId: string): string => collections[cardTypeId] ?? '';
