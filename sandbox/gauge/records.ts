import { toAmount } from '../abm/records';
import { opaqueId, type Account } from '../accounts/Account';
import type { Card } from '../accounts/Card';
import { sumOf } from '../operations/Operation';
import { gaugeCardsOf, type Gauge } from './Gauge';

/** Returns what the gauge of an account shows. */
export const toGauge = (
  { low, high, lacksInstantBalance }: Gauge,
  { balance, planned, mobileId }: Account,
  card?: Card,
) => {
  const amount = toAmount(balance);
  const index = Math.round((balance - low * 100) / (high - low));
  return {
    ...(!lacksInstantBalance && { soldeCavInstantane: amount, indexCavInstantane: index }),
    soldeCav: amount,
    indexCav: index,
    encoursCompte: toAmount(sumOf(planned)),
    ...(card?.deferred && {
      encoursCarte: toAmount(sumOf(card.deferred.flatMap(({ purchases }) => purchases))),
    }),
    idPrestationTech: mobileId,
  };
};

const LAST_OPERATIONS = 5;

/**
 * Returns the latest operations, with the latest day at the end. On the same day, the latest operation comes
 * first.
 */
export const toLastOperations = ({ operations }: Account) =>
  operations
    .slice(0, LAST_OPERATIONS)
    .toSorted((one, other) => one.day.localeCompare(other.day))
    .map(({ day, amount }) => ({ date: day.replaceAll('-', ''), montant: toAmount(amount) }));

export const toGaugeAccount = (account: Account) => ({
  idPrestation: account.terms.number,
  idPrestationTech: account.mobileId,
  libellePrestation: account.terms.label,
});

/**
 * Returns an account with its cards. The bank leaves the cards out if the customer only manages the account
 * for somebody else.
 */
export const withCards = (account: Account) => ({
  ...toGaugeAccount(account),
  ...(account.role === 'TITULAIRE' && { cartes: gaugeCardsOf(account).map(toGaugeCard) }),
});

export const toGaugeCard = (card: Card) => ({
  numeroCarte: card.number,
  numeroCarteTech: opaqueId(`technical ${card.number}`),
  libelleCarte: card.label,
});
