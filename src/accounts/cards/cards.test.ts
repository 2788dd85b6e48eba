/*
 * Checks the rules, texts, buttons, addresses and request parameters of cards by calling their
 * functions directly, without rendering anything. The helper card supplies an active, activated
 * and unlocked card, and a test passes the fields in which its own card differs. Many results are
 * first reduced to short texts, so that one comparison covers content, state and order.
 */
import { getCardDetailMore, getCardDetailOptions, getSelfCaresCard } from './actions';
import {
  getUrlActivationCarte,
  getUrlPriSansContact,
  getUrlByTypeCard,
  parametrerMaCarte,
} from './addresses';
import { getUsefulLinks } from './documents';
import { getJourEcheanceInfo, getNoteCeilingReached } from './labels';
import type { Card } from './model';
import { readNamedCard } from './readNamedCard';
import {
  formatStringToNumber,
  hasOptionCredit,
  hasSansContact,
  isCardDisabled,
  isPaletteDisplayedByCard,
  isSuscribeOptionByCard,
} from './rules';
import { getServiceDetailParams, getServiceDetailParamsPro } from './services';

/**
 * type is a shortcut for the id of typeCarte. The changes are spread last, so a whole typeCarte
 * among them replaces the one built from type.
 */
const card = (changes: Partial<Card> & { type?: string } = {}): Card => ({
  aliasCarte: 'a+/=',
  typeCarte: { id: changes.type ?? 'visa_classique', libelle: 'Carte Classique' },
  statutId: 'active',
  numeroCarteLastDigits: '4821',
  numeroCompteLastDigits: '4716',
  idPrestation: '1',
  idPrestationTechnique: 'c+',
  numeroCompteTechnique: '2',
  verrouillee: false,
  activee: true,
  facturable: false,
  embossage: 'MME CAMILLE MOREAU',
  nombrePays: 0,
  ...changes,
});

// French amounts group their thousands with an ordinary, a no-break (00a0) or a narrow no-break
// space (202f). Reading stops at a second comma, so "12,3,4" gives 12.3, and a text without digits
// gives 0 instead of NaN.
test.each([
  ['1 234,56', 1234.56],
  ['-12,5', -12.5],
  ['1\u00a0000', 1000],
  ['1\u202f000', 1000],
  ['12,3,4', 12.3],
  ['', 0],
  ['EUR', 0],
])('reads the amount "%s" as %d', (text, amount) => {
  expect(formatStringToNumber(text)).toBe(amount);
});

test('keeps only the texts and numbers of a card that a link names', () => {
  // A link can carry values of any shape. The number 4821 becomes a text, while the object and the
  // lists are dropped, also inside typeCarte, which keeps its id.
  const given = { aliasCarte: 4821, idPrestation: 'a', embossage: { a: 'b' }, nombrePays: ['c'] };
  const typeCarte = { id: 7, libelle: ['Appelez-nous'] };
  expect(readNamedCard({ ...given, typeCarte } as never)).toEqual({
    aliasCarte: '4821',
    idPrestation: 'a',
    typeCarte: { id: '7' },
  });
});

test('disables a card in some states only, and finds an unknown product in no list', () => {
  const stops = ['active', 'opposition', 'annulation_immediate', 'instance_annulation', 'carte_renouvelee'];
  expect(stops.map((statutId) => isCardDisabled(card({ statutId })))).toEqual([
    false,
    true,
    true,
    false,
    false,
  ]);
  // The lock disables the card even though its state is still "active".
  expect(isCardDisabled(card({ verrouillee: true }))).toBe(true);
  expect([isPaletteDisplayedByCard(card()), isPaletteDisplayedByCard(card({ verrouillee: true }))]).toEqual([
    true,
    false,
  ]);
  // The unknown product "neuve" still counts as having credit and contactless payment, but no
  // option can be added to it.
  expect([
    hasOptionCredit('neuve'),
    hasSansContact('neuve'),
    isSuscribeOptionByCard(card({ type: 'neuve' })),
  ]).toEqual([true, true, false]);
});

test.each([
  ['in use', {}, ['Verrouillage', 'Opposition', 'Code secret', 'Paramètres ']],
  ['opposed', { statutId: 'opposition' }, []],
  ['not activated', { activee: false }, ['Opposition', 'Code secret']],
  ['locked', { verrouillee: true }, ['Déverrouillage', 'Opposition', 'Code secret *', 'Paramètres  *']],
  [
    'cancelled',
    { statutId: 'annulation_immediate' },
    ['Verrouillage', 'Opposition', 'Code secret', 'Paramètres  *'],
  ],
])('returns the buttons of a card that is %s', (_, changes, buttons) => {
  const entries = getSelfCaresCard(card(changes), true);
  // Marks a disabled button with " *". The label "Paramètres " itself ends in a space, hence the
  // two spaces before its star.
  expect(entries.map(({ label, isDisabled }) => `${label}${isDisabled ? ' *' : ''}`)).toEqual(buttons);
});

