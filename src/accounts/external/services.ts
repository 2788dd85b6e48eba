/*
 * Declares the GET requests for accounts at other banks: the list, the address for signing in at
 * one bank, and the status of that sign-in. When the address isn't ready, the answer to the second
 * can carry a transaction id, which the store passes to the third, again and again.
 */
import { WITH_DATA, serviceBuilder, type CallOptions } from '@zq/core';
import { buildDsp2StartUrl } from './pages';
import type { BanqueExterne, Dsp2TransactionAnswer, ExternalAccountsAnswer } from './records';

const requestUrl = serviceBuilder.build<
  { cl200_codeBanque: string; an200_debutUrl: string },
  Dsp2TransactionAnswer
>({ method: 'GET', endpoint: '/icd/cbo/data/get-detail-banque-dsp2-authsec.json', ...WITH_DATA });

const requestTransaction = serviceBuilder.build<{ an200_transactionId: string }, Dsp2TransactionAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/find-transaction-detailBanque-dsp2-authsec.json',
  ...WITH_DATA,
});

export const fetchExternalAccounts = serviceBuilder.build<void, ExternalAccountsAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/get-comptes-externes-authsec.json',
  ...WITH_DATA,
});

/** Requests the address where the customer can sign in at another bank. */
export const fetchUrlAddExternalAccountsDsp2 = (
  bank: Pick<BanqueExterne, 'codeBanque' | 'retrieverId'>,
  options?: CallOptions,
) => requestUrl({ cl200_codeBanque: bank.codeBanque, an200_debutUrl: buildDsp2StartUrl(bank) }, options);

/**
 * The store passes its abort signal in `options`, so that a reset also reaches a request under
 * way.
 */
export const fetcTransactionAddExternalAccountsDsp2 = (transactionId: string, options?: CallOptions) =>
  requestTransaction({ an200_transactionId: transactionId }, options);
