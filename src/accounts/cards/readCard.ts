import type {
  CardAmount,
  CardDetailAnswer,
  CardListAnswer,
  Ceilings,
  CeilingsAnswer,
  NamedCard,
} from './model';

/** What the bank leaves out, or writes as null, costs itself alone: the card can still be locked and opposed. */
export const readCard = ({ donnees, ...answer }: CardDetailAnswer): CardDetailAnswer => {
  const card = withTexts(withoutNulls(donnees));
  // Only a plain no makes it a new one.
  return { ...answer, donnees: { ...card, activee: card.activee ?? true } };
};

export const readCards = ({ donnees, ...answer }: CardListAnswer): CardListAnswer => ({
  ...answer,
  donnees: withoutNulls(donnees ?? []).map(withTexts),
});

export const readCeilings = ({ donnees, ...answer }: CeilingsAnswer): CeilingsAnswer => ({
  ...answer,
  donnees: Object.fromEntries(Object.entries(withoutNulls(donnees)).filter(isTold)) as Ceilings,
});

/** An amount is its text and its currency. */
const isTold = ([name, value]: [string, unknown]): boolean => {
  const { formattedValeurMontant, devise } = value as Partial<CardAmount>;
  return !name.startsWith('montant') || !!(formattedValeurMontant && devise?.symbole);
};

const withTexts = <Card extends NamedCard>(card: Card): Card => ({
  ...card,
  typeCarte: { ...card.typeCarte, id: card.typeCarte?.id ?? '', libelle: card.typeCarte?.libelle ?? '' },
  numeroCarteLastDigits: card.numeroCarteLastDigits ?? '',
  numeroCompteLastDigits: card.numeroCompteLastDigits ?? '',
});

const withoutNulls = <Value>(value: Value): Value => {
  if (Array.isArray(value)) {
    return value.filter((member) => member !== null).map(withoutNulls) as Value;
  }
  return typeof value === 'object' && value !== null
    ? (Object.fromEntries(
        Object.entries(value).flatMap(([name, member]) =>
          member === null ? [] : [[name, withoutNulls(member)]],
        ),
      ) as Value)
    : value;
};
