/** Format of an argument. */
export type ArgumentType =
  | 'DATE'
  | 'MONTANT'
  | 'STRING'
  | 'TAUX'
  | 'CPX_JSON_PERIOD'
  | 'CPX_JSON_AMOUNT'
  | 'TAUX_TRANCHES'
  | 'MONTANT_TRANCHES';

/** Field of a node that replaces a placeholder, with its format. */
export type Argument = readonly [jsonkey: string, type: ArgumentType];

/**
 * The style decides more than appearance. getABMCharacteristicNodeTitle looks for exactly 'TITLE'
 * in the first line, so a template that opens with 'TITLE_WITH_DATA', 'TITLE_BLACK' or 'GAUGE'
 * gives a row with an empty label. This is the case for JAUGE, BOUTON_NEW and the variant of
 * TAUX_EN_VIGUEUR with rate brackets. Changing a 'TITLE' to another style blanks the label without
 * any type error.
 */
type Style =
  | 'TITLE'
  | 'SUB_LINE'
  | 'SUB_LINE_SMALL'
  | 'TITLE_WITH_DATA'
  | 'SUB_LINE_WITH_DATA'
  | 'TITLE_BLACK'
  | 'BUTTON'
  | 'GAUGE';

/** Text whose placeholders "$1", "$2" and so on are replaced by its arguments. */
export type Element = { style?: Style; value?: string; args?: readonly Argument[]; multiLine?: true };
/**
 * Order matters if a line holds several titles, because the search stops at the first one. The
 * arrays are read-only since the templates are shared constants: getMatchingCell hands out the
 * stored cell itself, and an element added or replaced by one caller would change the wording for
 * later calls.
 */
export type Line = readonly Element[];
/**
 * The lines of a cell play different parts. Only the first supplies the label, so
 * CARTE_CAP_RET_GLOB, with a title in each of its four lines, shows just 'Capacité de retrait
 * global'. The fields of all lines count when a variant is chosen, however. In PERIODICITE_VERS,
 * jour1 and jour2 stand in the second line and still decide whether a variant qualifies. Removing
 * a line that seems unused can therefore change which variant wins.
 */
export type Cell = readonly Line[];

/** One template, or several variants. The fields of a node decide which variant applies. */
export type AccountCharacteristicConfig = { cell: Cell } | { variants: readonly Cell[] };

/**
 * Arguments are matched by position: the first replaces "$1", the second "$2". Each one replaces a
 * single occurrence, so a field that appears twice must be listed twice, as montantTranches is for
 * '$1% de $2 à $3'. An argument without a placeholder is allowed and changes no text, like the
 * last six of the BUTTON element, but it still counts as a field that a variant requires. Without
 * arguments, args is an empty list and the element requires nothing.
 */
const element = (style: Style, value: string, ...args: Argument[]): Element => ({ style, value, args });
/**
 * In the first line of a cell, this is the text that becomes the label of a row or the title of a
 * section. The colon belongs to the wording, which is why headings such as 'Caractéristiques' have
 * none. For PEP_TAUX, date1 '2024-01-01' and date2 '2024-12-31' turn 'Taux révisable du $1 au $2
 * :' into 'Taux révisable du 01/01/2024 au 31/12/2024 :'. A field that is absent, null or empty is
 * replaced by an empty text, and the words around it stay.
 */
const title = (value: string, ...args: Argument[]) => element('TITLE', value, ...args);
/**
 * formatCharacteristics doesn't take the value of a row from here: valueOf picks it from the node
 * by type. The rate of TAUX_EN_VIGUEUR reads '$1 %' below, yet the row shows '3.5%' without a
 * space. To change a displayed value, or to show one for a new type, edit valueOf as well. The
 * arguments do matter among variants, because a node without the field of a sub line can't match
 * that variant, even if its title needs nothing.
 */
const subLine = (value: string, ...args: Argument[]) => element('SUB_LINE', value, ...args);
/**
 * In the templates below it adds a remark in a second line, so its text doesn't reach the label.
 * Its arguments can still steer the choice of a variant: a PERIODICITE_VERS node with periode,
 * montant and jour1 matches the variant that needs these three, but not the one that also needs
 * jour2. The remark of ASV_DateEtMnt_005 has no arguments and requires nothing.
 */
