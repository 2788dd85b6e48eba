/*
 * Checks the text and the availability of the tiles that `toTransferTiles` builds. The fixtures
 * describe a transfer for which all four types are offered, and each case changes a few values
 * through `tilesOf`. A row of the table thus shows which change closes a type or alters its text.
 * The last test covers which tiles are present and how they are labelled.
 */
import { CodeProduit } from '../rules/products';
import { TransferType } from '../rules/types';
import type { TransferAccounts, VupriAccount } from '../services/records';
import type { PlannedTransfer } from './tileMessages';
import { toTransferTiles } from './transferTiles';

const terms = {
  sctIsAuthorized: true,
  instantPaymentIsAuthorized: true,
  viperIsAuthorized: true,
  elligibleIP: true,
  viperData: { available: true },
} as TransferAccounts;

/**
 * Together with the `terms` and the beneficiary below, this account meets the conditions of all
 * four types. A case that expects a disabled tile therefore owes it to its own difference.
 */
const emitter = { codeProduit: '010', groupeRole: 'TITU' } as VupriAccount;

/**
 * The role differs from 'TITU', so by default the customer doesn't hold both accounts and the
 * texts about immediate execution stay away.
 */
const beneficiary = {
  iban: 'FR7619999000010000000000001',
  codeProduit: '',
  codeSousProduit: '',
  formatCompte: 'S',
  groupeRole: 'GRIB',
  indicateurICB: true,
} as VupriAccount;

/**
 * Lets a case name just the fields that it changes, even inside the terms and the two accounts.
 */
type Difference = Partial<Omit<PlannedTransfer, 'terms' | 'emitter' | 'beneficiary'>> & {
  terms?: Partial<TransferAccounts>;
  emitter?: Partial<VupriAccount>;
  beneficiary?: Partial<VupriAccount>;
};

/**
 * The difference is spread before the three nested objects, which are then merged one by one. In
 * the other order, a partial beneficiary such as `{ indicateurICB: false }` would replace the
 * whole account and lose its IBAN and role. The handlers are empty mocks, since no tile is pressed
 * here.
 */
const tilesOf = (difference: Difference) =>
  toTransferTiles(
    {
      type: TransferType.VIPON,
      isVigiloActive: true,
      isBankReachable: true,
      ...difference,
      terms: { ...terms, ...difference.terms },
      emitter: { ...emitter, ...difference.emitter },
      beneficiary: { ...beneficiary, ...difference.beneficiary },
    },
    {
      'Virement classique': jest.fn(),
      'Virement instantané': jest.fn(),
      'Virement différé': jest.fn(),
      'Virement permanent': jest.fn(),
    },
  );

/**
 * As beneficiary, it makes both roles 'TITU', which is what `isAccountOwner` looks for.
 */
const ownAccount = { groupeRole: 'TITU', codeProduit: '053' };
/**
 * The merge in `tilesOf` is shallow, so this object replaces `viperData` as a whole.
 */
const permanentClosed = { viperData: { available: false } as TransferAccounts['viperData'] };
const unreachable = { isBankReachable: false };

