/*
 * Checks rules that decide what customers see of their accounts and cards: labels, spacing,
 * sections, amounts, pictures and error messages. The builders account and card supply small
 * objects, and a test overrides the fields that matter to its case. The rules are called directly,
 * without drawing a screen. Two tests change a default of the shared remoteConfig halfway, so
 * their order counts: the expectations for the switched-off state must run before setDefaults.
 */
import { TechnicalError, type ServerFailure } from '@zq/core';
import { toCardParameters } from '@/accounts/cards/cardNavigation';
import { toCardTile } from '@/accounts/cards/cardTile';
import { getCardImage } from '@/accounts/cards/getCardImage';
import { remoteConfig } from '@/shared/remote-config';
import { CboFunctionalError, cboHandleError } from './cboHandleError';
import type { Carte, Prestation } from './prestation';
import {
  addCustomRenderingInfoForPrestations,
  hasAccesConverterVisa,
  isAmountPrestationDisplayed,
  isDoubleEncoursDisplayed,
} from './prestationRules';
import { domiciliationOf, sharedTextOf } from './rib/ribTexts';
import { suspensionNoteOf } from './tiles/Account';
import { groupByRole } from './tiles/AccountSections';

/**
 * The spread comes last, so a test's fields replace the defaults: account({ typePrestation: 'PRET'
 * }) keeps the state 'AFFICHE' but is no longer a savings product.
 */
const account = (rest: Partial<Prestation>): Prestation => ({
  labelToDisplay: '',
  typePrestation: 'EPARGNE_FINANCIERE',
  etatPrestation: 'AFFICHE',
  ...rest,
});

/**
 * The cast allows a card with few fields, so a rule finds undefined for the rest. Tests below rely
 * on the label 'Visa' and on the group 'CARTE_CBV'.
 */
const card = (rest: Partial<Carte> = {}) =>
  ({ idTechnique: 'carte', labelToDisplay: 'Visa', regroupementProduits: 'CARTE_CBV', ...rest }) as Carte;

test('shows no label or placeholder for a value that the bank left out', () => {
  // Puts prefix and mask side by side because they must change together: a number gives a prefix
  // and no mask, a missing number the reverse.
  const number = (rest: Partial<Carte>) => {
    const { numberPrefix, maskNumber } = toCardTile(card({ etatCarte: 'AFFICHE', ...rest }));
    return [numberPrefix, maskNumber];
  };
  expect(number({ numeroCompteFormate: '4970 0000 0000 4821' })).toEqual(['N°', false]);
  // Without a number, the tile receives the card's state instead, such as "AFFICHE". It must stay hidden, or
  // customers would read "N° **** ICHE".
  expect(number({ numeroCompteFormate: '' })).toEqual(['', true]);

  const suspended = { etatPrestation: 'SUSPENDU', dateSuspension: '2026-07-14' } as const;
  // The pattern is anchored only at the start, so the wording after the date may change.
  expect(suspensionNoteOf(suspended)).toMatch(/^Votre compte a été suspendu depuis le 14 juillet 2026/);

  const branch = { rueAdresseAgence: '1 rue des Lilas', villeCodePostalAgence: null };
  expect(domiciliationOf(branch)).toBe('1 rue des Lilas');
  // The null key must leave no gap after 00050284716, and the null BIC must add no line.
  const rib = { ...branch, codeBanque: '30003', cleRib: null, numeroCompte: '00050284716', bic: null };
  expect(sharedTextOf(rib)).toBe('RIB:\n30003 00050284716\n\nDomiciliation :\n1 rue des Lilas');
});

test('leaves little room between a contract and its retirement plan', () => {
  const plan = { produit: 'PERIN_SORBEL_C2', rapprochement: true };
  const prestations = [account({}), account(plan), account({ typePrestation: 'PRET' }), account({})];
  // The first and last accounts are built alike, yet one gets 'micro' and the other 'medium', so
  // position counts: the first stands directly before the plan. The casts to object keep the
  // compiler from checking kind against the fields of Prestation.
  expect(addCustomRenderingInfoForPrestations(prestations)).toEqual([
    account({ kind: 'micro' } as object),
    account({ ...plan, kind: 'medium' } as object),
    account({ typePrestation: 'PRET' }),
    account({ kind: 'medium' } as object),
  ]);
});

test("groups accounts by role, with the customer's own and those with an unknown role under no title", () => {
  // 'NOUVEAU' and null have no title of their own, so together with 'TITULAIRE' they make the 3
  // accounts under ''. The two 'MANDATAIRE' stand apart to prove that they are gathered.
  const roles = ['MANDATAIRE', 'TITULAIRE', 'AUTRES_COMPTES', 'NOUVEAU', null, 'MANDATAIRE'];
  const sections = groupByRole(roles.map((role) => account({ groupeRoleDTO: role as never })));
  expect(sections.map(({ key, data }) => [key, data.length])).toEqual([
    ['Par procuration', 2],
    ['', 3],
    ['Autre compte', 1],
  ]);
});

