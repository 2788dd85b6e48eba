import type { NamedCard } from './model';

/**
 * Returns the card that a link or a push names, with its texts alone: anybody can write a link. A push can name a card by
 * a number, which counts as a text.
 */
export const readNamedCard = (card?: NamedCard): NamedCard | undefined =>
  card && { ...textsOf(card), typeCarte: card.typeCarte && textsOf(card.typeCarte) };

const textsOf = <Fields extends object>(record: Fields): Fields =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, value]) =>
      ['string', 'number'].includes(typeof value) ? [[name, String(value)]] : [],
    ),
  ) as Fields;
