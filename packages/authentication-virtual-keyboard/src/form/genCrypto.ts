import { RequestFlag, TechnicalError, toTechnicalError, type ServiceBuilder } from '@zq/core';

/** One keypad, good for one validation of the secret code. */
export type Keypad = {
  crypto: string;
  /** One block of codes for each position of the secret code, position after position. */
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
