import { RequestFlag, TechnicalError, toTechnicalError, type ServiceBuilder } from '@zq/core';

/** Keypad that the bank accepts for one validation of the secret code. */
export type Keypad = {
  crypto: string;
  /** Codes of the keys, in one block for each digit of the secret code. */
  grid: readonly string[];
  /** Length of a block. */
  gridOffset: number;
};

type GenCryptoAnswer = {
  donnees?: { crypto?: string | null; grid?: string[] | null; nbrows: number; nbcols: number } | null;
};

export const buildGenCryptoService = (serviceBuilder: ServiceBuilder, prefix = '') =>
  serviceBuilder.build<void, GenCryptoAnswer, Keypad>(
    {
      method: 'GET',
      endpoint: `${prefix}/sec/vk/gen_crypto.json`,
      requestFlags: RequestFlag.AUTH_REQUEST,
    },
    toTechnicalError,
    toKeypad,
  );

const toKeypad = ({ donnees }: GenCryptoAnswer): Keypad => {
  const gridOffset = donnees ? donnees.nbrows * donnees.nbcols : 0;
  if (!donnees?.crypto || !donnees.grid || !gridOffset) {
    throw new TechnicalError('gen_crypto gave no keypad');
  }
  return { crypto: donnees.crypto, grid: donnees.grid, gridOffset };
};
