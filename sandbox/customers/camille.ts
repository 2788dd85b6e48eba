/*
 * Describes one customer with many products and passes the description to `customer`, which turns
 * each entry of `accounts` into an `Account`. Days are counted from `today`, so alerts, refunds
 * and card debits move along with the sandbox's date. Several values refer to each other by plain
 * text and must change together: `gauge` repeats the numbers of the current account and its first
 * card, and the first alert quotes the last four digits of that account. The lists of standing
 * operations below supply both sides of the transfers between accounts.
 */
import type { CardDebit } from '../accounts/Card';
import { otherAccount, type OtherBank } from '../external/OtherBank';
import { comingUp, livedIn, type StandingOperation } from '../operations/history';
import { sumOf, type PlannedOperation } from '../operations/Operation';
import type { Customer } from '../world/Customer';
import { addDays, dayOfMonth, type Day } from '../world/days';
import { customer } from './customer';

/** Customer with all usual kinds of products, and a joint account with 10,000 operations. */
export const camille = (today: Day): Customer =>
  customer(today, {
    number: '10000001',
    name: 'MME CAMILLE MOREAU',
    about: 'tous les produits, dont un compte joint de 10 000 opérations',
    mortgage: true,
    consumerCredit: true,
    tiers: { HI214: 'true', HI425: 'true' },
    otherBanks: otherBanks(today),
    alerts: [
      {
        id: 70_418_821,
        text: 'Solde sous le seuil choisi',
        product: 'Compte courant n° …4716',
        category: { code: 'PC_CPTE', label: 'Comptes et cartes' },
        type: 'PT_SLD',
        day: addDays(today, -1),
      },
      {
        id: 70_402_317,
        text: 'Un nouvel appareil a accédé à vos comptes',
        category: { code: 'PC_SECU', label: 'Sécurité' },
        type: 'PT_PI',
        day: addDays(today, -4),
      },
    ],
    kitty: { available: 2_000, awaiting: 500 },
    carbon: { status: 'DYNAMIQUE', kilograms: 612 },
    gauge: { account: '03214 00050284716', card: '4970 0000 0000 4821', low: 0, high: 5_000, isShown: true },
    accounts: [
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant',
        number: '03214 00050284716',
        balance: 284_736,
        hasBookedBalance: true,
        cards: [
          {
            label: 'Carte Premier',
            number: '4970 0000 0000 4821',
            productGroup: 'CARTE_CVP',
            deferred: premierDebits(today),
            ceiling: 500_000,
            used: 134_000,
            withdrawals: 160_000,
          },
          { label: 'Carte Classique', number: '4970 0000 0000 7306', productGroup: 'CARTE_CBV' },
        ],
        planned: [...comingUp(today, CAMILLE_STANDING), virtualCardPurchases(today)],
        refunds: [
          { day: addDays(today, -6), label: 'REMBOURSEMENT FRAIS DE TENUE DE COMPTE', amount: 2_400 },
          { day: addDays(today, -6), label: 'REMBOURSEMENT COMMISSION', amount: 850 },
          { day: addDays(today, -41), label: 'REMBOURSEMENT PRLV FIBRALUNE', amount: 2_999 },
        ],
        history: livedIn({
          today,
          months: 18,
          purchaseEvery: 0.9,
          standing: CAMILLE_STANDING,
          newest: { label: 'VIR MME LUCIE MOREAU', amount: 4_500, category: 'virementRecu' },
          disputed: { label: 'GARAGE ROUVRELLE', amount: -18_650, category: 'aucune' },
        }),
      },
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte joint',
        number: '03214 00050291148',
        balance: 123_450,
        joint: true,
        cards: [
          { label: 'Carte Classique', number: '4970 0000 0000 1594', productGroup: 'CARTE_CBV' },
          { label: 'Carte Gold', number: '4970 0000 0000 6642', productGroup: 'CARTE_MCG', deferred: [] },
          {
            label: 'Carte Standard',
            number: '4970 0000 0000 3375',
            productGroup: 'CARTE_MCC',
            state: 'OPPOSITION',
          },
          {
            label: 'Carte V PAY',
            number: '4970 0000 0000 9013',
            productGroup: 'CARTE_VPAY',
            state: 'INDISPONIBLE',
          },
        ],
        history: livedIn({
          today,
          months: 140,
          count: 10_000,
          purchaseEvery: 0.38,
          standing: JOINT_STANDING,
        }),
      },
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte courant Léo',
        number: '03214 00051730052',
        balance: 0,
        isMinors: true,
        state: 'INDISPONIBLE',
      },
      {
        family: 'COMPTE_A_VUE',
        product: 'COMPTE_BANCAIRE',
        label: 'Compte de M. Henri Moreau',
        number: '03187 00037415520',
        balance: -12_640,
        role: 'MANDATAIRE',
        planned: comingUp(today, HENRI_STANDING),
        history: livedIn({ today, months: 6, purchaseEvery: 2.4, standing: HENRI_STANDING }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'LIVRETA',
        label: 'Livret A',
        number: '03214 00052604419',
        balance: 1_842_015,
        ceiling: 2_295_000,
        history: livedIn({ today, months: 18, standing: SAVING }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'LDD',
        label: 'Livret Développement Durable et Solidaire',
        number: '03214 00052604427',
        balance: 1_200_000,
        ceiling: 1_200_000,
        history: livedIn({ today, months: 18, standing: INTEREST }),
      },
      {
        family: 'COMPTE_EPARGNE',
        product: 'COMPTE_SUR_LIVRET',
        label: 'Compte sur livret',
        number: '03214 00052604435',
        balance: 3_218,
        state: 'SUSPENDU',
        suspendedSince: dayOfMonth(today, 5, 14),
        history: livedIn({ today, months: 18, standing: [] }),
      },
      {
        family: 'EPARGNE_A_TERME',
        product: 'PEL',
        label: 'PEL',
        number: '03214 00052604443',
        balance: 1_530_000,
        history: livedIn({ today, months: 18, standing: INTEREST }),
      },
      {
        family: 'EPARGNE_A_TERME',
        product: 'CAT_TROIS_ANS',
        label: 'Compte à terme 3 ans',
        number: '03214 00052604450',
        balance: 1_000_000,
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'VISTELA',
        label: 'Assurance vie Vistela',
        number: '03214 00052604468',
        balance: 10_481_277,
        productGroup: 'ASSURNO',
        lifeInsurance: true,
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'PERIN_SORBEL_C1_BIS',
        label: 'PER Sorbel',
        number: '03214 00052604500',
        balance: 1_275_040,
        productGroup: 'ASSURNO',
        lifeInsurance: true,
        belongsToFormer: true,
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'COMPTE_TITRES',
        label: 'Compte-titres',
        number: '03214 00052604476',
        balance: 874_219,
      },
      {
        family: 'EPARGNE_FINANCIERE',
        product: 'PEA_ESPECES',
        label: 'PEA espèces',
        number: '03214 00052604484',
        balance: 41_905,
        history: livedIn({ today, months: 18, standing: [] }),
      },
      {
        family: 'PRET',
        product: 'COMPTE_FLUVIA',
        label: 'Crédit Fluvia',
        number: '03214 00052604492',
        balance: -148_000,
      },
    ],
  });

