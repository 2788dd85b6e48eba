import { toRecap } from '@/accounts/operations/characteristics/recap';
import { toCharacteristics } from '../../../sandbox/accounts/characteristics';
import { seedCustomers } from '../../../sandbox/customers';
import { summaryOf, type Recap } from './summaries';

const TODAY = '2026-03-12';
const accounts = seedCustomers(TODAY).flatMap((customer) => customer.accounts);

const describeAccount = (label: string) => {
  const account = accounts.find(({ terms }) => terms.label === label)!;
  const { product, family } = account.terms;
  const recap = toRecap(toCharacteristics(account, TODAY), product, family);
  return Object.fromEntries(
    summaryOf(recap!, family, product).map(({ title, rows }) => [
      title,
      rows.map((row) => `${row.title}: ${row.result}`),
    ]),
  );
};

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
])('summarises the characteristics of %s', (label, expected) => {
  expect(describeAccount(label)).toEqual(expected);
});

test.each(['PEL', 'Plan Épargne Bancaire', 'PEA espèces', 'Crédit Fideva'])(
  'shows a value on each line of %s',
  (label) => {
    const lines = Object.values(describeAccount(label)).flat();
    expect(lines.length).toBeGreaterThan(4);
    expect(lines.filter((line) => /: $|undefined/.test(line))).toEqual([]);
  },
);

test('returns nothing for a family without a summary, and no rows for a cover account', () => {
  const recap = { decouvert: 'Montant indisponible' } as Recap;
  expect(summaryOf(recap, 'INVESTISSEMENT', 'PROVISA')).toEqual([]);
  expect(summaryOf(recap, 'EPARGNE_FINANCIERE', 'COUVERTURE_SRD')).toEqual([{ title: 'Vide', rows: [] }]);
});

/** Returns copies of a value, each with null instead of one of its fields, at any depth. */
const withGaps = <Value>(value: Value): Value[] =>
  Object.entries((value ?? {}) as Record<string, unknown>).flatMap(([name, member]) => {
    const gaps = typeof member === 'object' ? withGaps(member) : [];
    return Array.isArray(value)
      ? gaps.map((row) => value.with(Number(name), row) as Value)
      : [null, ...gaps].map((gap) => ({ ...value, [name]: gap }));
  });

test('writes no null, NaN or dangling word if the bank leaves out a field', () => {
  const wordings = accounts.flatMap((account) => {
    const { product, family } = account.terms;
    return withGaps(toCharacteristics(account, TODAY)).map((characteristics) => {
      const recap = toRecap(characteristics, product, family);
      return JSON.stringify(recap && summaryOf(recap, family, product));
    });
  });
  expect(wordings.filter((wording) => /.(null|undefined|NaN|1970)| (le|au) ?"/i.test(wording))).toEqual([]);
});
