/*
 * Runs seeded sandbox accounts through toCharacteristics, toRecap and summaryOf, and compares the
 * final wording. The first test pins the complete text for chosen accounts. The last one blanks
 * one field at a time in the characteristics of every seeded account and searches the output for
 * leftovers of the missing value.
 */
import { toRecap } from '@/accounts/operations/characteristics/recap';
import { toCharacteristics } from '../../../sandbox/accounts/characteristics';
import { seedCustomers } from '../../../sandbox/customers';
import { summaryOf, type Recap } from './summaries';

/**
 * Both the seed and the characteristics take this day, so expected texts such as 'Total des
 * versements au 12/03/2026' stay stable whenever the tests run.
 */
const TODAY = '2026-03-12';
const accounts = seedCustomers(TODAY).flatMap((customer) => customer.accounts);

const describeAccount = (label: string) => {
  // Takes the first account with this label. A label that is not in the seed fails on the next
  // line, when terms is read.
  const account = accounts.find(({ terms }) => terms.label === label)!;
  const { product, family } = account.terms;
  const recap = toRecap(toCharacteristics(account, TODAY), product, family);
  // Tiles become an object keyed by title, so two tiles with the same title would collapse into
  // one. The info key of a row is not compared.
  return Object.fromEntries(
    summaryOf(recap!, family, product).map(({ title, rows }) => [
      title,
      rows.map((row) => `${row.title}: ${row.result}`),
    ]),
  );
};

// Rows are compared in order because they are arrays. The order of the tiles is not checked, since
// toEqual ignores the order of object keys.
test.each([
  ['Compte courant', { COMPTE: ['Autorisation de découvert: 800,00 €'] }],
  ['Compte de M. Henri Moreau', { COMPTE: ['Autorisation de découvert: Montant indisponible'] }],
  [
    'Livret A',
    {
      COMPTE: [
        "Date d'ouverture: 12/09/2024",
        'Solde maximum: 22 950,00 €',
        'Fiscalité: Exonéré d’impôt et de prélèvements sociaux',
        'Versement mensuel tous les 28 de chaque mois: 150,00 €',
        'Rémunération: 2,4 %',
      ],
    },
  ],
  [
    'Livret Terravo',
    {
      COMPTE: [
        "Date d'ouverture: 12/09/2024",
        'Solde maximum: Aucun',
        'Fiscalité: Exonéré d’impôt et de prélèvements sociaux',
      ],
      RÉMUNÉRATION: [
        'De 0,00 € à 50 000,00 €: 0,8 %',
        'De 50 000,00 € à 150 000,00 €: 1,1 %',
        'Au delà de 150 000,00 €: 1,35 %',
      ],
    },
  ],
  [
    'Réserve Provisa',
    {
      'ELÉMENTS CONTRACTUELS': [
        'Etat du contrat: Suspendu depuis le 09/01/2026',
        'Réserve maximum: 3 000,00 €',
        'Périodicité des prélévements: Mensuelle',
        'Compte de prélèvement: Compte courant',
      ],
      'SITUATION AU 12/02/2026': [
        'Taux nominal (hors assurance): 9,85 %',
        'Réserve utilisée: 640,00 €',
        'Montant prochaine échéance: 60,00 €',
      ],
    },
  ],
  [
    'PEL',
    {
      INFORMATIONS: [
        "Date d'ouverture: 12/09/2024",
        "Date d'échéance: 12/09/2028",
        'Fiscalité: Exonéré d’impôt et de prélèvements sociaux',
        'Rémunération: 2 %',
      ],
      EVOLUTION: [
        'Virement Mensuel: 45,00 €',
        'Epargne versée au 31/12/2025: 15 300,00 €',
        'Intérêts acquis au 31/12/2025: 285,60 €',
        'Versements effectués depuis le 31/12/2025: 540,00 €',
      ],
    },
  ],
  [
    'Plan Épargne Bancaire',
    {
      INFORMATIONS: [
        "Date d'ouverture: 12/09/2024",
        "Date d'échéance: 12/09/2032",
        'Premier versement: 12/09/2024',
        'Prochain versement: 12/04/2026',
        'Dernier versement: 12/02/2026',
        'Versement initial: 10 000,00 €',
        'Versement mensuel: 100,00 €',
        'Fiscalité: Prélèvement forfaitaire unique',
      ],
      'RÉMUNÉRATION GARANTIE À ÉCHEANCE': ['TRAAB: 2,62 %', 'TNAB: 2,75 %'],
      'SITUATION COURANTE': [
        'Capital versé: 11 600,00 €',
        "Intérêts en cours d'acquisition*: 402,18 €",
        'Intérêts acquis en cas de sortie anticipée: 146,25 €',
      ],
      'SITUATION 1ER JANVIER': ['Capital versé: 10 600,00 €', "Intérêts en cours d'acquisition*: 168,40 €"],
      'SITUATION AU 8EME ANNIVERSAIRE': [
        'Capital versé: 19 600,00 €',
        "Intérêts bruts versés à l'échéance: 3 312,07 €",
      ],
    },
  ],
  [
    'PEA espèces',
    {
      COMPTE: [
        'Solde au dernier relevé le 12/02/2026: 419,05 €',
        "Date d'ouverture: 12/09/2024",
        "Date d'échéance: 12/09/2029",
        'Total des versements au 12/03/2026: 9 400,00 €',
        'Le total des versements ne peut être supérieur à: 150 000,00 €',
      ],
    },
  ],
  [
    'Crédit Fideva',
    {
      'SITUATION AU 12/02/2026': [
        'Etat du contrat: Actif',
        'Montant utilisé: 2 300,00 €',
        'Montant disponible: 7 700,00 €',
        'Montant autorisé: 10 000,00 €',
        "Date d'ouverture: 12/09/2023",
        'Taux: 4,6 %',
      ],
    },
  ],
])('summarises the characteristics of %s', (label, expected) => {
  expect(describeAccount(label)).toEqual(expected);
});

