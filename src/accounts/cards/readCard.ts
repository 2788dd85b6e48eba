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

/** What the bank leaves out, or writes as null, costs itself alone: the card can still be locked and opposed. */
export const readCard = ({ donnees, ...answer }: Written<CardDetailAnswer>): CardDetailAnswer => {
  const card = withTexts(withoutNulls<Card>(donnees));
  // Only a plain no makes it a new one.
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

/** An amount is its text and its currency. */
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