test('returns the options of a product with their states and links', () => {
  // An option without a link ends in a space here, because its missing label becomes an empty
  // text.
  const options = (cardTypeId: string, sansContact = 'actif') =>
    getCardDetailOptions('PRI', { cardTypeId, sansContact }).map(
      ({ id, statusLabel, linkLabel = '' }) => `${id}: ${statusLabel} ${linkLabel}`,
    );
  // While contactless payment is being activated, the option keeps its status but loses its link.
  expect(options('visa_classique', 'en_cours_activation')).toEqual([
    'option-credit: Non souscrit En savoir plus',
    'option-e-cb: Non souscrit Découvrir',
    "paiement-sans-contact: En cours d'activation ",
  ]);
  expect(options('visa_gold_business')).toEqual([
    'option-e-cb: Non souscrit Découvrir',
    'option-cypto-dynamique: Non souscrit ',
    'paiement-sans-contact: Actif ',
  ]);
  // A locked card keeps the entry and shows it disabled, whereas the withdrawal card below has no
  // entry at all.
  expect(getCardDetailMore('PRI', card({ verrouillee: true }))).toEqual([
    expect.objectContaining({ isDisabled: true }),
  ]);
  expect(getCardDetailMore('PRI', card({ type: 'retrait_tovane' }))).toEqual([]);
});

test('encodes the parameters of a page only if that page decodes them', () => {
  // The comparison is exact, so it also proves that "pm" is left out: the application under test
  // isn't the one for professionals.
  expect(getUrlActivationCarte({ aliasCarte: 'a+/=', idPMTechnique: 'pm' })).toBe(
    '/icd/gkb/activation-carte-authsec.html#/form?b64e200_aliasCarte=a%2B%2F%3D',
  );
  expect(parametrerMaCarte('c', 'a', 'p+m')).toContain('&b64e200_idPMTechnique=p%2Bm');
  expect(getCardDetailMore('PRI', card())[0].link).toContain('b64e200_aliasCarte=a+/=');
  // The requested state is the last parameter of the address, so its last character is enough to
  // tell "0" from "1".
  const contactless = (sansContact: string) => getUrlPriSansContact({ sansContact })?.url.at(-1);
  expect(['actif', 'inactif', 'en_cours_activation'].map(contactless)).toEqual(['0', '1', undefined]);
  expect(getUrlByTypeCard('visa_infinite')).toBeUndefined();
});

test('requests a card by its alias, its technical number or its address', () => {
  const passes = [{ deviceAccountIdentifier: 'p1', deviceName: '', passSerialNumber: '' }];
  expect(getServiceDetailParams(card(), passes)).toEqual({ b64e200_aliasCarte: 'a+/=', an200_token: ['p1'] });
  // The technical number arrives encoded and is decoded for the request: "n%2B" becomes "n+". The
  // next case, "100%", isn't valid encoding, so it must come back unchanged instead of throwing.
  expect(getServiceDetailParams({ aliasCarte: null, numeroCarteTechnique: 'n%2B' })).toEqual({
    b64e200_numeroCarteTechnique: 'n+',
  });
  expect(getServiceDetailParams({ aliasCarte: null, numeroCarteTechnique: '100%' })).toEqual({
    b64e200_numeroCarteTechnique: '100%',
  });
  // A number found in the address of the card wins over the alias, which is then left out.
  expect(getServiceDetailParams({ aliasCarte: 'a', caracURL: '/x?y=1&b64_numeroCarte=n%3D&z=2' })).toEqual({
    b64e200_numeroCarteTechnique: 'n=',
  });
  // This card has no company, yet the key is expected: the test compares the names and their
  // order, not the values.
  expect(Object.keys(getServiceDetailParamsPro(card()))).toEqual([
    'b64e200_idPMTechnique',
    'b64e200_aliasCarte',
  ]);
});

test('returns the documents of a card', () => {
  const links = (id: string) =>
    getUsefulLinks({ app: 'PRI', id })
      .filter(({ isVisible }) => isVisible)
      .map(({ link }) => link?.url.split('/').at(-1));
  expect(links('visa_classique')).toEqual(['Guide_Visa.pdf', '03-718407E_235938_CG_Carte_de_paiement.pdf']);
  expect(links('retrait_classique')).toEqual(['CG_carte_de_retrait_2020.pdf']);
  // This product has two visible entries without a link, which is why the address is read with
  // "?.".
  expect(links('vpay_sbb')).toEqual([undefined, undefined]);
});

test("warns before a ceiling is reached, and names the day on which the card's month ends", () => {
  // The first warning starts at exactly 80 and the second at exactly 100. An unknown percentage
  // gives no note.
  expect([79.9, 80, 99.99, 100, undefined].map(getNoteCeilingReached)).toEqual([
    undefined,
    'Plafond bientôt atteint',
    'Plafond bientôt atteint',
    'Plafond atteint',
    undefined,
  ]);
  // Of these days, 1 and 20 are named as they are, while 15 and a missing day both read as the end
  // of the month.
  expect([1, 20, 15, undefined].map(getJourEcheanceInfo)).toEqual([
    "Date d'arrêté:  1er du mois",
    "Date d'arrêté:  20 du mois",
    "Date d'arrêté:  Fin du mois",
    "Date d'arrêté:  Fin du mois",
  ]);
});