/**
 * Returns four other banks. One works, two need a new sign-in (one by DSP2, one by webscraping), and one has
 * no accounts.
 */
const otherBanks = (today: Day): OtherBank[] => [
  {
    code: '14518',
    name: 'Fortuneo',
    retrieverId: '40718263',
    reachedBy: 'webscraping',
    needsSignIn: false,
    accounts: [
      otherAccount({
        label: 'Compte Fortuneo',
        number: '00040718220',
        balance: 61_248,
        day: addDays(today, -1),
        operations: [
          { label: 'CARTE LIBRAIRIE ENCRE ET VELIN', amount: -1_890 },
          { label: 'VIREMENT RECU', amount: 30_000 },
        ],
      }),
      otherAccount({ label: 'Livret +', number: '00040718238', balance: 520_000, day: addDays(today, -3) }),
    ],
  },
  {
    code: '20041',
    name: 'Banque postale',
    retrieverId: '51902744',
    reachedBy: 'dsp2',
    needsSignIn: true,
    accounts: [
      otherAccount({
        label: 'Compte postal',
        number: '01552904417',
        balance: 18_305,
        day: addDays(today, -94),
      }),
    ],
  },
  {
    code: '30002',
    name: 'LCL',
    retrieverId: '63118507',
    reachedBy: 'webscraping',
    needsSignIn: true,
    accounts: [
      otherAccount({ label: 'Compte LCL', number: '00631185071', balance: 90_417, day: addDays(today, -12) }),
    ],
  },
  {
    code: '30438',
    name: 'ING',
    retrieverId: '70245991',
    reachedBy: 'webscraping',
    needsSignIn: false,
    accounts: null,
  },
];

