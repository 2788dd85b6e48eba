import type { Account } from './Account';

export const BANK_CODE = '19999';
export const BIC = 'ZQZQFRPPXXX';
/** "FR00" with its letters turned into numbers, from which the check digits are calculated. */
const COUNTRY = '152700';

/** Returns the bank details of an account, with the two check keys that other banks verify. */
export const toRib = (account: Account, holder: string) => {
  const [branch, number] = account.terms.number.split(' ');
  const key = checkKey(97n, `${BANK_CODE}${branch}${number}00`);
  const accountNumber = `${BANK_CODE}${branch}${number}${key}`;
  const iban = `FR${checkKey(98n, accountNumber + COUNTRY)}${accountNumber}`;
  return {
    civiliteTitulaire: holder,
    codeBanque: BANK_CODE,
    codeGuichetAgence: branch,
    numeroCompte: number,
    cleRib: key,
    ibanFormate: iban.replaceAll(/(.{4})(?=.)/g, '$1 '),
    rueAdresseAgence: '14 RUE DES TANNEURS',
    villeCodePostalAgence: '35000 RENNES',
    bic: BIC,
  };
};

/** Returns the IBAN of an account without blanks, as payments contain it. */
export const ibanOf = (account: Account): string => toRib(account, '').ibanFormate.replaceAll(' ', '');

const checkKey = (minuend: bigint, digits: string) =>
  String(minuend - (BigInt(digits) % 97n)).padStart(2, '0');