test('shows the amount of a revolving credit only if the remote configuration allows it', async () => {
  const credit = {
    typePrestation: 'PRET',
    produit: 'COMPTE_FLUVIA',
    libelleOriginal: 'Crédit Fluvia',
  } as const;
  // Only libelleOriginal differs between these three calls, so it alone turns the result from
  // false to true while the setting is off.
  expect(isAmountPrestationDisplayed(account(credit))).toBe(false);
  expect(isAmountPrestationDisplayed(account({ ...credit, libelleOriginal: 'Fluvia' }))).toBe(true);
  expect(isAmountPrestationDisplayed(account({ ...credit, libelleOriginal: null }))).toBe(true);
  // Nothing resets this default afterwards, so a later test in this file would find it switched on
  // too.
  await remoteConfig.setDefaults({ display_credit_amount_enabled: true });
  expect(isAmountPrestationDisplayed(account(credit))).toBe(true);
});

test('shows two debits together if the remote configuration allows it and both have a date', async () => {
  const deferred = {
    carteDebitDiffere: true,
    dateProchaineEcheanceFormatee: '31/01/2027',
    dateProchaineEcheanceMoisSuivantFormatee: '28/02/2027',
  };
  expect(isDoubleEncoursDisplayed(card(deferred))).toBe(false);
  await remoteConfig.setDefaults({ display_double_encours_cdd: true });
  expect(isDoubleEncoursDisplayed(card(deferred))).toBe(true);
  // An empty second date is enough to refuse, even with the setting on.
  expect(isDoubleEncoursDisplayed(card({ ...deferred, dateProchaineEcheanceMoisSuivantFormatee: '' }))).toBe(
    false,
  );
});

test('offers exchange rates for a current account with a suitable card', () => {
  // The null before the card shows that the list may have gaps. The last call below passes null
  // for the whole list, which counts as having no card.
  expect(hasAccesConverterVisa('COMPTE_A_VUE', [null, card()])).toBe(true);
  expect(hasAccesConverterVisa('COMPTE_A_VUE', [card({ regroupementProduits: 'CARTE_RETRAIT' })])).toBe(
    false,
  );
  expect(hasAccesConverterVisa('COMPTE_EPARGNE', [card()])).toBe(false);
  expect(hasAccesConverterVisa('COMPTE_A_VUE', null)).toBe(false);
});

test('uses the label of a card as its type if the bank sends no type', () => {
  // An empty label counts as missing, so 'Visa' serves as both id and libelle. toMatchObject
  // ignores any further parameters.
  expect(toCardParameters(card({ labelUtilisateursPrestation: '', carteDebitDiffere: true }))).toMatchObject({
    typeCarte: { id: 'Visa', libelle: 'Visa' },
    codeTypeDebit: '1',
  });
});

test.each([
  ['CARTE_CVP', undefined, 'VISA_PREMIER', undefined],
  ['', 'visa_platinium_credit_dd', '', 'visa_platinum_di'],
])('the card %s %s has the same picture as %s %s', (group, sister, sameGroup, sameSister) => {
  // Two unknown codes would both give undefined and pass the comparison below, so a picture must
  // exist first.
  expect(getCardImage(group, sister)).toBeDefined();
  expect(getCardImage(group, sister)).toBe(getCardImage(sameGroup, sameSister));
});

test('shows no picture for a card with an unknown code of the sister bank', () => {
  // 'CARTE_CVP' has a picture on its own, as the table above shows. An unknown second code must
  // not fall back to it.
  expect(getCardImage('CARTE_CVP', 'inconnue')).toBeUndefined();
});

test.each<[string | undefined, Error]>([
  [undefined, new TechnicalError()],
  ['err_tech', new TechnicalError()],
  ['Compte clos', new CboFunctionalError('Compte clos')],
  ['', new CboFunctionalError('')],
])('turns the refusal %s into %s', (raison, error) => {
  // undefined in the table means that the whole failure is missing, not that a failure came
  // without a reason.
  const failure = raison === undefined ? undefined : ({ commun: { raison } } as ServerFailure);
  expect(cboHandleError(failure)).toEqual(error);
  // Comparing two errors may stop at their messages, so the text for customers is checked
  // separately. Reflect.get reads it because the type Error doesn't declare that field.
  expect(cboHandleError(failure)).toHaveProperty(
    'userFriendlyMessage',
    Reflect.get(error, 'userFriendlyMessage'),
  );
});