/** Returns the next two debits. The second has today's purchase, which is too late for the first. */
const premierDebits = (today: Day): CardDebit[] => [
  {
    day: dayOfMonth(today, -1, 0),
    purchases: [
      { day: addDays(today, -2), label: 'LIBRAIRIE ENCRE ET VELIN', amount: -4_520, category: 'sorties' },
      { day: addDays(today, -2), label: 'BOULANGERIE MIRAVELLE', amount: -860, category: 'courses' },
      { day: addDays(today, -5), label: 'RELIANE TRAINS', amount: -11_800, category: 'transport' },
      { day: addDays(today, -9), label: 'GARAGE ROUVRELLE', amount: -24_100, category: 'carburant' },
    ],
  },
  {
    day: dayOfMonth(today, -2, 0),
    isBeingUpdated: true,
    purchases: [{ day: today, label: 'MAISON CORVANE', amount: -3_990, category: 'maison' }],
  },
];

/** Returns two online purchases that are debited together, after all other planned operations. */
const virtualCardPurchases = (today: Day): PlannedOperation => {
  // Kept in a constant because the planned operation needs the list twice, once for its total and
  // once as its detail. Both amounts are negative, as for any money that leaves the account here.
  // The two numbers continue that of the operation which groups them: 89000000, then 89000001 and
  // 89000002.
  const purchases = [
    { number: '89000001', label: 'LIBRAIRIE ENCRE ET VELIN', amount: -2_340 },
    { number: '89000002', label: 'RELIANE TRAINS', amount: -6_450 },
  ];
  // The total is computed from the purchases, so the two can't drift apart when one is edited:
  // -2,340 and -6,450 give -8,790 cents, or 87.90 €. The day uses the same arguments as the second
  // debit in `premierDebits`, so both fall on the same day. The card number belongs to none of the
  // cards in the accounts above, so `findCard` returns nothing for it.
  return {
    number: '89000000',
    day: dayOfMonth(today, -2, 0),
    label: 'E-CARTE',
    card: '4970 0000 0000 5530',
    amount: sumOf(purchases),
    isTransfer: false,
    purchases,
  };
};

/**
 * Serves both `comingUp` and `livedIn` for the current account, so an edit changes the planned
 * operations and the history together. Leaving out the property tax, which names a month, the
 * salary of 288,412 cents less 154,697 of regular payments leaves 133,715, or 1,337.15 €, for
 * purchases. Two transfers on day 28 have their other side in another list: 60,000 cents in
 * `JOINT_STANDING` and 15,000 in `SAVING`. Change the day or the amount on both sides, or the
 * accounts will disagree.
 */
