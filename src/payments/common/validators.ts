import { formSchema } from '@zq/components';
import { countCharacters, withoutBlanks, removeInvisibleCharacters } from '@zq/core';

export const isAmountValid = (text: string): boolean => /^\d+([,.]\d*)?$/.test(text);

/** Reads "1 200,5" as 1200.5. The text must have passed `validateAmount`. */
export const readAmount = (text: string): number => Number(withoutBlanks(text).replace(',', '.'));

/** Returns the rules for an amount in euros, with or without a ceiling. */
export const validateAmount = (ceiling?: number) =>
  formSchema({
    amount: (text) => {
      if (!text) {
        return 'Montant obligatoire.';
      }
      if (!isAmountValid(withoutBlanks(text))) {
        return 'Montant incorrect.';
      }
      const amount = readAmount(text);
      if (/\.\d{3}/.test(String(amount))) {
        return 'Le montant est limité à 2 chiffres après la virgule.';
      }
      if (amount < 1) {
        return 'Le montant doit être supérieur ou égal à 1 €.';
      }
      return ceiling && amount > ceiling
        ? `Le montant doit être inférieur ou égal à ${ceiling} €.`
        : undefined;
    },
  });

/** Returns the rules for the message of a Wero payment or request. */
export const validateMessage = () =>
  formSchema({
    reaction: (text = '') =>
      countCharacters(text) > 3 ? 'La réaction est limité à 3 caractères.' : undefined,
    motif: (text = '') =>
      countCharacters(text) > 250 ? 'Le message est limité à 250 caractères.' : undefined,
  });

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Returns the rules for a search in Wero, which needs a phone number or an e-mail address. */
export const validateSearchEPI = () =>
  formSchema({
    search: (text = '') => {
      const sought = removeInvisibleCharacters(text).trim();
      const isPhone = /^\d+$/.test(withoutBlanks(sought.replace(/^\+/, '')));
      return !sought || isPhone || EMAIL.test(sought)
        ? undefined
        : 'Format attendu : n° de téléphone ou email';
    },
  });