const small = (value: string, ...args: Argument[]) => element('SUB_LINE_SMALL', value, ...args);
/**
 * Each parameter is a line of the same cell, so a second parameter adds a line and not an
 * alternative. The fields of the node aren't checked for a single template: it applies even if
 * they are absent. ASV_AnneeEtMnt_001 without annee thus gives 'Epargne constituée au 31/12/ :'.
 * Use oneOf if the wording has to change when a field is missing. getMatchingCell recognises this
 * form by the presence of the cell key.
 */
const one = (...cell: Line[]): AccountCharacteristicConfig => ({ cell });
/**
 * Each parameter is a whole cell, hence one more pair of brackets than in one. A field that is
 * present but null counts as present. TAUX_EN_VIGUEUR with date and tauxNominal fits the variants
 * with one and with two fields, and the one with two wins. Order only matters between variants
 * with equally many fields, where the later one wins. If none fits, the label is empty. A variant
 * without fields, like 'Situation' in SITU, prevents this because it fits any node.
 */
const oneOf = (...variants: Cell[]): AccountCharacteristicConfig => ({ variants });

/** The bank's wording for each type of node. */
const templates: Partial<Record<string, AccountCharacteristicConfig>> = {
  MULTI_OPT_CREDIT: one([title('Option Crédit :'), subLine('$1', ['libelle', 'STRING'])]),
  MULTI_DATE_OUV: one([title("Date d'ouverture :"), subLine('$1', ['date', 'DATE'])]),
  SITU: oneOf([[title('Situation au $1', ['dateSitu', 'DATE'])]], [[title('Situation')]]),
  CAR: one([title('Caractéristiques')]),
  ASV_Mnt_001: one([
    title('Epargne constituée à la dernière date connue :'),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_Mnt_002: one([
    title('Capital constitué à la dernière date connue :'),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_Mnt_003: one([title('Versement :'), subLine('$1', ['montant', 'MONTANT'])]),
  ASV_Mnt_004: one([title('Dont versements après 70 ans :'), subLine('$1', ['montant', 'MONTANT'])]),
  ASV_Mnt_005: one([title('Avances en cours :'), subLine('$1', ['montant', 'MONTANT'])]),
  ASV_Mnt_006: one([title('Total des rachats :'), subLine('$1', ['montant', 'MONTANT'])]),
  ASV_AnneeEtMnt_001: one([
    title('Epargne constituée au 31/12/$1 :', ['annee', 'STRING']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_AnneeEtMnt_002: one([
    title('Capital constitué au 31/12/$1 :', ['annee', 'STRING']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_DateEtMnt_001: one([
    title('Epargne constituée au $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_DateEtMnt_002: one([
    title('Capital constitué au $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_DateEtMnt_003: one([
    title('Total des versements effectués depuis le $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_Mnt_007: one([
    title('Montant minimum annuel des versements déductibles :'),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_DateEtMnt_004: one([
    title('Valeur ISF au $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  ASV_DateEtMnt_005: one(
    [title('Valeur ISF au $1 :', ['date', 'DATE']), subLine('$1', ['montant', 'MONTANT'])],
    [small('(sous réserve des opérations en cours et de la périodicité de la valorisation)')],
  ),
  ASV_Lbl_001: one([title('Type de gestion :'), subLine('$1', ['libelle', 'STRING'])]),
  ASV_Date_006: one([title('Horizon de gestion :'), subLine('$1', ['date', 'DATE'])]),
  ASV_Lbl_003: one([title('Cadre fiscal :'), subLine('$1', ['libelle', 'STRING'])]),
  ASV_Date_001: one([title("Date d'effet :"), subLine('$1', ['date', 'DATE'])]),
  ASV_Date_002: one([title("Date d'effet fiscal :"), subLine('$1', ['date', 'DATE'])]),
  ASV_Date_003: one([title("Date d'échéance :"), subLine('$1', ['date', 'DATE'])]),
  ASV_Lbl_004: one([title('$1', ['libelle', 'STRING'])]),
  ASV_Lbl_005: one([title('Programme de versements :'), subLine('$1', ['libelle', 'STRING'])]),
  ASV_Lbl_006: one([title("Programme d'arbitrages :"), subLine('$1', ['libelle', 'STRING'])]),
  ASV_Lbl_007: one([title('Programme de rachats :'), subLine('$1', ['libelle', 'STRING'])]),
  ASV_Date_004: one([title('Date de valorisation :'), subLine('$1', ['date', 'DATE'])]),
  ASV_Mnt_008: one([title('Valorisation du contrat :'), subLine('$1', ['montant', 'MONTANT'])]),
  ASV_Mnt_009: one([title("Montant de l'avance :"), subLine('$1', ['montant', 'MONTANT'])]),
  ASV_Lbl_008: one([title('Contrat N° :'), subLine('$1', ['libelle', 'STRING'])]),
  ASV_Date_005: one([title("Date d'effet :"), subLine('$1', ['date', 'DATE'])]),
  OPT_CREDIT: one([title('Option crédit :'), subLine('$1', ['libelle', 'STRING'])]),
  DATE_OUV: one([title('Date d’ouverture :'), subLine('$1', ['date', 'DATE'])]),
  DATE_ECHEANCE: one([title('Date d’échéance :'), subLine('$1', ['date', 'DATE'])]),
  MENSUALITE: oneOf(
    [[title('Mensualité du $1 :', ['date', 'DATE']), subLine('$1', ['montant', 'MONTANT'])]],
    [[title('Mensualité :'), subLine('$1', ['montant', 'MONTANT'])]],
  ),
  TAUX_HORS_ASS: one([title('Taux (hors assurance) :'), subLine('$1 %', ['taux', 'TAUX'])]),
  TAUX_NOM_HORS_ASS: one([title('Taux nominal (hors assurance) :'), subLine('$1 %', ['taux', 'TAUX'])]),
  TAUX_EN_VIGUEUR: oneOf(
    [[title('Taux en vigueur :'), subLine('$1 %', ['tauxNominal', 'TAUX'])]],
    [[title('Taux en vigueur :'), subLine('$1', ['label', 'STRING'])]],
    [[title('Taux en vigueur au $1 :', ['date', 'DATE']), subLine('$1 %', ['tauxNominal', 'TAUX'])]],
    [
      [element('TITLE_WITH_DATA', 'Taux en vigueur au $1 :', ['date', 'DATE'])],
      [
        element(
          'SUB_LINE_WITH_DATA',
          '$1% de 0,00 € à $2',
          ['tauxTranches', 'TAUX_TRANCHES'],
          ['montantTranches', 'MONTANT_TRANCHES'],
        ),
      ],
      [
        {
          ...element(
            'SUB_LINE_WITH_DATA',
            '$1% de $2 à $3',
            ['tauxTranches', 'TAUX_TRANCHES'],
            ['montantTranches', 'MONTANT_TRANCHES'],
            ['montantTranches', 'MONTANT_TRANCHES'],
          ),
          multiLine: true,
        },
      ],
      [
        element(
          'SUB_LINE_WITH_DATA',
          '$1% au-delà de $2',
          ['tauxTranches', 'TAUX_TRANCHES'],
          ['montantTranches', 'MONTANT_TRANCHES'],
        ),
      ],
    ],
  ),
  RESERVE_UTIL: one([title('Réserve utilisée :'), subLine('$1', ['montant', 'MONTANT'])]),
  RESERVE_DISPO: one([title('Réserve disponible :'), subLine('$1', ['montant', 'MONTANT'])]),
  RESERVE_AUTO: one([title('Réserve autorisée :'), subLine('$1', ['montant', 'MONTANT'])]),
  RESERVE_MAXIMUM: one([title('Réserve maximum :'), subLine('$1', ['montant', 'MONTANT'])]),
  MONTANT_UTIL: one([title('Montant utilisé :'), subLine('$1', ['montant', 'MONTANT'])]),
  MONTANT_DISPO: one([title('Montant disponible :'), subLine('$1', ['montant', 'MONTANT'])]),
  MONTANT_AUTO: one([title('Montant autorisé :'), subLine('$1', ['montant', 'MONTANT'])]),
  PROCHAINE_ECHEANCE: one([
    title('Montant $1 échéance :', ['libelle', 'STRING']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  JOUR_ECHEANCE: one([title('Échéance mensuelle prélevée le :'), subLine('$1', ['libelle', 'STRING'])]),
  PERIODICITE_PREL: one([title('Périodicité du prélèvement :'), subLine('$1', ['libelle', 'STRING'])]),
  COMPTE_PREL: one([title('Compte de prélèvement :'), subLine('$1', ['libelle', 'STRING'])]),
  PERIODICITE_VERS: oneOf(
    [
      [title('Versement $1 :', ['periode', 'STRING']), subLine('$1', ['montant', 'MONTANT'])],
      [small('au $1 et au $2 de chaque mois', ['jour1', 'STRING'], ['jour2', 'STRING'])],
    ],
    [
      [title('Versement $1 :', ['periode', 'STRING']), subLine('$1', ['montant', 'MONTANT'])],
      [small('au $1 de chaque mois', ['jour1', 'STRING'])],
    ],
    [[title('Versement $1 :', ['periode', 'STRING']), subLine('$1', ['montant', 'MONTANT'])]],
    [[title('Versement $1', ['periode', 'STRING'])]],
  ),
  FISCALITE: oneOf(
    [[title('Fiscalité au $1 :', ['date', 'DATE']), subLine('$1', ['libelle', 'STRING'])]],
    [[title('Fiscalité :'), subLine('$1', ['libelle', 'STRING'])]],
  ),
  EPARGNE_SOLIDAIRE: one([title('Service d’épargne solidaire')]),
  DERNIER_RELEVE: oneOf(
    [[title('Solde au dernier relevé le $1 :', ['date', 'DATE']), subLine('$1', ['montant', 'MONTANT'])]],
    [[title('Solde au dernier relevé :'), subLine('$1', ['montant', 'MONTANT'])]],
  ),
  CAPITAL_RESTANT_DU: one([title('Capital restant dû :'), subLine('$1', ['montant', 'MONTANT'])]),
  MONTANT_PRET: one([title('Montant du prêt :'), subLine('$1', ['montant', 'MONTANT'])]),
  DUREE_PRET: one([title('Durée du prêt :'), subLine('$1 mois', ['libelle', 'STRING'])]),
  DATE_FIN: one([title('Date de fin :'), subLine('$1', ['date', 'DATE'])]),
  CARTE_N_CPT_DEB: one([title('Numéro de compte débité :'), subLine('$1', ['libelle', 'STRING'])]),
  CARTE_TYPE_DEB: one([title('Type de débit :'), subLine('$1', ['libelle', 'STRING'])]),
  CARTE_J_DEB: one([title('Date d’arrêté :'), subLine('Le $1 du mois', ['libelle', 'STRING'])]),
  CARTE_CAP_PMENT: one([
    title('Capacité de paiement $1 :', ['capacitePaiement', 'CPX_JSON_PERIOD']),
    subLine('$1', ['capacitePaiement', 'CPX_JSON_AMOUNT']),
  ]),
  CARTE_CAP_RET_MOD: one([
    title('Capacité de retrait modulable $1 :', ['retrait', 'CPX_JSON_PERIOD']),
    subLine('$1', ['retrait', 'CPX_JSON_AMOUNT']),
  ]),
  CARTE_CAP_RET_GLOB: one(
    [
      title('Capacité de retrait global $1 :', ['retraitGlobal', 'CPX_JSON_PERIOD']),
      subLine('$1', ['retraitGlobal', 'CPX_JSON_AMOUNT']),
    ],
    [title('Dont :')],
    [
      title('ZQ et étranger $1 :', ['retraitEtranger', 'CPX_JSON_PERIOD']),
      subLine('$1', ['retraitEtranger', 'CPX_JSON_AMOUNT']),
    ],
    [
      title('Autres banques CB France $1 :', ['retraitInterBancaire', 'CPX_JSON_PERIOD']),
      subLine('$1', ['retraitInterBancaire', 'CPX_JSON_AMOUNT']),
    ],
  ),
  CARTE_E_CART: one([title('Service e-Carte Bleue :'), subLine('$1', ['libelle', 'STRING'])]),
  FLUVIA_N_CPT_ASS: one([title('N° CAV associé :'), subLine('$1', ['libelle', 'STRING'])]),
  FLUVIA_N_CB_ALT: one([title('N° CB Fluvia :'), subLine('$1', ['libelle', 'STRING'])]),
  FLUVIA_N_CB_ASS: one([title('N° CB associée :'), subLine('$1', ['libelle', 'STRING'])]),
  FLUVIA_ASS_DIT: one([title('Assurance DIT :'), subLine('$1', ['libelle', 'STRING'])]),
  FLUVIA_ASS_PERTE_E: one([title('Assurance perte d’emploi :'), subLine('$1', ['libelle', 'STRING'])]),
  FLUVIA_RYTHME_REMB: one([title('Rythme de remboursement actuel :'), subLine('$1', ['libelle', 'STRING'])]),
  DATE_PROCHAIN_VER: one([title('Date du prochain versement :'), subLine('$1', ['date', 'DATE'])]),
  EPARGNE_VERSEE: one([
    title('Epargne versée au $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  INTERET_ACQUIS: oneOf(
    [[title('Intérêts acquis au $1 :', ['date', 'DATE']), subLine('$1', ['montant', 'MONTANT'])]],
    [[title('Intérêts acquis :'), subLine('$1', ['montant', 'MONTANT'])]],
  ),
  PEL_PRIME_ETAT_CAPITALISEE: one([
    title('Prime d’État capitalisée au $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  VER_EFFECTUE_DEPUIS: one([
    title('Versements effectués depuis le $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  PEA_TOTAL_VERS: one([
    title('Total des versements au $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  PEA_PLAFOND_VERS: one([
    title('Le total des versements ne peut être supérieur à :'),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  PEA_PHASE_DESINVES: one([title('$1', ['libelle', 'STRING'])]),
  PEP_ARRIVE_A_ECHEANCE: one([title('$1', ['libelle', 'STRING'])]),
  PEP_PERIODICITE_RETRAIT: oneOf(
    [[title('Retrait $1 :', ['periode', 'STRING']), subLine('$1', ['montant', 'MONTANT'])]],
    [[title('Retrait $1 :', ['periode', 'STRING'])]],
  ),
  PEP_DATE_PROCHAIN_RETRAIT: one([title('Date du prochain retrait :'), subLine('$1', ['date', 'DATE'])]),
  PEP_RETRAIT_EFFECTUE_DEPUIS: one([
    title('Retraits effectués depuis le $1 :', ['date', 'DATE']),
    subLine('$1', ['montant', 'MONTANT']),
  ]),
  PEP_TAUX: one([
    title('Taux révisable du $1 au $2 :', ['date1', 'DATE'], ['date2', 'DATE']),
    subLine('$1%', ['taux', 'TAUX']),
  ]),
  SEPARATEUR: oneOf([[title('$1', ['libelle', 'STRING'])]], [[{}]]),
  DATE: one([title('$1 :', ['libelle', 'STRING']), subLine('$1', ['date', 'DATE'])]),
  TEXTE: one([title('$1 :', ['libelle', 'STRING']), subLine('$1', ['valeur', 'STRING'])]),
  MONTANT: one([title('$1 :', ['libelle', 'STRING']), subLine('$1', ['montant', 'MONTANT'])]),
  TAUX: one([title('$1 :', ['libelle', 'STRING']), subLine('$1%', ['taux', 'TAUX'])]),
  BOUTON_NEW: one(
    [element('TITLE_BLACK', '$1', ['texte', 'STRING'])],
    [
      element(
        'BUTTON',
        '$1',
        ['libelle', 'STRING'],
        ['numero', 'STRING'],
        ['url', 'STRING'],
        ['titre', 'STRING'],
        ['isTablet', 'STRING'],
        ['isOOB', 'STRING'],
        ['messagePopin', 'STRING'],
      ),
    ],
  ),
  JAUGE: one([
    element(
      'GAUGE',
      '$1',
      ['libelleInfoCapacite', 'STRING'],
      ['montantRestant', 'MONTANT'],
      ['pourcentageRestantAConsommerPaiement', 'STRING'],
      ['montantConsommer', 'MONTANT'],
      ['infoClient', 'STRING'],
    ),
  ]),
};

/**
 * The type comes from the bank, so it can be any text. Without the hasOwn check, 'constructor'
 * would find the function that every object inherits, and getMatchingCell would then fail on its
 * absent variants. An unknown type gives undefined, which ends as an empty label and not as an
 * error. The value is worked out independently: ASV_Lbl_002 has no template, but its row still
 * shows libelle. A new type therefore needs an entry above for its label and a rule in valueOf for
 * its value.
 */
export const getAccountCharacteristicConfig = (type: string): AccountCharacteristicConfig | undefined =>
  Object.hasOwn(templates, type) ? templates[type] : undefined;
