/*
 * Turns the recap of an account into titled groups of rows. summaryOf looks for a builder under
 * the family alone, then under the family joined with recapitulatifType, or with the product if
 * the recap has no such type. The builder picks fields in display order and passes them through
 * row and dated, which keep absent values out of the text. Amounts, dates and rates must arrive as
 * finished strings, because nothing is formatted here.
 */
import type { MessagesInfo } from '@/accounts/accountTexts';
import type { toRecap } from '@/accounts/operations/characteristics/recap';

/**
 * Derived from toRecap, so a field that is renamed there stops compiling in the builders below.
 * NonNullable drops the empty result, which callers have to handle before they call summaryOf.
 */
export type Recap = NonNullable<ReturnType<typeof toRecap>>;

/**
 * info is a key of MessagesInfo, not the explanation itself, and the compiler rejects a key that
 * doesn't exist there. An empty result still makes a row.
 */
type Row = { title: string; result: string; info?: keyof typeof MessagesInfo };
/**
 * rows can be empty, as for COUVERTURE_SRD, so a consumer can't rely on a first row.
 */
type Tile = { title: string; rows: Row[] };

/**
 * The test against object looks redundant, but it makes TypeScript handle each member of the union
 * separately. Members without the field contribute never, which vanishes. That is how taux can be
 * a text for one product and a list of brackets for another, and why the variable rate builder
 * checks Array.isArray first.
 */
type MemberOf<Union, Name> = Union extends object ? (Name extends keyof Union ? Union[Name] : never) : never;
/**
 * A plain keyof on a union gives only the names that all members share. Taken member by member, {
 * a: string } | { b: number } gives 'a' | 'b' instead of never.
 */
type NamesOf<Union> = Union extends object ? keyof Union : never;
/** All fields that any product can have. Each product has only some of them. */
type Lines = { [Name in NamesOf<Recap>]?: MemberOf<Recap, Name> };

/**
 * Anything but a string becomes an empty result, including null, undefined and also numbers. A
 * missing value therefore leaves its title in place with nothing beside it: row('Taux', null) has
 * the result ''.
 */
const row = (title: string, result: unknown, info?: Row['info']): Row => ({
  title,
  result: typeof result === 'string' ? result : '',
  info,
});

/** Adds a day to a title. Without a day, the words that lead to it are removed, too. */
const dated = (text: string, day?: string): string =>
  day ? `${text} ${day}` : text.replace(/( depuis)? (le|au)$/i, '');

/**
 * Serves two product keys, so a change here affects both. If the bank gives no dates, the titles
 * shrink to 'Solde au dernier relevé' and 'Total des versements'. The inner "au" survives because
 * dated only cuts at the end of the text.
 */
const sharePlan = (recap: Lines): Tile[] => [
  {
    title: 'COMPTE',
    rows: [
      row(dated('Solde au dernier relevé le', recap.dateDernierReleve), recap.soldeDernierReleve),
      row("Date d'ouverture", recap.dateOuverture),
      row("Date d'échéance", recap.dateEcheance),
      row(dated('Total des versements au', recap.dateTotalVersement), recap.totalVersement),
      row('Le total des versements ne peut être supérieur à', recap.montantPlafondDuCumulDesVersements),
    ],
  },
];

