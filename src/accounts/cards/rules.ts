/*
 * Decides which options and actions a card offers, from its product, its status and a few of its
 * fields. The product rules are built once, at import, by `oneOf` and `noneOf`. The choice between
 * these two also settles what happens to a product that nobody has listed: `oneOf` refuses it and
 * `noneOf` accepts it. Functions that take a whole card combine such a rule with the card's state,
 * or test the state alone.
 */
import { CardCodeVisuel, CardStatus, CardTypeId, type Card } from './model';

const {
  CB_NATIONALE_BUSINESS,
  MASTERCARD_CLASSIQUE,
  MASTERCARD_GOLD,
  PREMIER_VISA,
  RETRAIT_CLASSIQUE,
  RETRAIT_TOVANE,
  VISA_BUSINESS,
  VISA_CLASSIQUE,
  VISA_FLUVIA,
  VISA_GOLD_BUSINESS,
  VISA_INFINITE,
  VISA_PINDRO,
  VISA_SARVENA,
  VISA_SARVENA_MINEUR,
  VISA_SARVENA_MORVEL,
  VISA_SARVENA_SBB,
  VPAY,
  VPAY_BUSINESS,
  VPAY_BUSINESS_ASS,
  VPAY_BUSINESS_SBB,
  VPAY_BUSINESS_SBB_ASS,
  VPAY_MORVEL,
  VPAY_SBB,
} = CardTypeId;

/**
 * The product may be missing, so a rule can be called before the card is known.
 */
type Rule = (typeId?: string) => boolean;

/** Returns a rule that is true for the listed products. An unknown product is in no list. */
const oneOf =
  (...types: string[]): Rule =>
  (typeId = '') =>
    types.includes(typeId);

/**
 * The opposite of `oneOf`, also for an unknown or missing product, for which it returns true. A
 * new product therefore gets these options until it is listed.
 */
const noneOf = (...types: string[]): Rule => {
  const isListed = oneOf(...types);
  return (typeId) => !isListed(typeId);
};

/**
 * Shared by four rules below, so a product added here changes the credit option, the guide, the
 * claims kit and the ceiling button together.
 */
const businessVPay = [VPAY_BUSINESS, VPAY_BUSINESS_ASS, VPAY_BUSINESS_SBB, VPAY_BUSINESS_SBB_ASS];

/**
 * Asks for the status alone, so that objects other than a complete card can be tested.
 */
type Stopped = Pick<Card, 'statutId'>;

export const isCardOpposed = ({ statutId }: Stopped): boolean => statutId === CardStatus.OPPOSED;
export const isCardCanceled = ({ statutId }: Stopped): boolean =>
  statutId === CardStatus.IMMEDIATE_CANCELLATION;

/**
 * True if the card is blocked, cancelled or locked. A card that waits for its cancellation or was renewed
 * still works.
 */
export const isCardDisabled = (card: Stopped & { verrouillee?: boolean }): boolean =>
  isCardOpposed(card) || isCardCanceled(card) || card.verrouillee === true;

const hasPalette = noneOf(
  RETRAIT_CLASSIQUE,
  RETRAIT_TOVANE,
  VISA_PINDRO,
  VPAY,
  VPAY_SBB,
  VPAY_MORVEL,
  VISA_SARVENA_SBB,
  VISA_SARVENA_MORVEL,
  VISA_SARVENA_MINEUR,
);
/**
 * The product and the state both count: a card whose product has the palette loses it while it is
 * locked, blocked or cancelled.
 */
export const isPaletteDisplayedByCard = (card: Card): boolean =>
  hasPalette(card.typeCarte.id) && !isCardDisabled(card);

const canSubscribe = oneOf(
  VISA_SARVENA_SBB,
  VISA_SARVENA_MORVEL,
  VISA_SARVENA,
  VISA_CLASSIQUE,
  PREMIER_VISA,
  VISA_INFINITE,
  MASTERCARD_CLASSIQUE,
  MASTERCARD_GOLD,
);
export const isSuscribeOptionByCard = ({ typeCarte }: Pick<Card, 'typeCarte'>): boolean =>
  canSubscribe(typeCarte.id);

export const hasOptionCredit = noneOf(
  RETRAIT_TOVANE,
  VISA_PINDRO,
  VISA_FLUVIA,
  VPAY,
  CB_NATIONALE_BUSINESS,
  VISA_BUSINESS,
  VISA_GOLD_BUSINESS,
  ...businessVPay,
  VISA_SARVENA_MINEUR,
  VISA_SARVENA_MORVEL,
  VISA_SARVENA_SBB,
  VISA_SARVENA,
);
export const hasSansContact = noneOf(VISA_FLUVIA, RETRAIT_TOVANE);
export const hasECarteBleue = noneOf(VISA_PINDRO, VISA_SARVENA_MINEUR);
export const hasOptionCryptoDynamiqueCollection = oneOf(VISA_BUSINESS, VISA_GOLD_BUSINESS);
export const hasOptionCollectionBusinessClass = oneOf(VISA_GOLD_BUSINESS);
export const isLinkGuideDisplayed = noneOf(RETRAIT_CLASSIQUE, ...businessVPay);
export const isKitReclamationDisplayed = oneOf(
  CB_NATIONALE_BUSINESS,
  VISA_BUSINESS,
  VISA_GOLD_BUSINESS,
  ...businessVPay,
);
export const hasOptionsCarte = noneOf(RETRAIT_CLASSIQUE);
export const hasParamCarte = noneOf(RETRAIT_CLASSIQUE, RETRAIT_TOVANE);
export const hasDeclarerVoyage = noneOf(RETRAIT_CLASSIQUE, RETRAIT_TOVANE, VISA_FLUVIA, VISA_SARVENA_SBB);
export const hasPaymentCeiling = noneOf(RETRAIT_CLASSIQUE, RETRAIT_TOVANE);

const canRaiseCeiling = noneOf(...businessVPay);
/**
 * Both conditions are needed. A business V PAY card has no button even if `facturable` is true.
 */
export const hasPaymentCeilingIncreaseButton = ({
  typeCarte,
  facturable,
}: Pick<Card, 'typeCarte' | 'facturable'>): boolean => canRaiseCeiling(typeCarte.id) && facturable;

export const isCardWithdrawalOnly = oneOf(RETRAIT_CLASSIQUE, RETRAIT_TOVANE);
/** True for a card that only works at the bank's own cash machines. */
export const isCardWithdrawalZQ = oneOf(RETRAIT_CLASSIQUE);

/**
 * The cast lets `includes` take any text, since the code of a card needn't be one of the known
 * ones.
 */
export const hasOptionVisuelPro = (codeVisuel = ''): boolean =>
  (Object.values(CardCodeVisuel) as string[]).includes(codeVisuel);

/** Returns the number in a French amount, such as "1 234,56", or 0 if there is none. */
export const formatStringToNumber = (text: string): number => {
  // "-1 234,56" becomes "1234.56" here, and the next line restores the sign. `\s` also matches the
  // non-breaking spaces that French amounts use between thousands.
  const digits = text.replace('-', '').replaceAll(/\s/g, '').replace(',', '.');
  // `parseFloat` stops at the first character that isn't part of the number, so a currency at the
  // end does no harm. `|| 0` replaces the NaN of a text without digits.
  return (text.startsWith('-') ? -1 : 1) * (Number.parseFloat(digits) || 0);
};