// Several rows break two conditions at once to fix the priority of the messages. With
// `elligibleIP` null and `isVigiloActive` false, for example, the text about a temporary problem
// has to win over the one about activation. Text and availability are checked separately, because
// they can diverge: the deferred tile for PEP keeps its usual description although it is disabled.
test.each<[kind: string, Difference, start: string, isOffered: boolean]>([
  ['classique', {}, 'Le virement classique SEPA', true],
  ['classique', { beneficiary: ownAccount }, 'Ce virement sera exécuté immédiatement.', true],
  [
    'classique',
    {
      type: TransferType.PEP,
      beneficiary: { ...ownAccount, codeProduit: CodeProduit.PLAN_EPARGNE_POPULAIRE },
    },
    'Votre virement vers votre Plan d’Epargne Populaire',
    true,
  ],
  ['classique', { type: TransferType.PEP }, 'Votre virement depuis votre Plan d’Epargne Populaire', true],
  [
    'classique',
    { type: TransferType.FLUVIA, beneficiary: { codeProduit: CodeProduit.FLUVIA } },
    'Votre virement vers votre compte Fluvia',
    true,
  ],
  ['classique', { type: TransferType.FLUVIA }, 'Votre virement depuis votre compte Fluvia', true],
  [
    'classique',
    { terms: { sctIsAuthorized: false }, beneficiary: ownAccount },
    'Le virement classique est',
    false,
  ],
  ['différé', {}, 'Le virement différé sera exécuté', true],
  ['différé', { beneficiary: ownAccount }, 'Ce virement sera exécuté immédiatement à la date', true],
  ['différé', { type: TransferType.PEP, beneficiary: ownAccount }, 'Le virement différé sera exécuté', false],
  ['différé', { terms: { sctIsAuthorized: false } }, 'Le virement différé est temporairement', false],
  ['instantané', {}, 'Le virement instantané est exécuté en quelques secondes.', true],
  [
    'instantané',
    { terms: { elligibleIP: null }, isVigiloActive: false },
    'Le virement instantané est momen',
    false,
  ],
  ['instantané', { terms: { elligibleIP: false }, isVigiloActive: false }, "Vous n'êtes pas éligible", false],
  [
    'instantané',
    { isVigiloActive: false, terms: { instantPaymentIsAuthorized: false } },
    'Pour réaliser un virement instantané, vous devez activer',
    false,
  ],
  ['instantané', { terms: { instantPaymentIsAuthorized: false } }, 'Le virement instantané est momen', false],
  [
    'instantané',
    { ...unreachable, emitter: { codeProduit: '053' } },
    'Le virement instantané est uniq',
    false,
  ],
  ['instantané', unreachable, 'La banque de votre bénéficiaire', false],
  [
    'instantané',
    { beneficiary: { dateActivationIP: '2999-01-01T00:00:00Z' } },
    "Le virement instantané n'est",
    false,
  ],
  ['permanent', {}, "Le virement permanent s'exécutera", true],
  ['permanent', { terms: { viperIsAuthorized: false } }, 'Le virement permanent est temporairement', false],
  ['permanent', { terms: permanentClosed }, 'Le virement permanent est momentanément', false],
  ['permanent', { emitter: { codeProduit: '053' } }, 'Le virement permanent est uniquement', false],
  // A current account, but neither a personal nor a domestic one.
  ['permanent', { emitter: { codeProduit: '001' } }, 'Le virement permanent est uniquement', false],
  [
    'permanent',
    { beneficiary: { indicateurICB: false } },
    "Le virement permanent n'est pas disponible pour le compte",
    false,
  ],
  [
    'permanent',
    { emitter: { codeProduit: '053' }, beneficiary: { indicateurICB: false } },
    "Le virement permanent n'est pas disponible pour les comptes",
    false,
  ],
])('a virement %s with %j shows "%s…", and can be chosen: %s', (kind, difference, start, isOffered) => {
  // Searches by `type` and not by `label`, because the label of the classic tile can change, as
  // the last test shows.
  const tile = tilesOf(difference).find(({ type }) => type === `Virement ${kind}`);
  // Compares only the beginning, so the rest of a text can be reworded without touching the table.
  // If the tile is missing, the value is undefined and the case fails.
  expect(tile?.description.slice(0, start.length)).toBe(start);
  expect(tile?.disabled).toBe(!isOffered);
});

// A beneficiary with `indicateurICB` false loses the instant tile altogether, where the cases
// above merely find it disabled.
test('offers no instant transfer to a bank that takes none, and calls the classic one immediate', () => {
  const labelsOf = (indicateurICB: boolean) =>
    tilesOf({ beneficiary: { indicateurICB } }).map(({ label }) => label);
  // `toEqual` also fixes the order in which the tiles appear on the screen.
  expect(labelsOf(true)).toEqual([
    'Virement classique',
    'Virement instantané',
    'Virement différé',
    'Virement permanent',
  ]);
  expect(labelsOf(false)).toEqual(['Virement immédiat', 'Virement différé', 'Virement permanent']);
});
