import { ENV, Either, Fetcher, TechnicalError, serviceBuilder, type ServerAnswer } from '@zq/core';

export type InfoTokenCashback = {
  /** True if the customer gets the service. */
  affiche?: boolean | null;
  /** Key of the customer at the partner, already encoded for an address. */
  cle?: string | null;
};

export type InfoCagnotteCashback = {
  CodeRetour?: string;
  /** Amounts in cents. The first can be paid out, the second must still be confirmed by the partner. */
  CashBack?: { type?: string; value?: number }[];
  /** Date on which the customer left the service. */
  ResiliatedDate?: string | null;
};

/** Fetches the customer's key for the partner. The widget itself shows a failure. */
export const fetchTokenCashback = serviceBuilder.build<void, ServerAnswer<InfoTokenCashback>>({
  method: 'GET',
  endpoint: '/icd/cbo/data/get-token-cashback-authsec.json',
  handleFetchUIErrors: false,
});

/**
 * Fetches the kitty from the partner. Its answers have no status block like the bank's, and no other request
 * waits for them.
 */
export const fetchInfoCagnotteCashback = async (
  cle: string,
): Promise<Either<TechnicalError, InfoCagnotteCashback | null>> => {
  try {
    const response = await Fetcher.fetchWithoutBlocking(`${ENV.urlApiCashback}?jpzqbad=${cle}`);
    return Either.right((await response.json()) as InfoCagnotteCashback | null);
  } catch {
    return Either.left(new TechnicalError());
  }
};