/** Summaries by family. Most keys also contain the product or the way it pays interest. */
const summaries: Partial<Record<string, (recap: Lines) => Tile[]>> = {
  // This key is the family alone, so it matches first, whatever the product or recapitulatifType.
  // Adding a bare 'PRET' key would in the same way hide both 'PRET PROVISA' and 'PRET
  // CREDIT_FIDEVA'.
  COMPTE_A_VUE: (recap) => [{ title: 'COMPTE', rows: [row('Autorisation de découvert', recap.decouvert)] }],

  'PRET PROVISA': (recap) => [
    {
      title: 'ELÉMENTS CONTRACTUELS',
      rows: [
        row('Etat du contrat', recap.etatContrat),
        row('Réserve maximum', recap.montantReserveMaximum),
        row('Périodicité des prélévements', recap.periodicite),
        row('Compte de prélèvement', recap.comptePrelevement),
      ],
    },
    {
      title: dated('SITUATION AU', recap.dateSituation),
      rows: [
        row('Taux nominal (hors assurance)', recap.taux),
        row('Réserve utilisée', recap.montantReserveUtilise),
        row('Montant prochaine échéance', recap.montantProchaineEcheance),
      ],
    },
  ],

  'PRET CREDIT_FIDEVA': (recap) => [
    {
      title: dated('SITUATION AU', recap.dateDernierReleve),
      rows: [
        row('Etat du contrat', recap.etatContrat),
        row('Montant utilisé', recap.montantUtilise),
        row('Montant disponible', recap.montantDisponible),
        row('Montant autorisé', recap.montantAutorise),
        row("Date d'ouverture", recap.dateOuverture),
        row('Taux', recap.taux),
      ],
    },
  ],

  'EPARGNE_FINANCIERE PEA_ESPECES': sharePlan,
  'EPARGNE_FINANCIERE PEA_PME_ESPECES': sharePlan,
  'EPARGNE_FINANCIERE COUVERTURE_SRD': () => [{ title: 'Vide', rows: [] }],

  'COMPTE_EPARGNE TAUX_FIXE': ({ versementProgramme, ...recap }) => [
    {
      title: 'COMPTE',
      rows: [
        row("Date d'ouverture", recap.dateOuverture),
        row('Solde maximum', recap.montantPlafond),
        row('Fiscalité', recap.fiscalite),
        ...(versementProgramme?.hasVersement
          ? [row(versementProgramme.periode ?? '', versementProgramme.montant)]
          : []),
        row('Rémunération', recap.taux),
      ],
    },
  ],

  'COMPTE_EPARGNE TAUX_VARIABLE': ({ taux, ...recap }) => [
    {
      title: 'COMPTE',
      rows: [
        row("Date d'ouverture", recap.dateOuverture),
        row('Solde maximum', recap.montantPlafond),
        row('Fiscalité', recap.fiscalite),
      ],
    },
    ...(Array.isArray(taux) && taux.length > 0
      ? [
          {
            title: 'RÉMUNÉRATION',
            rows: taux.map(({ phraseMontant = '', phraseTaux }) => row(phraseMontant, phraseTaux)),
          },
        ]
      : []),
  ],

  'EPARGNE_A_TERME TAUX_PEL': ({ dateDernierJourAnneeDerniere: lastYear, ...recap }) => [
    {
      title: 'INFORMATIONS',
      rows: [
        row("Date d'ouverture", recap.dateOuverture),
        row("Date d'échéance", recap.dateEcheance),
        row('Fiscalité', recap.fiscalite),
        row('Rémunération', recap.tauxAnnuelBrut),
      ],
    },
    {
      title: 'EVOLUTION',
      rows: [
        row('Virement Mensuel', recap.montantVersement),
        row(dated('Epargne versée au', lastYear), recap.montantEpargneVerse),
        row(dated('Intérêts acquis au', lastYear), recap.interetAcquis),
        row(dated('Versements effectués depuis le', lastYear), recap.versementsEffectues),
      ],
    },
  ],

  'EPARGNE_A_TERME TAUX_PEB': (recap) => [
    {
      title: 'INFORMATIONS',
      rows: [
        row("Date d'ouverture", recap.dateOuverture),
        row("Date d'échéance", recap.dateEcheance),
        row('Premier versement', recap.premierVersement),
        row('Prochain versement', recap.prochainVersement),
        row('Dernier versement', recap.dernierVersement),
        row('Versement initial', recap.versementInitial),
        row('Versement mensuel', recap.versementMensuel),
        row('Fiscalité', recap.fiscalite),
      ],
    },
    {
      title: 'RÉMUNÉRATION GARANTIE À ÉCHEANCE',
      rows: [
        row('TRAAB', recap.tauxRendementActuarielAnnuelBrut, 'TRAAP'),
        row('TNAB', recap.tauxNominalAnnuelBrut, 'TNAB'),
      ],
    },
    {
      title: 'SITUATION COURANTE',
      rows: [
        row('Capital versé', recap.capitalVerse, 'CAPITAL_VERSE'),
        row(
          "Intérêts en cours d'acquisition*",
          recap.interetEnCoursAcquisition,
          'INTERETS_EN_COURS_ACQUISITION',
        ),
        row(
          'Intérêts acquis en cas de sortie anticipée',
          recap.interetAcquisSortieAnticipee,
          'INTERETS_ACQUIS_SORTIE_ACQUISITION',
        ),
      ],
    },
    {
      title: 'SITUATION 1ER JANVIER',
      rows: [
        row('Capital versé', recap.capitalVersePremierJanvier, 'CAPITAL_VERSE_SITUATION_JANVIER'),
        row(
          "Intérêts en cours d'acquisition*",
          recap.interetEnCoursAcquisitionPremierJanvier,
          'INTERETS_EN_COURS_ACQUISITION__SITUATION_JANVIER',
        ),
      ],
    },
    {
      title: 'SITUATION AU 8EME ANNIVERSAIRE',
      rows: [
        row('Capital versé', recap.capitalVerseHuitAnniversaire, 'CAPITAL_VERSE_SITUATION_ANNIVERSAIRE'),
        row(
          "Intérêts bruts versés à l'échéance",
          recap.interetBrutsVersesEcheance,
          'INTERETS_BRUTS_VERSES_ANNIVERSAIRE',
        ),
      ],
    },
  ],
};

/** Returns the rows to show, grouped under titles, or an empty list for a family without a summary. */
export const summaryOf = (recap: Lines, typePrestation = '', produit = ''): Tile[] =>
  (summaries[typePrestation] ?? summaries[`${typePrestation} ${recap.recapitulatifType ?? produit}`])?.(
    recap,
  ) ?? [];
