/** Countries by the length of their IBANs. The country code and the check digits count. */
const lengths: Record<number, string> = {
  15: 'NO',
  16: 'BE',
  18: 'DK FI FO GL NL',
  19: 'MK SI',
  20: 'AT BA EE KZ LT LU',
  21: 'CH CR HR LI LV',
  22: 'BG BH DE GB IE ME RS',
  23: 'AE GI IL',
  24: 'AD CZ ES MD PK RO SA SE SK TN',
  25: 'PT',
  26: 'IS TR',
  27: 'FR GR IT MC MR SM',
  28: 'AZ CY DO GT HU LB PL',
  29: 'BR PS QA',
  30: 'JO KW MU',
  31: 'MT',
};

export const IbanCodeLengths: Readonly<Partial<Record<string, number>>> = Object.fromEntries(
  Object.entries(lengths).flatMap(([length, countries]) =>
    countries.split(' ').map((country) => [country, Number(length)]),
  ),
);

/** Returns the letters and digits of an account number, however it is written. It can be a number, too. */
export const plainAccountNumber = (text: string | number): string =>
  String(text)
    .toUpperCase()
    .replaceAll(/[^A-Z0-9]/g, '');

export const isValidIBANNumber = (text: string): boolean => {
  const iban = plainAccountNumber(text);
  const [, country = '', checkDigits = '', account = ''] = /^([A-Z]{2})(\d\d)([A-Z0-9]+)$/.exec(iban) ?? [];
  return (
    iban.length === IbanCodeLengths[country] && mod97(toDigits(`${account}${country}${checkDigits}`)) === 1
  );
};

/** Replaces letters with numbers, from A = 10 to Z = 35. */
const toDigits = (text: string) => text.replaceAll(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));

/**
 * Returns the remainder of a division by 97. The digits are too long for one number, so it works piece by
 * piece.
 */
const mod97 = (digits: string) =>
  (digits.match(/\d{1,7}/g) ?? []).reduce((rest, piece) => Number(`${rest}${piece}`) % 97, 0);

/** Writes an IBAN in groups of four characters. */
export const formatIBAN = (iban?: string | null): string => ((iban ?? '').match(/.{1,4}/gs) ?? []).join(' ');
