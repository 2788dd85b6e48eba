import { ENV, Either, Fetcher, TechnicalError, serviceBuilder, type ServerAnswer } from '@zq/core';

export type InfoTokenCashback = {
  /** Whether the customer sees anything of the service. */
  affiche?: boolean | null;
  /** What the partner knows the customer by, ready to stand in an address. */
  cle?: string | null;
};

export type InfoCagnotteCashback = {
  CodeRetour?: string;
  /** In cents: what can be paid out, then what the partner still has to confirm. */
  CashBack?: { type?: string; value?: number }[];
  /** When the customer left the service. */
  ResiliatedDate?: string | null;
};

/** The widget says itself what failed. */
export const fetchTokenCashback = serviceBuilder.build<void, ServerAnswer<InfoTokenCashback>>({
  method: 'GET',
  endpoint: '/icd/cbo/data/get-token-cashback-authsec.json',
  handleFetchUIErrors: false,
});

/** The partner is not the bank: its answer has no status block, and no other request waits for it. */
export const fetchInfoCagnotteCashback = async (
  cle: string,
): Promise<Either<TechnicalError, InfoCagnotteCashback | null>> => {
  try {
    const response = await Fetcher.fetchAside(`${ENV.urlApiCashback}?jpzqbad=${cle}`);
    return Either.right((await response.json()) as InfoCagnotteCashback | null);
  } catch {
    return Either.left(new TechnicalError());
  }
};
