/**
 * Builds the list of countries that the beneficiary services accept, with the rules for accounts
 * there. Short rows hold what differs between countries, and toCountries adds the flags that a
 * whole table shares. The tables are joined in order, so France comes first.
 */
type Country = {
  code: string;
  label: string;
  isSepa: boolean;
  /**
   * An IBAN must have exactly this many characters. With 0, the number isn't checked.
   */
  lengthIban: number;
  /**
   * Null outside the SEPA zone, even where IBANs exist, as in Brazil.
   */
  prefixIban: string | null;
  bicMandatory: boolean;
};

/** The length is 0 if the country has no IBANs. */
type Row = readonly [code: string, label: string, lengthIban: number];

/**
 * No BIC is mandatory here, but checkBankDetail still asks for one if it doesn't know a French
 * bank.
 */
const inEurope: readonly Row[] = [
  ['FR', 'France', 27],
  ['DE', 'Allemagne', 22],
  ['AT', 'Autriche', 20],
  ['BE', 'Belgique', 16],
  ['BG', 'Bulgarie', 22],
  ['CY', 'Chypre', 28],
  ['HR', 'Croatie', 21],
  ['DK', 'Danemark', 18],
  ['ES', 'Espagne', 24],
  ['EE', 'Estonie', 20],
  ['FI', 'Finlande', 18],
  ['GR', 'Grèce', 27],
  ['HU', 'Hongrie', 28],
  ['IE', 'Irlande', 22],
  ['IS', 'Islande', 26],
  ['IT', 'Italie', 27],
  ['LV', 'Lettonie', 21],
  ['LI', 'Liechtenstein', 21],
  ['LT', 'Lituanie', 20],
  ['LU', 'Luxembourg', 20],
  ['MT', 'Malte', 31],
  ['NO', 'Norvège', 15],
  ['NL', 'Pays-Bas', 18],
  ['PL', 'Pologne', 28],
  ['PT', 'Portugal', 25],
  ['RO', 'Roumanie', 24],
  ['SK', 'Slovaquie', 24],
  ['SI', 'Slovénie', 19],
  ['SE', 'Suède', 24],
  ['CZ', 'Tchéquie', 24],
];

/** SEPA countries for whose accounts the customer must always give a BIC. */
const besideEurope: readonly Row[] = [
  ['MC', 'Monaco', 27],
  ['GB', 'Royaume-Uni', 22],
  ['SM', 'Saint-Marin', 27],
  ['CH', 'Suisse', 21],
];

const outside: readonly Row[] = [
  ['AU', 'Australie', 0],
  ['BR', 'Brésil', 29],
  ['CA', 'Canada', 0],
  ['CI', 'Côte d’Ivoire', 28],
  ['US', 'États-Unis', 0],
  ['JP', 'Japon', 0],
  ['MA', 'Maroc', 28],
  ['SN', 'Sénégal', 28],
  ['TN', 'Tunisie', 24],
  ['TR', 'Turquie', 26],
];

/**
 * With true and true, the row for Monaco gets the prefix "MC" and a mandatory BIC.
 */
const toCountries = (rows: readonly Row[], isSepa: boolean, bicMandatory: boolean): Country[] =>
  rows.map(([code, label, lengthIban]) => ({
    code,
    label,
    isSepa,
    lengthIban,
    prefixIban: isSepa ? code : null,
    bicMandatory,
  }));

/** Countries in which a beneficiary or their bank can be. */
export const countries: readonly Country[] = [
  ...toCountries(inEurope, true, false),
  ...toCountries(besideEurope, true, true),
  ...toCountries(outside, false, true),
];
