/** Digits of an account or a card. If there are only digits, the bank can send them as a number. */
type Digits = string | number;

export const obfuscateAccountNumber = (accountNumber: Digits): string => mask(accountNumber, '****', '****');

export const obfuscateCardNumber = (cardNumber: Digits): string =>
  mask(cardNumber, '**** **** ****', '**** **** **** ****');

const mask = (digits: Digits, hidden: string, empty: string): string => {
  const lastFour = String(digits).trim().slice(-4);
  return lastFour ? `${hidden} ${lastFour}` : empty;
};
