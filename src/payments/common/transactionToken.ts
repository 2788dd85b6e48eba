import { WITH_DATA, serviceBuilder, type ServerAnswer } from '@zq/core';
import { SHOWN_BY_SCREEN, get } from './endpoints';
import { vuPriHandleError } from './errors';

export type TransferToken = { jeton: string; niveauSensibiliteSignature?: string | null };

/** Returns the token with which the customer signs a transfer that the bank has checked. */
export const generateToken = serviceBuilder.build<
  { b64e200_idVirement: string },
  ServerAnswer<TransferToken>
>(
  { ...get('/icd/vupri/data/vupri-generate-token.json'), ...WITH_DATA, ...SHOWN_BY_SCREEN },
  vuPriHandleError,
);
