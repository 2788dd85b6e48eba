/*
 * Checks which rows the recap gives for a missing, complete or partial address, and how the
 * account number is named, grouped and hinted at depending on the country.
 */
import type { Country, PersonalsInfo } from '../services/beneficiaries';
import { ibanHelper, numberAccountPlaceHolderHelper } from './accountNumber';
import { bankRows, personalRows } from './recapSections';

/**
 * The length of 22 includes the two letters of the prefix, which is why the tests expect 20
 * characters after "DE".
 */
const germany: Country = {
  code: 'DE',
  label: 'Allemagne',
  isSepa: true,
  lengthIban: 22,
  prefixIban: 'DE',
  bicMandatory: false,
};

/**
 * Has no address, wording or BIC, so each case of the table shows exactly what its own fields add.
 */
const info: PersonalsInfo = {
  refSiCheckPersonalData: 'r',
  beneficiaryName: 'Ida Kern',
  accountNumber: 'DE89370400440532013000',
  bankCountryCode: 'DE',
};

const resultsOf = (rows: { result: string }[]) => rows.map(({ result }) => result);

test.each<[string, Partial<PersonalsInfo>, Country | undefined, string[]]>([
  ['only the name if there is no address', {}, undefined, ['Ida Kern']],
  [
    'a complete address',
    {
      benefBuildingNumber: '7',
      adressLine: 'Ring',
      benefPostalCode: '50667',
      city: 'Köln',
      benefCountrySubDivision: 'NRW',
    },
    germany,
    ['Ida Kern', '7 Ring', '50667 Köln', 'NRW, Allemagne'],
  ],
  ['the known parts of an address', { city: 'Köln' }, germany, ['Ida Kern', 'Köln', 'Allemagne']],
])('the recap shows %s', (_, address, country, results) => {
  expect(resultsOf(personalRows({ ...info, ...address }, country))).toEqual(results);
});

test('names and describes the account number as usual in the country of the bank', () => {
  expect(bankRows(info, germany)[0]).toEqual({ title: 'IBAN', result: 'DE89 3704 0044 0532 0130 00' });
  // toMatchObject also compares the length of arrays, so this proves that the row for the country
  // is left out when the country is unknown.
  expect(bankRows(info)).toMatchObject([{ title: 'IBAN ou Numéro de compte' }]);
  expect(ibanHelper('DE', 22, true)).toBe('DE + 20 caractères');
  expect(numberAccountPlaceHolderHelper(germany)).toBe(`DE${'X'.repeat(20)}`);
  expect(numberAccountPlaceHolderHelper()).toBe('X'.repeat(27));
  expect(numberAccountPlaceHolderHelper({ ...germany, prefixIban: null })).toBeUndefined();
});