test('returns nothing for a family without a summary, and no rows for a cover account', () => {
  const recap = { decouvert: 'Montant indisponible' } as Recap;
  // PROVISA has a summary only under PRET, so the same product under another family finds nothing.
  expect(summaryOf(recap, 'INVESTISSEMENT', 'PROVISA')).toEqual([]);
  expect(summaryOf(recap, 'EPARGNE_FINANCIERE', 'COUVERTURE_SRD')).toEqual([{ title: 'Vide', rows: [] }]);
});

/** Returns copies of a value, each with null instead of one of its fields, at any depth. */
const withGaps = <Value>(value: Value): Value[] =>
  Object.entries((value ?? {}) as Record<string, unknown>).flatMap(([name, member]) => {
    // A null member also has the type 'object', and withGaps then returns no copies for it. Other
    // primitives have no inner fields to blank.
    const gaps = typeof member === 'object' ? withGaps(member) : [];
    // Array items are not replaced by null themselves, only the fields inside them. For example, {
    // a: 1, b: { c: 2 } } gives three copies: a null, b null, and b with c null.
    return Array.isArray(value)
      ? gaps.map((row) => value.with(Number(name), row) as Value)
      : [null, ...gaps].map((gap) => ({ ...value, [name]: gap }));
  });

test('writes no null, NaN or dangling word if the bank leaves out a field', () => {
  const wordings = accounts.flatMap((account) => {
    const { product, family } = account.terms;
    return withGaps(toCharacteristics(account, TODAY)).map((characteristics) => {
      const recap = toRecap(characteristics, product, family);
      // Without a recap this yields the bare text null, or undefined, instead of a list of tiles.
      return JSON.stringify(recap && summaryOf(recap, family, product));
    });
  });
  // The leading dot demands a character before the word, so the bare null of an account without a
  // recap passes. 1970 reveals a null that was turned into a date, and the last part finds a title
  // that ends in "le" or "au" just before its closing quote.
  expect(wordings.filter((wording) => /.(null|undefined|NaN|1970)| (le|au) ?"/i.test(wording))).toEqual([]);
});
