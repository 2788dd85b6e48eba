import type { Written } from '@zq/core';
import type {
  Card,
  CardAmount,
  CardDetailAnswer,
  CardListAnswer,
  Ceilings,
  CeilingsAnswer,
  ListedCard,
  NamedCard,
} from './model';

/**
 * Reads the details of a card. A missing field doesn't affect the others, so the card can always be locked or
 * blocked.
 */
export const readCard = ({ donnees, ...answer }: Written<CardDetailAnswer>): CardDetailAnswer => {
  const card = withTexts(withoutNulls<Card>(donnees));
  // Only `false` marks a new card. A missing value doesn't.
  return { ...answer, donnees: { ...card, activee: card.activee ?? true } };
};

export const readCards = ({ donnees, ...answer }: Written<CardListAnswer>): CardListAnswer => ({
  ...answer,
  donnees: withoutNulls<ListedCard[]>(donnees ?? []).map(withTexts),
});

export const readCeilings = ({ donnees, ...answer }: Written<CeilingsAnswer>): CeilingsAnswer => ({
  ...answer,
  donnees: Object.fromEntries(Object.entries(withoutNulls<Ceilings>(donnees)).filter(isTold)) as Ceilings,
});

/** False for an amount without its text or its currency. */
const isTold = ([name, value]: [string, unknown]): boolean => {
  const { formattedValeurMontant, devise } = value as Partial<CardAmount>;
  return !name.startsWith('montant') || !!(formattedValeurMontant && devise?.symbole);
};

const withTexts = <Shown extends NamedCard>(card: Shown): Shown => ({
  ...card,
  typeCarte: { ...card.typeCarte, id: card.typeCarte?.id ?? '', libelle: card.typeCarte?.libelle ?? '' },
  numeroCarteLastDigits: card.numeroCarteLastDigits ?? '',
  numeroCompteLastDigits: card.numeroCompteLastDigits ?? '',
});

const withoutNulls = <Value>(value: Written<Value>): Value => {
  if (Array.isArray(value)) {
    return value.filter((member) => member !== null).map(withoutNulls) as Value;
  }
  return typeof value === 'object' && value !== null
    ? (Object.fromEntries(
        Object.entries(value).flatMap(([name, member]) =>
          member === null ? [] : [[name, withoutNulls(member)]],
        ),
      ) as Value)
    : (value as Value);
};
