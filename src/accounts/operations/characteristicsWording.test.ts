import {
  capitalize,
  formatDecouvert,
  formatEtat,
  formatTauxPercent,
  formatVersementProgramme,
  formatteTauxVariable,
  type VersementProgramme,
} from './characteristicsWording';

/** Amounts hold spaces that do not break. */
const plain = (text?: string) => text?.replaceAll(/\s/g, ' ');

it.each([
  [0.75, '0,75 %'],
  [10, '10 %'],
])('writes the rate %s', (taux, text) => {
  expect(plain(formatTauxPercent(taux))).toBe(text);
});

it.each([
  ['bimensuel', 'Versement tous les 15 et 30 du mois'],
  ['mensuel', 'Versement mensuel tous les 5 de chaque mois'],
  ['semestriel', 'Versement semestriel'],
  ['trimestriel', 'Versement trimestriel'],
])('words a payment that is %s', (periodicite, periode) => {
  const payment = { versement: true, periodicite, montant: 150, joursVersement: [5, 20] };
  const { montant, ...words } = formatVersementProgramme(payment, '€');
  expect(words).toEqual({ hasVersement: true, periode });
  expect(plain(montant)).toBe('150,00 €');
  expect(formatVersementProgramme({ ...payment, versement: false }, '€')).toEqual({ hasVersement: false });
});

it('says of a payment and of an overdraft no more than the bank has told', () => {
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

it('words the tranches of a variable rate, the last one without an end', () => {
  const tranche = (
    montantInferieureTranche: number,
    montantSuperieurTranche: number,
    tauxTranche: number,
  ) => ({
    montantInferieureTranche,
    montantSuperieurTranche,
    tauxTranche,
  });
  const tranches = formatteTauxVariable([tranche(0, 10_000, 2), tranche(10_000, 9999999999999.99, 1.5)], '€');
  expect(tranches.map(({ phraseMontant, phraseTaux }) => [plain(phraseMontant), plain(phraseTaux)])).toEqual([
    ['De 0,00 € à 10 000,00 €', '2 %'],
    ['Au delà de 10 000,00 €', '1,5 %'],
  ]);
});

it.each([
  ['actif', undefined, 'Actif'],
  ['ACTIF', undefined, 'ACTIF'],
  ['SUSPENDU', '2024-03-05', 'Suspendu depuis le 05/03/2024'],
])('words the state %s', (etat, date, text) => {
  expect(formatEtat(etat, date)).toBe(text);
});

it.each([
  [undefined, true, 'Montant indisponible'],
  [{ authorise: false, decouvert: 500 }, true, 'Montant indisponible'],
  [{ authorise: true, decouvert: 500 }, true, '500,00 €'],
  [{ authorise: true, decouvert: 500 }, false, '500,00 EUR'],
])('words the overdraft %j', (decouvert, memeDevise, text) => {
  expect(plain(formatDecouvert(decouvert, memeDevise, 'EUR'))).toBe(text);
});

it('leaves an empty text empty', () => {
  expect(capitalize('')).toBe('');
});
