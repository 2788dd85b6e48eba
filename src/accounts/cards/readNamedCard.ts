import type { NamedCard } from './model';

/**
 * Returns the card that a link or a push names. Only its texts are kept, because anybody can write a link. A
 * push can send a number, which becomes a text.
 */
export const readNamedCard = (card?: NamedCard): NamedCard | undefined =>
  card && { ...textsOf(card), typeCarte: card.typeCarte && textsOf(card.typeCarte) };

const textsOf = <Fields extends object>(record: Fields): Fields =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, value]) =>
      ['string', 'number'].includes(typeof value) ? [[name, String(value)]] : [],
    ),
  ) as Fields;
