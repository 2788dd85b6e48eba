/*
 * Turns the cards in a customer's accounts into the JSON records of the card services. A request's
 * name for a card goes to `findCard`, which searches the result of `cardsOf`. The card it finds,
 * still paired with its account, then goes to `toCardDetail` or `toCeilings`. Amounts stay in
 * cents until `toAmount` formats them in euros.
 */
import { opaqueId, type Account } from '../accounts/Account';
import { lastDigits, type Card } from '../accounts/Card';
import { sumOf, type Cents } from '../operations/Operation';
import type { Customer } from '../world/Customer';

/** Card and the account from which it is debited. */
export type HeldCard = { card: Card; account: Account };

/** Types in the card services, by the code of the product in the account services. */
const TYPES: Partial<Record<string, string>> = {
  CARTE_CVP: 'premier_visa',
  CARTE_CBV: 'visa_classique',
  CARTE_INF: 'visa_infinite',
  CARTE_MCG: 'mastercard_gold',
  CARTE_MCC: 'mastercard_classique',
  CARTE_VPAY: 'vpay',
  CARTE_FLV: 'visa_fluvia',
};

/**
 * Leaves out `INDISPONIBLE` cards, so `findCard` can't reach them either. Cards in `OPPOSITION`
 * stay in the list.
 */
export const cardsOf = ({ accounts }: Customer): HeldCard[] =>
  accounts.flatMap((account) =>
    account.cards.filter(({ state }) => state !== 'INDISPONIBLE').map((card) => ({ card, account })),
  );

export const aliasOf = ({ number }: Card): string => opaqueId(`alias ${number}`);
/**
 * '4970 0000 0000 4821' loses its spaces, then gets 16 zeros in front of its 16 digits.
 */
export const contractOf = ({ number }: Card): string => number.replaceAll(' ', '').padStart(32, '0');

/** Finds a card by its alias, technical number or contract. Returns undefined for another customer's card. */
export const findCard = (customer: Customer, name: string | null | undefined): HeldCard | undefined =>
  cardsOf(customer).find(({ card }) =>
    [aliasOf(card), opaqueId(`technical ${card.number}`), contractOf(card)].includes(name ?? ''),
  );

/**
 * An empty `deferred` list still counts as deferred debit, since only a missing one gives
 * 'immediat'. A product code that `TYPES` lacks is sent in lower case.
 */
export const toListedCard = ({ card, account }: HeldCard) => ({
  aliasCarte: aliasOf(card),
  typeCarte: { id: TYPES[card.productGroup] ?? card.productGroup.toLowerCase(), libelle: card.label },
  statutId: card.state === 'OPPOSITION' ? 'opposition' : 'active',
  typeDebitId: card.deferred ? 'differe' : 'immediat',
  numeroCarteLastDigits: lastDigits(card),
  numeroCompteLastDigits: account.terms.number.slice(-4),
  codeVisuel: '',
  eligibleECarteBleue: true,
  ecarteBleue: card.deferred !== undefined,
  idPMTechnique: '',
  ...card.terms?.detail,
});

export const toCardDetail = (held: HeldCard, holder: string) => {
  const { card, account } = held;
  // These two fields move into the nested `options` and `eligibilites` of the detail, so they must
  // not stay at the top level through `listed`.
  const { eligibleECarteBleue, ecarteBleue, ...listed } = toListedCard(held);
  return {
    ...listed,
    idPrestation: contractOf(card),
    idPrestationTechnique: opaqueId(card.number),
    numeroCompteTechnique: account.technicalId,
    verrouillee: card.isLocked ?? false,
    activee: !card.isNew,
    facturable: true,
    embossage: holder,
    nombrePays: card.countries ?? 0,
    optionRetraitId: 'autorise',
    montantEncours: toAmount(-sumOf(card.deferred?.[0]?.purchases ?? [])),
    jourEcheance: 31,
    options: { credit: false, ecarteBleue, cryptoDynamique: false, sansContactId: 'actif' },
    eligibilites: {
      options: { eligibleECarteBleue },
      enrolement: { tokens: [] },
      wallet: { eligible: false, devices: [] },
    },
    ...card.terms?.detail,
  };
};

export const toCeilings = ({ card }: HeldCard) => {
  // With these defaults, 2,000 € less 520 € leaves 1,480 €. A ceiling lowered below the amount
  // used leaves 0, not a negative amount.
  const { ceiling = 200_000, used = 52_000, withdrawals = 70_000 } = card;
  return {
    montantCapacitePaiement: toAmount(ceiling),
    montantEncoursPlafondPaiement: toAmount(used),
    montantRestantEncoursPlafondPaiement: toAmount(Math.max(ceiling - used, 0)),
    pourcentageRestantAConsommerPaiement: Math.round((100 * used) / ceiling),
    capacitePaiementExceptionnel: false,
    dateFinCapacitePaiement: '31/12/2027',
    montantAutorisationRetraitZQ: toAmount(withdrawals),
    capaciteRetraitExceptionnel: false,
    dateFinCapaciteRetrait: null,
    montantRetraitEtranger: toAmount(withdrawals / 2),
    montantRetraitInterBancaire: toAmount(withdrawals / 2),
    ...card.terms?.ceilings,
  };
};

/**
 * The comma must be in place before the grouping, which looks for it: 123456789 gives
 * '1234567,89', then '1 234 567,89'.
 */
const toAmount = (cents: Cents) => ({
  valeurMontant: cents / 100,
  formattedValeurMontant: (cents / 100)
    .toFixed(2)
    .replace('.', ',')
    .replaceAll(/\B(?=(\d{3})+,)/g, ' '),
  devise: { id: 'EUR', symbole: '€' },
});