const CAMILLE_STANDING: StandingOperation[] = [
  {
    dayOfMonth: 27,
    label: 'VIR SALAIRE NOVALUNE',
    fullLabel: 'VIR RECU NOVALUNE SAS MOTIF SALAIRE',
    amount: 288_412,
    category: 'salaire',
  },
  { dayOfMonth: 5, label: 'ECHEANCE PRET IMMOBILIER', amount: -64_218, category: 'pretImmobilier' },
  {
    dayOfMonth: 8,
    label: 'PRLV LUMARINE ENERGIE',
    fullLabel: 'PRELEVEMENT EUROPEEN LUMARINE ENERGIE',
    amount: -8_640,
    category: 'energie',
  },
  {
    dayOfMonth: 10,
    label: 'PRLV MUTUELLE SOLVANELLE',
    fullLabel: 'PRELEVEMENT EUROPEEN MUTUELLE SOLVANELLE',
    amount: -3_840,
    category: 'mutuelle',
  },
  {
    dayOfMonth: 12,
    label: 'PRLV FIBRALUNE',
    fullLabel: 'PRELEVEMENT EUROPEEN FIBRALUNE',
    amount: -2_999,
    category: 'internet',
  },
  { dayOfMonth: 28, label: 'VIR PERMANENT LIVRET A', amount: -15_000, category: 'epargne' },
  { dayOfMonth: 28, label: 'VIR PERMANENT COMPTE JOINT', amount: -60_000, category: 'versCompte' },
  { dayOfMonth: 15, month: 10, label: 'PRLV IMPOTS TAXE FONCIERE', amount: -81_200, category: 'impots' },
];

/**
 * Used only for the history of the joint account, which has no `planned` operations, so nothing
 * here shows up as coming. The first entry is the receiving side of 'VIR PERMANENT COMPTE JOINT'
 * in `CAMILLE_STANDING`: same day, same 60,000 cents, opposite sign. The second transfer comes
 * from a person with no account in this description, so it has no other side to keep in step.
 * Taken once each, the four entries add 299,915 cents, or 2,999.15 €, which the frequent purchases
 * of this account then draw on.
 */
const JOINT_STANDING: StandingOperation[] = [
  { dayOfMonth: 28, label: 'VIR MME CAMILLE MOREAU', amount: 60_000, category: 'deCompte' },
  { dayOfMonth: 29, label: 'VIR M. JULIEN MOREAU', amount: 232_500, category: 'virementRecu' },
  { dayOfMonth: 5, label: 'ALLOCATIONS FAMILIALES', amount: 14_835, category: 'allocation' },
  { dayOfMonth: 7, label: 'PRLV CANTINE ECOLE DES PINSONS', amount: -7_420, category: 'ecole' },
];

/**
 * Serves both the planned operations and the six months of history of the account held as
 * `MANDATAIRE`. The pension of 133,620 cents less the residence's 118,000 leaves 15,620, or 156.20
 * €, before any purchase. So small a margin suits an account whose balance is below zero, at
 * -126.40 €.
 */
const HENRI_STANDING: StandingOperation[] = [
  {
    dayOfMonth: 9,
    label: 'VIR RETRAITE',
    fullLabel: 'VIR RECU CAISSE DE RETRAITE',
    amount: 133_620,
    category: 'pension',
  },
  { dayOfMonth: 3, label: 'PRLV RESIDENCE LES GLYCINES', amount: -118_000, category: 'loyer' },
];

/**
 * Shared by three accounts: two use it as it stands, and the Livret A gets it through `SAVING`. A
 * new amount or label therefore changes all three histories, and each shows the same 285.60 €
 * whatever its balance. It must stay above `SAVING`, which spreads it while the module loads: in
 * the other order, the import would fail with a ReferenceError. The functions above can use these
 * constants because they run only later.
 */
const INTEREST: StandingOperation[] = [
  {
    dayOfMonth: 31,
    month: 12,
    label: 'INTERETS',
    fullLabel: 'INTERETS DE L ANNEE',
    amount: 28_560,
    category: 'interets',
  },
];

/**
 * Adds to the yearly interest the receiving side of 'VIR PERMANENT LIVRET A' in
 * `CAMILLE_STANDING`: 15,000 cents on day 28, with the opposite sign. The label names the account
 * at the other end, so it differs between the two lists, and so does the category.
 */
const SAVING: StandingOperation[] = [
  ...INTEREST,
  { dayOfMonth: 28, label: 'VIR PERMANENT COMPTE COURANT', amount: 15_000, category: 'deCompte' },
];
