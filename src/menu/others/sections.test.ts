/*
 * Checks which tiles and links `getSections` yields for different customers. Each case changes a
 * few facts of one ordinary customer and compares the visible names with the usual ones, so a tile
 * that appears or vanishes by mistake fails the test too.
 */
import type { HubFacts } from './hubFacts';
import { getSections } from './sections';

/**
 * The baseline. Its facts hide Investir, the IBAN change, the test tile, the profile list, the
 * contest tile and biometrics.
 */
const everybody: HubFacts = {
  isPrivateBank: false,
  isPrivateBankSecondTier: false,
  isEligibleCarbo: true,
  canChangeHalvernIban: false,
  hasSeveralProfiles: false,
  isTablet: false,
  showTest: false,
  hasContestTile: false,
  hasContestLink: false,
};

/**
 * Flattens all sections into one list of names, in display order. The line break in a title
 * becomes a space, so 'Mes\nparrainages' is expected as 'Mes parrainages'.
 */
const namesFor = (facts: Partial<HubFacts>): string[] =>
  getSections({ ...everybody, ...facts }).flatMap(({ links, externalLinks = [] }) => [
    ...links.filter(({ show }) => show).map(({ texts }) => texts.title.replace('\n', ' ')),
    ...externalLinks.map(({ name }) => name),
  ]);

// Counts visible tiles, without the links below them. The second section, for example, has 12
// tiles, and Investir and the contest tile are hidden, which leaves 10.
test('shows the usual number of tiles in each section', () => {
  const counts = getSections(everybody).map(({ links }) => links.filter(({ show }) => show).length);
  expect(counts).toEqual([8, 10, 4, 5, 2]);
});

// Each row holds the customer, the changed facts, the names gained and the names lost.
test.each<[string, Partial<HubFacts>, string[], string[]]>([
  [
    'the private bank',
    { isPrivateBank: true, isEligibleCarbo: false },
    ['Investir'],
    ['Mes parrainages', 'Épargner', 'Mon empreinte carbone'],
  ],
  [
    'the second tier of the private bank',
    { isPrivateBank: true, isPrivateBankSecondTier: true, isEligibleCarbo: false },
    ['Investir'],
    ['Mes parrainages', 'Épargner', 'Mon empreinte carbone', 'Mon Velbrio'],
  ],
  ['a customer in Monaco', { isEligibleCarbo: false }, [], ['Mon empreinte carbone']],
  ['a former customer of Halvern', { canChangeHalvernIban: true }, ['Changer votre IBAN HLV'], []],
  ['a shared device', { hasSeveralProfiles: true }, ['Mes identifiants'], []],
  ['a tablet', { isTablet: true }, [], ['Mon Vigilo']],
  [
    'a device with a sensor',
    { biometrics: { icon: 'ico_biometric', texts: { title: 'Paramétrer Face ID' } } },
    ['Paramétrer Face ID'],
    [],
  ],
  ['a test build', { showTest: true }, ['Test'], []],
  [
    'a customer who may contest operations',
    { hasContestTile: true, hasContestLink: true },
    ['Contester ou réclamer', 'Contester ou faire une réclamation'],
    [],
  ],
])('adds and removes the right tiles for %s', (_who, facts, gained, lost) => {
  // Compares in both directions. `toEqual` also fixes the order, so a row must list its names as
  // the sections do.
  const usual = namesFor({});
  const names = namesFor(facts);
  expect(names.filter((name) => !usual.includes(name))).toEqual(gained);
  expect(usual.filter((name) => !names.includes(name))).toEqual(lost);
});

// The contest tile is switched on because it is the last product, and the advert must still follow
// it.
test('places the advert after all products, even after the tile to contest operations', () => {
  const advert = {
    id: 'productTileRevive',
    icon: 'ico_add',
    texts: { title: 'Offre' },
    onPress: () => {},
  } as const;
  const [, products] = getSections({ ...everybody, hasContestTile: true }, advert);
  const shown = products.links.filter(({ show }) => show).map(({ texts }) => texts.title);
  expect(shown.slice(-2)).toEqual(['Contester ou réclamer', 'Offre']);
});
