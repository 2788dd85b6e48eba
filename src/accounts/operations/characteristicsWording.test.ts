/*
 * Pins the French texts that the wording functions build, by calling them directly with plain
 * objects. Expected texts are written with ordinary spaces, so amounts go through `plain` before
 * they are compared. Besides normal values, the cases cover missing, null and refused ones, which
 * the functions answer with an empty or a fixed text instead of throwing.
 */
import {
  capitalize,
  formatDecouvert,
  formatEtat,
  formatTauxPercent,
  formatVersementProgramme,
  formatteTauxVariable,
  type VersementProgramme,
} from './characteristicsWording';

/** Replaces the non-breaking spaces in amounts with plain ones. */
const plain = (text?: string) => text?.replaceAll(/\s/g, ' ');

it.each([
  [0.75, '0,75 %'],
  [10, '10 %'],
])('formats the rate %s', (taux, text) => {
  expect(plain(formatTauxPercent(taux))).toBe(text);
});

// Only `mensuel` reads the days, and only the first of them: [5, 20] gives 5, and 20 appears
// nowhere. The last two rows reach the default branch, which appends the word as it was sent.
it.each([
  ['bimensuel', 'Versement tous les 15 et 30 du mois'],
  ['mensuel', 'Versement mensuel tous les 5 de chaque mois'],
  ['semestriel', 'Versement semestriel'],
  ['trimestriel', 'Versement trimestriel'],
])('describes a payment that is %s', (periodicite, periode) => {
  const payment = { versement: true, periodicite, montant: 150, joursVersement: [5, 20] };
  const { montant, ...words } = formatVersementProgramme(payment, '€');
  expect(words).toEqual({ hasVersement: true, periode });
  expect(plain(montant)).toBe('150,00 €');
  expect(formatVersementProgramme({ ...payment, versement: false }, '€')).toEqual({ hasVersement: false });
});

it("leaves out what the bank didn't send about a payment or an overdraft", () => {
  // Drops `hasVersement`, the first property of the result, and leaves [periode, montant]. The
  // order of the properties in `formatVersementProgramme` therefore matters here.
  const words = (payment: Omit<VersementProgramme, 'versement'>) =>
    Object.values(formatVersementProgramme({ versement: true, ...payment }, '€')).slice(1);
  expect(words({ periodicite: 'mensuel' })).toEqual(['Versement mensuel', '']);
  expect(words({ periodicite: 'mensuel', joursVersement: null, montant: null })).toEqual([
    'Versement mensuel',
    '',
  ]);
  expect(words({ periodicite: null })).toEqual(['Versement', '']);
  expect(formatDecouvert({ authorise: true }, true, 'EUR')).toBe('Montant indisponible');
});

it('describes the ranges of a variable rate, the last one without an upper limit', () => {
  const tranche = (
    montantInferieureTranche: number,
    montantSuperieurTranche: number,
    tauxTranche: number,
  ) => ({
    montantInferieureTranche,
    montantSuperieurTranche,
    tauxTranche,
  });
  // The upper limit of the second range must equal the module's constant exactly; a different
  // number would be worded as "De … à …".
  const tranches = formatteTauxVariable([tranche(0, 10_000, 2), tranche(10_000, 9999999999999.99, 1.5)], '€');
  expect(tranches.map(({ phraseMontant, phraseTaux }) => [plain(phraseMontant), plain(phraseTaux)])).toEqual([
    ['De 0,00 € à 10 000,00 €', '2 %'],
    ['Au delà de 10 000,00 €', '1,5 %'],
  ]);
});

// Only the first letter is raised and the rest is kept, so `ACTIF` doesn't become `Actif`.
it.each([
  ['actif', undefined, 'Actif'],
  ['ACTIF', undefined, 'ACTIF'],
  ['SUSPENDU', '2024-03-05', 'Suspendu depuis le 05/03/2024'],
])('describes the state %s', (etat, date, text) => {
  expect(formatEtat(etat, date)).toBe(text);
});

// A limit of 500 stays hidden while `authorise` is false. The flag for the customer's own currency
// decides between the symbol and the code.
it.each([
  [undefined, true, 'Montant indisponible'],
  [{ authorise: false, decouvert: 500 }, true, 'Montant indisponible'],
  [{ authorise: true, decouvert: 500 }, true, '500,00 €'],
  [{ authorise: true, decouvert: 500 }, false, '500,00 EUR'],
])('describes the overdraft %j', (decouvert, memeDevise, text) => {
  expect(plain(formatDecouvert(decouvert, memeDevise, 'EUR'))).toBe(text);
});

it('accepts an empty text', () => {
  expect(capitalize('')).toBe('');
});
