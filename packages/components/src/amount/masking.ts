export const obfuscateAccountNumber = (accountNumber: string): string => mask(accountNumber, '****', '****');

export const obfuscateCardNumber = (cardNumber: string): string =>
  mask(cardNumber, '**** **** ****', '**** **** **** ****');

const mask = (number: string, hidden: string, empty: string): string => {
  const lastFour = number.trim().slice(-4);
  return lastFour ? `${hidden} ${lastFour}` : empty;
};
