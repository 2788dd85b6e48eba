import type { NamedCard } from './model';

/** Anybody can write a link: of the card that it names, the texts alone are kept. */
export const readNamedCard = (card?: NamedCard): NamedCard | undefined =>
  card && { ...textsOf(card), typeCarte: card.typeCarte && textsOf(card.typeCarte) };

const textsOf = <Fields extends object>(record: Fields): Fields =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => typeof value === 'string')) as Fields;
